import type { Page } from '../journey';

export const PASSWORD = 'Quillhaven1';

/** A journey that changes an account takes one of its own: the others are there for all. */
export const createAccount = async (page: Page, email: string) => {
  const reply = await page.request.post('/sandbox/identity/api/v1/register', {
    headers: { 'x-sandbox-cookie': 'csrf_token=1', 'x-header-csrf-token': '1' },
    data: { email, password: PASSWORD },
  });
  if (!reply.ok()) throw new Error(`There is no account for ${email}: ${await reply.text()}`);
};

export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

export const untilTitled = (page: Page, name: string) => page.getByRole('heading', { name }).waitFor();

export const untilInTabs = (page: Page) => page.getByRole('tab', { name: 'Home', selected: true }).waitFor();

export const enterCredentials = async (page: Page, email: string) => {
  await page.getByRole('textbox', { name: 'Email address' }).fill(email);
  await page.getByRole('textbox', { name: 'Password' }).fill(PASSWORD);
};

/** As an Android phone names it. It doesn't ask whether the app may send messages. */
const OFFERS_ON_ANDROID = { 'Turn on Touch ID': 'Turn on Fingerprint Unlock', 'Never miss an update': undefined };

/** What the app offers once on each phone, or after each sign-in. */
export const declineOffer = async (page: Page, title: keyof typeof OFFERS_ON_ANDROID) => {
  const name = page.system === 'android' ? OFFERS_ON_ANDROID[title] : title;
  if (!name) return;
  await untilTitled(page, name);
  await press(page, 'Maybe later');
};

/** For a member who is through with the onboarding. */
export const signIn = async (page: Page, email: string, { isFirst = true } = {}) => {
  await press(page, 'Sign in');
  await enterCredentials(page, email);
  await press(page, 'Sign in');
  await declineOffer(page, 'Turn on Touch ID');
  if (isFirst) await declineOffer(page, 'Never miss an update');
};

/** Closes a picker with what it shows. The screen takes its room back 100 ms later, and the next button moves along. */
export const pick = async (page: Page) => {
  await press(page, page.system === 'android' ? 'Okay' : 'Done');
  await page.waitForTimeout(200);
};

export const openSettings = async (page: Page) => {
  await press(page, 'Menu');
  await press(page, 'Settings');
};
