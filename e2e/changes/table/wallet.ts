/*
 * Hands `change` three edits to a member's cards. Each gives a link, the steps of `prepare` that
 * lead up to the edit, and in `send` the last step, as a name or, where a confirmation follows, as
 * a function.
 */
import { press } from '../../steps/basics';
import { change } from '../change';

change('a card is added to the wallet', {
  link: 'my-wallet',
  prepare: async (page) => {
    await press(page, 'Add a card');
    await page.getByRole('checkbox', { name: 'Beacon Everyday', checked: false }).click();
  },
  send: 'Done',
});

change('a card is removed from the wallet', {
  link: 'my-wallet',
  prepare: async (page) => {
    await press(page, 'Expand');
    await press(page, 'Harbor Cash Back');
  },
  send: async (page) => {
    await press(page, 'Remove this card');
    await press(page, 'Yes, remove it');
  },
});

change('the member says which card an account is', {
  link: 'home',
  prepare: async (page) => {
    // The bracket in the pattern passes over a button that bears the card's name alone.
    await page.getByRole('button', { name: /^Juniper Travel Card \(/ }).click();
    await page.getByRole('radio', { name: 'Juniper Travel Card' }).click();
  },
  send: 'Save',
});
