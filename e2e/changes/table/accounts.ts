/*
 * Registers, as it is loaded, the changes that a member can make to accounts. Each starts at a
 * link; prepare, where there is one, goes as far as the last step, and send takes that step.
 * makeChange notes what the server holds between the two, so only what send brings about counts as
 * the change.
 */
import type { Member } from '../../../sandbox/members/member';
import { createAccount } from '../../../sandbox/members/money';
import type { Page } from '../../journey';
import { press } from '../../steps/basics';
import { change } from '../change';
import { choose, enter } from '../fields';

/**
 * The name must stay the one that editLoan looks for.
 */
const addLoan = ({ money }: Member) =>
  money.accounts.push(
    createAccount(null, {
      name: 'From Dad',
      balance: 120_000,
      type: 'LOAN',
      subtype: 'LOAN',
      subtypeDetails: 'PERSONAL_LOAN',
    }),
  );
const editLoan = async (page: Page) => {
  await page.getByRole('button', { name: /From Dad/ }).click();
  await press(page, 'Edit');
};
/**
 * The id is looked up in the member at hand, who needs at least one account.
 */
const linkToChecking = ({ money }: Member) => `accountdetailsscreen?accountId=${money.accounts[0].id}`;

const chooseKind = async (page: Page, field: string, kind: string) => {
  await choose(page, field, kind);
  await press(page, 'Next');
};

change('an account is added by hand', {
  link: 'net-worth',
  prepare: async (page) => {
    await press(page, 'Add something manually');
    await press(page, 'Account');
    await enter(page, { Name: 'From Dad' });
    await chooseKind(page, 'Category', 'Loan');
    await page.getByRole('radio', { name: 'Personal loan' }).click();
    await press(page, 'Next');
    await enter(page, { Balance: '-$1200' });
  },
  // Types over name and balance only, so the category and the kind of loan stay as prepare chose
  // them.
  enterOther: (page) => enter(page, { Name: 'From Grandpa', Balance: '-$700' }),
  send: 'Add',
});

change('an account gets another name and balance', {
  given: addLoan,
  link: 'net-worth',
  prepare: async (page) => {
    await editLoan(page);
    await enter(page, { Name: 'From Mum', Balance: '-$900' });
  },
  send: 'Save',
});

change('an account is deleted', {
  given: addLoan,
  link: 'net-worth',
  prepare: editLoan,
  // The question belongs to send, so nothing is deleted yet when the server's state is noted.
  send: async (page) => {
    await press(page, 'Delete');
    await press(page, 'Yes, delete');
  },
});

change('an account is hidden from the net worth', {
  link: linkToChecking,
  // Only a switch that is still off matches, so a second press can't turn it back.
  send: (page) => page.getByRole('switch', { name: 'Hide from net worth only', checked: false }).click(),
});

change('an account is hidden everywhere', {
  link: linkToChecking,
  send: (page) => page.getByRole('switch', { name: 'Hide everywhere', checked: false }).click(),
});
