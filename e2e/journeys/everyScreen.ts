import { browserJourney, journey, type Page, type Visit } from '../journey';
import { press, signIn, untilInTabs, untilTitled } from '../steps/basics';
import { findFlaws } from '../steps/inspect';

const SETTLED = 'a settled member';
const MEMBERS = { [SETTLED]: 'sam@quillhaven.test', 'a member without banks': 'blocked@quillhaven.test' };
/** Side by side they take as long as other journeys. */
const PARTS = [1, 2, 3];
/** So many screens may lie on each other before the app starts anew. */
const PILE = 14;
/** It turns its pages by itself, and so never rests. */
const STORY = 'home/money-in-review';
/** Testers read raw records here. */
const RAW = /json|explorer|queue|cached|logs/;
/** Flows hand these what they show. By a link alone they say that there is nothing, as do offers that the sandbox lacks. */
const EMPTY =
  /^(edit-transaction-details|fetching|provider-details|maximize\/compare-cards-grid|fdp\/migration-confirmation|yodlee\/plaid-relink-error|market\/.+-offer-details)$/;
/** These close at once when there is nothing to do in them. */
const BRIEF =
  /^(home\/identify-card|my-wallet\/identif(ication-success|y-credit-card)|rewards\/card-details|transunion-details)$/;
/** They load what the member has, and with that the links to each. */
const LISTS = [
  'bills',
  'transactionsscreen',
  'zodedazu/top-spending?initialSegmentKey=merchants',
  'net-worth',
  'credit-score-tip?tipKey=unknown',
];

const linkTo = (screenKey: string) => `quillhaven-app://open/${screenKey}`;
const launchWith = (page: Page, uri: string) => page.goto(`/?link=${encodeURIComponent(uri)}`);
const follow = ({ send }: Visit, uri: string) => send('DEEP_LINK_FIRED', { uri });

/** The testers' list of all screens that have a link. */
const screenKeysOn = (page: Page) => page.getByTestId('AllDeepLinksScreen').getByRole('button', { name: /^[a-z]/ });

/** A link that lacks what its screen needs opens an alert. */
const isRefused = async ({ page, untilStill }: Visit) => {
  let hasAlert = false;
  for (const alert = page.getByRole('alertdialog'); await alert.isVisible(); await untilStill()) {
    await press(page, 'Okay');
    hasAlert = true;
  }
  return hasAlert;
};

journey('every example of the style guide draws', async (visit) => {
  const { page, untilStill } = visit;
  await page.goto('/');
  await signIn(page, 'sam@quillhaven.test');
  await untilInTabs(page);
  await follow(visit, linkTo('styleguidescreen'));
  await untilTitled(page, 'Style guide');
  // A long list draws its end later.
  await untilStill();
  const rows = page.getByTestId('StyleGuideScreen').getByRole('button', { name: /^[A-Z]/ });
  const names = await rows.allInnerTexts();
  if (!names.length) throw new Error('There are no examples');
  const flaws: string[] = [];
  for (const [index, name] of names.entries()) {
    await rows.nth(index).click();
    await untilStill();
    // Some examples say what their field reports, which is null at first.
    const found = (await findFlaws(visit)).filter((flaw) => !/^reads "(Value|Phone): null"$/.test(flaw));
    flaws.push(...found.map((flaw) => `${name} ${flaw}`));
    await press(page, 'Back');
  }
  if (flaws.length) throw new Error(flaws.join('\n'));
});

const tasks = Object.entries(MEMBERS).flatMap(([who, email]) => PARTS.map((part) => ({ who, email, part })));
for (const { who, email, part } of tasks) {
  // Phones draw each screen once.
  const travel = who === SETTLED ? journey : browserJourney;
  travel(`every screen that a link can open draws for ${who}, part ${part}`, async (visit) => {
    const { page, untilStill, read } = visit;
    visit.allow(
      /Error following deep link.*(invalid_props|ineligible)/,
      // Several screens open within a second and show the same things.
      /Sent twice in a second/,
    );
    const flaws: string[] = [];
    let textBefore = '';
    const inspect = async (key: string) => {
      if (key === STORY) await page.getByRole('img', { name: /^Story 1 / }).waitFor();
      else {
        const unrest = await untilStill();
        if (unrest) flaws.push(`${key} never rests: ${unrest}`);
      }
      if (await isRefused(visit)) return false;
      for (const flaw of await findFlaws(visit))
        if (!(flaw.startsWith('reads') && RAW.test(key))) flaws.push(`${key} ${flaw}`);
      const text = await read();
      // The screen before it is still to be read.
      if (key === STORY || BRIEF.test(key)) return true;
      if (text === textBefore) flaws.push(`${key} doesn't open`);
      if (/Ruh roh/.test(text) && !EMPTY.test(key)) flaws.push(`${key} has nothing to show`);
      textBefore = text;
      return true;
    };

    await page.goto('/');
    await signIn(page, email);
    await untilInTabs(page);
    await follow(visit, linkTo('alldeeplinksscreen'));
    await untilTitled(page, 'Test deep links');
    // A long list draws its end later.
    await untilStill();
    const refused: string[] = [];
    const all = await screenKeysOn(page).allInnerTexts();
    const keys = all.filter((_, index) => index % PARTS.length === part - 1);
    for (const [index, key] of keys.entries()) {
      const startsAnew = index % PILE === PILE - 1 || keys[index - 1] === STORY;
      await (startsAnew ? launchWith(page, linkTo(key)) : follow(visit, linkTo(key)));
      if (!(await inspect(key))) refused.push(key);
    }

    // These show one thing that the member has.
    for (const key of LISTS) {
      await follow(visit, linkTo(key));
      await untilStill();
      await isRefused(visit);
    }
    for (const key of refused) {
      await follow(visit, linkTo('alldeeplinksscreen'));
      await screenKeysOn(page).filter({ hasText: key }).last().click();
      await untilStill();
      textBefore = await read();
      await page
        .getByRole('button', { name: /^Follow .+/ })
        .last()
        .click();
      if (!(await inspect(key)) && who === SETTLED) flaws.push(`${key} is refused`);
    }
    if (flaws.length) throw new Error(flaws.join('\n'));
  });
}
