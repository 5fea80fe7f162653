import type { PhonePage } from '../../phone/PhonePage';
import { press } from '../../steps/basics';
import { change } from '../change';
import { enter } from '../fields';
import { connectBank, report } from '../linkPage';

const openLinkPage = async (page: PhonePage) => {
  await press(page, 'Link another account');
  await report(page, 'event', { event_name: 'OPEN' });
};

change('a bank is linked through Plaid', {
  link: 'manage-accounts',
  prepare: openLinkPage,
  send: connectBank,
});

change('a bank is linked through its form', {
  link: 'manage-accounts',
  // The order tells a story: the page opens, a bank is picked, it turns out not to be supported,
  // and the page closes. Only then does the test look for the app's own form, behind "Try linking
  // again".
  prepare: async (page) => {
    await openLinkPage(page);
    await report(page, 'event', { event_name: 'SELECT_INSTITUTION', institution_name: 'Orchard Street Bank' });
    await report(page, 'event', { event_name: 'EXIT', error_code: 'ITEM_NOT_SUPPORTED' });
    await report(page, 'exit');
    await press(page, 'Try linking again');
    await enter(page, { 'User ID': 'sam', Password: 'bank-secret' });
  },
  send: 'Link account',
});

change('a broken bank is repaired', {
  member: 'broken',
  link: 'manage-accounts',
  prepare: async (page) => {
    await page.getByRole('button', { name: /Meridian West Bank/ }).click();
    await press(page, 'Relink account');
    await enter(page, { 'User ID': 'bela', Password: 'bank-secret' });
  },
  send: 'Link account',
});

change('a bank is unlinked', {
  link: 'manage-accounts',
  prepare: (page) => page.getByRole('button', { name: /First Harbor Bank/ }).click(),
  // Opening the bank is left to prepare; asking and confirming both belong to the step that may be
  // repeated.
  send: async (page) => {
    await press(page, 'Unlink account');
    await press(page, 'Yes, unlink');
  },
});
