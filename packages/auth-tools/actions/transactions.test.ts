/*
 * Checks the transaction and account-linking actions by dispatching them through test requests
 * over sample money. One test follows a transaction from creation to a repeated deletion; others
 * look at the cache while a request is under way, at reads that break after a change has worked,
 * and at refusals by the server. The tests that dispatch build their own money and requests, so
 * they can run in any order.
 */
import type { Money } from 'sandbox/members/money';
import { createSettledMoney } from 'sandbox/members/sampleMoney';
import { createTestRequests } from '@/testing/createTestRequests';
import type { RequestAction } from '../core';
import { deleteProviderAccount, refreshProviderAccount } from './accountLinking';
import {
  createMerchantCategoryRule,
  createTransaction,
  createTransactionTag,
  deleteTransaction,
  editTransaction,
  getNextTransactionsPage,
  getTransactions,
} from './transactions';

/**
 * Indexing a list may give undefined; the fallback keeps ids plain strings for the actions' types.
 */
const idOf = (record?: { id: string }) => record?.id ?? '';

/**
 * The amount has half a cent on purpose, so that rounding shows: 12.345 is sent as 1235 cents and
 * comes back as 12.35. `as const` keeps the category and type as literals.
 */
const fields = {
  amount: 12.345,
  category: 'GROCERIES',
  date: '2020-03-01',
  merchantName: 'Corner Shop',
  type: 'DEBIT',
} as const;

it('carries a transaction through its life', async () => {
  const money = createSettledMoney();
  const { dispatch, operations } = createTestRequests({ member: { money } });
  const accountId = idOf(money.accounts[0]);

  const created = await dispatch(createTransaction({ accountId, ...fields }));
  expect(created).toMatchObject({ amount: 12.35, date: '2020-03-01', account_id: accountId });
  // What travels differs from what the caller sees: whole cents and a UTC timestamp here, dollars
  // and a day in the result above.
  expect(operations[0]?.variables).toMatchObject({ amount: 1235, date: '2020-03-01T00:00:00.000Z' });

  const transactionId = created.id;
  const previous = {
    previousAmount: 12.35,
    previousCategory: 'GROCERIES',
    previousDate: '2020-03-01',
    previousMerchantName: 'Corner Shop',
    previousType: 'DEBIT',
  };
  // `amount: 20` comes after the spreads and so replaces the 12.345 of `fields`.
  await expect(dispatch(editTransaction({ transactionId, ...fields, ...previous, amount: 20 }))).resolves.toMatchObject(
    {
      amount: 20,
    },
  );

  const hiding = dispatch(createTransactionTag({ transactionId, tag: 'ignored' }));
  await expect(hiding).resolves.toMatchObject({ tags: ['ignored'] });
  // No limit is given, so the 50 in the answer comes from the default. Arrays must match in length
  // too, so this also proves that no other transaction is hidden.
  const hidden = await dispatch(getTransactions({ filter: { tag: 'ignored' }, offset: 0 }));
  expect(hidden).toMatchObject({ limit: 50, offset: 0, transactions: [{ id: transactionId }] });

  // The 20 set by the edit shows that the deletion brings the latest state of the transaction.
  await expect(dispatch(deleteTransaction({ transactionId }))).resolves.toMatchObject({
    id: transactionId,
    amount: 20,
  });
  // The answer to the first try may have got lost.
  await expect(dispatch(deleteTransaction({ transactionId }))).resolves.toMatchObject({ id: transactionId });
});

it('shows a transaction as hidden before the server has answered', async () => {
  const money = createSettledMoney();
  const { dispatch, apolloClient } = createTestRequests({ member: { money } });
  // The list has to be read first: the early answer is built from the transaction in the cache.
  const page = await dispatch(getTransactions({ limit: 1, offset: 0 }));
  const transactionId = idOf(page.transactions[0]);
  const hiding = dispatch(createTransactionTag({ transactionId, tag: 'ignored' }));
  // `extract(true)` includes optimistic data, which is all there is to see before the reply. That
  // is why `hiding` isn't awaited until afterwards.
  expect(apolloClient.cache.extract(true)).toMatchObject({
    [`FinancialTransaction:${transactionId}`]: { isHidden: true },
  });
  await hiding;
});

it('unlinks an institution and brings what is left', async () => {
  const money = createSettledMoney();
  const { dispatch } = createTestRequests({ member: { money } });
  const [first, second] = money.portals.map(idOf);
  // `getYodleeProfile` asks for the remaining accounts along with the deletion. Exactly one may be
  // left, the second.
  const deletion = { providerAccountStateId: first, getYodleeProfile: true };
  await expect(dispatch(deleteProviderAccount(deletion))).resolves.toMatchObject({
    deletedPortalId: first,
    yodlee_profile: { provider_accounts: [{ provider_account_state: { id: second } }] },
  });
});

it.each([
  { create: refreshProviderAccount, outcome: { is_refreshing: true } },
  { create: deleteProviderAccount, outcome: { deleted: true, yodlee_profile: null } },
])('has done what the server did, though nothing more could be read: $create.NAME', async ({ create, outcome }) => {
  const money = createSettledMoney();
  const { dispatch, apolloClient } = createTestRequests({ member: { money } });
  // From here on all queries fail while mutations still work, so just the reading after the change
  // breaks.
  jest.spyOn(apolloClient, 'query').mockRejectedValue(new Error('No answer'));
  const portal = { providerAccountStateId: idOf(money.portals[0]), getYodleeProfile: true };
  await expect(dispatch<unknown>(create(portal))).resolves.toMatchObject(outcome);
});

// Pairs the mutation field that gets refused with an action that sends it.
it.each<[string, (money: Money) => RequestAction]>([
  ['deleteFinancialTransaction', ({ transactions: [one] }) => deleteTransaction({ transactionId: idOf(one) })],
  [
    'updateFinancialMerchantTransactionCategory',
    ({ transactions: [one] }) =>
      createMerchantCategoryRule({ transactionId: idOf(one), canonicalMerchantName: 'Shop', category: 'TRAVEL' }),
  ],
  ['deleteFinancialPortal', ({ portals: [one] }) => deleteProviderAccount({ providerAccountStateId: idOf(one) })],
])('has failed when the server refuses: %s', async (field, create) => {
  const money = createSettledMoney();
  const request = create(money);
  // The refusal is an ordinary reply and not an error, so the action itself has to turn it into a
  // failure.
  const graphql = { [field]: { __typename: 'SuccessResponse', success: false } };
  const { dispatch, actions, apolloClient } = createTestRequests({ member: { money }, graphql });
  const portal = `FinancialPortal:${idOf(money.portals[0])}`;
  // Puts a portal into the cache so that the last check can show that a refused deletion doesn't
  // remove it.
  apolloClient.cache.restore({ [portal]: { __typename: 'FinancialPortal' } });

  await expect(dispatch(request)).rejects.toThrow('not');
  // Exactly one start and one failure, with no success in between.
  expect(actions.map(({ type }) => type)).toEqual([`START_${request.actionName}`, `FAIL_${request.actionName}`]);
  // As an array the key is taken whole; a plain string would be split at dots.
  expect(apolloClient.cache.extract()).toHaveProperty([portal]);
});

it('starts the list with fifty', () => {
  // Zero counts as no limit here, so it gives 50 as well.
  expect(getNextTransactionsPage(0).payload).toEqual({ limit: 50 });
});
