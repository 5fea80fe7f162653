/*
 * Signs a member in on a test phone, follows each link twice and notes those that make the way
 * back longer the second time. The app keeps running through the whole list, so the order of the
 * places matters.
 */
import { createCredit } from 'sandbox/members/credit/activation';
import { findMember } from 'sandbox/members/directory';
import { stepsBack } from 'shell/navigation/model';
import { takePhone } from '@/testing/takePhone';

const phone = takePhone();

const MEMBER = 'sam+links@quillhaven.test';

/** What each opens lies above the one before. */
const PLACES = [
  ['settings', 'settings'],
  ['transactions', 'transactionsscreen'],
  ['transactions?category=FOOD', 'transactionsscreen'],
  ['webview?url=https://www.quillhaven.example/help', 'webviewscreen'],
  ['webview?url=https://www.quillhaven.example/cards', 'webviewscreen'],
  ['my-wallet/identification-failed', 'my-wallet/identification-failed'],
  ['credit-score', 'credit'],
  ['tu-activation', 'tu-activation/credit-check-info'],
  ['link-account', 'fdp/plaid-link'],
  ['billshark-setup', 'billshark/expected-savings'],
  ['link-home', 'net-worth/add-a-home-address'],
  ['add-bills', 'add-bills'],
];

it('opens no place a second time on top of itself', async () => {
  Object.assign(findMember(MEMBER) ?? {}, { credit: createCredit() });
  phone.launch();
  await phone.signIn(MEMBER);
  // Loaded here, since imports at the top would run before the phone is launched.
  const { routeDeepLink }: typeof import('.') = require('.');
  const { getNavigationState }: typeof import('shell/navigation/store') = require('shell/navigation/store');
  const openedTwice: string[] = [];
  for (const [link, route] of PLACES) {
    const before = phone.seen.length;
    routeDeepLink(`quillhaven-app://open/${link}`);
    // Neither condition is enough alone: neighbouring places can share a route, and another screen
    // may appear first.
    await phone.until(() => phone.seen.length > before && phone.seen.at(-1) === route);
    const depth = stepsBack(getNavigationState());
    routeDeepLink(`quillhaven-app://open/${link}`);
    // No new screen is expected, so there is none to wait for.
    await phone.rest();
    if (stepsBack(getNavigationState()) > depth) openedTwice.push(link);
  }
  expect(openedTwice).toEqual([]);
});
