/*
 * Answers the questions about a member's accounts and carries out the changes to them. Changes are
 * made directly on the records in `member.money`, so later answers build on them, and the result
 * goes out through `showAccount` or `showAccounts`. An unknown id ends in a 404 failure from
 * `findAccount` before anything is altered.
 */
import type { Member } from '../../members/member';
import { type Account, accountsOf, createAccount } from '../../members/money';
import { failure } from '../failure';
import { showAccount, showAccounts } from '../linkedAccounts';
import { withoutGaps } from '../withoutGaps';

/**
 * Gives the stored record itself, not a copy; the updates below rely on that to change the
 * member's data.
 */
const findAccount = ({ money }: Member, id: string): Account => {
  const account = money.accounts.find((one) => one.id === id);
  if (!account) throw failure('account not found', { status: 404 });
  return account;
};

const MANUAL_TRANSACTIONS = 'QH_MANUAL_TRANSACTION_ACCOUNT';

type Facts = Pick<Account, 'balance' | 'name' | 'type' | 'subtype' | 'subtypeDetails'>;

export const accountRoots = {
  financialAccounts: (_: object, member: Member) => showAccounts(member),
  financialAccountsByPortal: ({ financialPortalId }: { financialPortalId: string }, member: Member) =>
    showAccounts(member, ({ portalId }) => portalId === financialPortalId),
  financialAccountById: ({ financialAccountId }: { financialAccountId: string }, member: Member) =>
    showAccount(member, findAccount(member, financialAccountId)),
  financialAccountTypeSums: (_: object, { money }: Member) => {
    const shown = accountsOf(money).filter(({ isHidden }) => !isHidden);
    // Adds balances as stored, with debts as positive numbers: a card of 300 and a loan of 500
    // make `debts` 800. A type can count in several sums, as a card does in `creditCards` and
    // `debts`.
    const sumOf = (...types: string[]) =>
      shown.filter(({ type }) => types.includes(type)).reduce((sum, { balance }) => sum + balance, 0);
    return {
      assets: sumOf('BANK', 'INVESTMENT', 'REAL_ESTATE', 'VEHICLE', 'STUFF'),
      banks: sumOf('BANK'),
      bills: sumOf('BILL'),
      creditCards: sumOf('CREDIT_CARD'),
      debts: sumOf('CREDIT_CARD', 'LOAN'),
      investments: sumOf('INVESTMENT'),
      loans: sumOf('LOAN'),
      other: sumOf('OTHER'),
    };
  },
  updateFinancialAccountVisibility: (args: { financialAccountId: string; isHidden: boolean }, member: Member) =>
    showAccount(member, Object.assign(findAccount(member, args.financialAccountId), { isHidden: args.isHidden })),

  createManualTransactionAccount: (_: object, member: Member) => {
    // The name serves as the key, so asking again gives the existing account instead of a second
    // one.
    let account = member.money.accounts.find(({ name }) => name === MANUAL_TRANSACTIONS);
    if (!account) {
      const kind = { type: 'OTHER', subtype: 'OTHER', subtypeDetails: 'OTHER' };
      account = createAccount(null, { ...kind, name: MANUAL_TRANSACTIONS, balance: 0 });
      member.money.accounts.push(account);
    }
    return { financialAccount: showAccount(member, account) };
  },
  createUserFinancialAccount: (facts: Facts, member: Member) => {
    // The balance is made a number because the sums use `+`, which would join a text to the total
    // instead of adding it.
    const account = createAccount(null, { ...facts, balance: Number(facts.balance) });
    member.money.accounts.push(account);
    return { financialAccount: showAccount(member, account) };
  },
  updateUserFinancialAccount: (
    { financialAccountId, ...changes }: Partial<Facts> & { financialAccountId: string },
    member: Member,
  ) => {
    const account = Object.assign(findAccount(member, financialAccountId), withoutGaps(changes));
    // Runs after the merge, so it covers a balance that came with the changes as well as one that
    // stayed.
    account.balance = Number(account.balance);
    account.updatedAt = new Date().toISOString();
    return { financialAccount: showAccount(member, account) };
  },
  deleteUserFinancialAccount: ({ financialAccountId }: { financialAccountId: string }, member: Member) => {
    // Looked up first, so that an unknown id throws while both lists are still whole.
    const account = findAccount(member, financialAccountId);
    member.money.accounts = member.money.accounts.filter((one) => one !== account);
    // The account's transactions go with it; otherwise they would point to an account that no
    // longer exists.
    member.money.transactions = member.money.transactions.filter(({ accountId }) => accountId !== account.id);
    return { success: true };
  },
};
