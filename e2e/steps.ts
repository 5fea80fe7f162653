/*
 * Steps through the app's screens, with controls found by role and visible name. Signing in chains
 * the smaller steps, and returns when the Home tab is selected.
 */
import type { Page } from 'playwright-core';

export const PASSWORD = 'Quillhaven1';

/**
 * Exact, since a name otherwise matches as a part of longer ones, and a click that finds two
 * buttons fails.
 */
export const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

export const untilTitled = (page: Page, name: string | RegExp) => page.getByRole('heading', { name }).waitFor();

export const untilInTabs = (page: Page) => page.getByRole('tab', { name: 'Home', selected: true }).waitFor();

export const enterCredentials = async (page: Page, email: string, password = PASSWORD) => {
  await page.getByRole('textbox', { name: 'Email address' }).fill(email);
  await page.getByRole('textbox', { name: 'Password' }).fill(password);
};

/** From the first screen to the main tabs, for a member who has been there before. */
export const signIn = async (page: Page, email: string) => {
  await press(page, 'Sign in');
  await enterCredentials(page, email);
  await press(page, 'Sign in');
  await declineOffers(page);
  await untilInTabs(page);
};

/** What the app offers once on each phone. */
export const declineOffers = async (page: Page) => {
  // Each offer is waited for in this order. One that doesn't come, or comes in another order,
  // fails the sign-in.
  for (const offer of ['Turn on Touch ID', 'Never miss an update']) {
    await untilTitled(page, offer);
    await press(page, 'Maybe later');
  }
};

export const openSettings = async (page: Page) => {
  await press(page, 'Menu');
  await press(page, 'Settings');
  await untilTitled(page, 'Settings');
};
