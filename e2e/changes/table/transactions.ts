/*
 * Registers the changes to transactions: adding, editing, hiding and deleting them. Edits start
 * from the first transaction in the member's list, and the deletion from one added by hand, which
 * given creates through the sandbox's own resolvers, without the app. Where a category is chosen,
 * the app also asks how far it should reach, and that answer is part of prepare.
 */
import { accountRoots } from '../../../sandbox/graphql/roots/accounts';
import { transactionRoots } from '../../../sandbox/graphql/roots/transactions';
import type { Member } from '../../../sandbox/members/member';
import { press } from '../../steps/basics';
import { change } from '../change';
import { choose, enter } from '../fields';

const linkToNewest = ({ money }: Member) => `transactionDetails?transactionId=${money.transactions[0].id}`;

/** The first by name: of two additions the later one may have gone through first. */
const linkToOneByHand = ({ money }: Member) => {
  // The description marks what was added by hand. The filter's result is a new array, so sorting
  // it doesn't disturb the member's list, whose first entry linkToNewest relies on.
  const byHand = money.transactions.filter(({ description }) => description === 'MANUALLY_ADDED');
  // Of "Florist" and "Bakery" the bakery comes out, in whatever order they were added.
  const [first] = byHand.sort((a, b) => a.merchantName.localeCompare(b.merchantName));
  return `transactionDetails?transactionId=${first?.id}`;
};

change('a transaction is added by hand', {
  link: 'transactions',
  prepare: async (page) => {
    await press(page, 'Add a transaction');
    await page.getByRole('button', { name: /^Date/ }).click();
    await press(page, 'Okay');
    await enter(page, { Amount: '25', Place: 'Bakery' });
    await choose(page, 'Type', 'I spent it');
    await choose(page, 'Category', 'Groceries');
    await press(page, 'Apply to this transaction');
  },
  // Replaces amount and place only; date, type and category stay as they were chosen, and the
  // place tells the two additions apart.
  enterOther: (page) => enter(page, { Amount: '31', Place: 'Florist' }),
  send: 'Save',
});

change('a transaction gets another amount', {
  link: linkToNewest,
  prepare: async (page) => {
    await press(page, 'Edit');
    await enter(page, { Amount: '12.34' });
  },
  send: 'Save',
});

change('a transaction gets another category', {
  link: linkToNewest,
  prepare: async (page) => {
    await press(page, 'Edit');
    await choose(page, 'Category', 'Fees');
    await press(page, 'Apply to this transaction');
  },
  send: 'Save',
});

change('all transactions at a place get another category', {
  link: linkToNewest,
  // Differs from the change before it in the last press alone, which extends the category to the
  // other transactions at that place.
  prepare: async (page) => {
    await press(page, 'Edit');
    await choose(page, 'Category', 'Fees');
    await press(page, 'Apply to all from this place');
  },
  send: 'Save',
});

change('a transaction is hidden', {
  link: linkToNewest,
  // The switch only raises a question; the hiding waits for "Yes, hide". Looking for a switch that
  // is off keeps a repeat from undoing it.
  send: async (page) => {
    await page.getByRole('switch', { name: 'Hide from calculations', checked: false }).click();
    await press(page, 'Yes, hide');
  },
});

change('a transaction that was added by hand is deleted', {
  given: (member) => {
    // The account comes first, because the transaction has to name it by its id.
    const { financialAccount } = accountRoots.createManualTransactionAccount({}, member);
    // Amounts are held in hundredths: 2500 is the 25 that the form takes. "as const" keeps values
    // such as 'DEBIT' from widening to plain strings.
    const facts = {
      amount: 2500,
      category: 'GROCERIES',
      type: 'DEBIT',
      merchantName: 'Bakery',
      description: 'MANUALLY_ADDED',
    } as const;
    const date = new Date(Date.now()).toISOString();
    transactionRoots.createFinancialTransaction({ ...facts, accountId: financialAccount.id, date }, member);
  },
  link: linkToOneByHand,
  shownAt: 'transactions',
  // All three presses belong to send, so a second try has to find "Edit" on the screen again.
  send: async (page) => {
    await press(page, 'Edit');
    await press(page, 'Delete transaction');
    await press(page, 'Yes, delete it');
  },
});
