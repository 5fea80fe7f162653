/*
 * Checks the conversion from the server's shape to the store's through the functions that the
 * folder exports. The tables of cases cover the choices that depend on several fields at once: the
 * state of a connection, the names of an account's type and the time of its last transactions
 * sync. The other tests cover verification and a transaction without a date.
 */
import type { FinancialPortalFragmentFragment } from '@/graphql/generated/operations';
import {
  convertFinancialAccountToYodleeAccount,
  convertFinancialDataTransactionsToYodleeTransactions,
  convertPortalToProviderAccount,
} from '.';

type Portal = Partial<FinancialPortalFragmentFragment>;

// Several cases set fields that compete, so they fix the order of the checks. The first has both
// an active sync and an error, and the sync wins. The same INTERNAL_ERROR outweighs AUTHENTICATED
// for YODLEE but not for PLAID.
it.each<[Portal, string | undefined]>([
  [{ primarySource: 'YODLEE', isActiveSync: true, errorMessage: 'INVALID_CREDENTIALS' }, 'LOGIN_IN_PROGRESS'],
  [{ primarySource: 'YODLEE', migrationDetails: { hasUserConfirmed: true } }, 'LOGIN_IN_PROGRESS'],
  [{ primarySource: 'YODLEE', authState: 'AUTHENTICATED', errorMessage: 'INTERNAL_ERROR' }, 'ERROR'],
  [{ primarySource: 'PLAID', authState: 'AUTHENTICATED', errorMessage: 'INTERNAL_ERROR' }, 'ACTIVE'],
  [{ primarySource: 'PLAID', authState: 'USER_ACTION_REQUIRED' }, 'ERROR'],
  [{ primarySource: 'YODLEE', authState: 'USER_ACTION_REQUIRED' }, 'MFA_REQUIRED'],
  [{ primarySource: 'PLAID', authState: 'NULL' }, undefined],
])('a connection that is %j is %s', (portal, state) => {
  expect(convertPortalToProviderAccount({ id: 'p1', ...portal }, []).provider_account_state.state).toBe(state);
});

it('asks for verification only where an account can have it', () => {
  const marketplaceInstitution = { id: 'i1', name: 'Bank', iavEnabled: true };
  const account = { id: 'a1', isHidden: false, type: 'BANK', iavVerified: true } as const;
  const connectionWith = (...accounts: Parameters<typeof convertPortalToProviderAccount>[1]) =>
    convertPortalToProviderAccount({ id: 'p1', marketplaceInstitution }, accounts).provider_account_state;

  expect(connectionWith({ ...account, subtype: 'CHECKING' })).toMatchObject({
    iav_verified: true,
    provider: { iav_enabled: true },
  });
  // The account still says that it is verified and the institution still offers verification, yet
  // both flags are false: a CD is not among the accounts that can be verified, which leaves none
  // to count.
  expect(connectionWith({ ...account, subtype: 'SAVINGS', subtypeDetails: 'CD' })).toMatchObject({
    iav_verified: false,
    provider: { iav_enabled: false },
  });
});

// INSURANCE shows the fallback: it has no class, and the sub-type fields of other types are null
// rather than left out.
it.each([
  ['INVESTMENT', 'RETIREMENT', '401K', { qh_type: 'RETIREMENT', yodlee_account_type: 'investment' }],
  ['INVESTMENT', 'INVESTMENT', 'OTHER_INVESTMENT', { qh_type: 'INVESTMENT', investment_account_type: '' }],
  ['CREDIT_CARD', 'CREDIT_CARD', 'STORE_CARD', { credit_account_type: 'STORE', yodlee_account_type: 'creditCard' }],
  ['INSURANCE', 'OTHER', 'LIFE', { qh_type: undefined, bank_account_type: null }],
] as const)('an account of type %s, %s, %s gets its old names', (type, subtype, subtypeDetails, names) => {
  const account = { id: 'a1', isHidden: false, type, subtype, subtypeDetails };
  expect(convertFinancialAccountToYodleeAccount(account)).toMatchObject(names);
});

// The time matters only once nothing is being fetched: the first two cases have one and still give
// null. The last has none and gives `true`.
it.each([
  [{ isActiveSync: true }, '2026-01-01', null],
  [{ transactionsState: 'PARTIAL_DATA_RETRIEVED' }, '2026-01-01', null],
  [{ transactionsState: 'DATA_RETRIEVED' }, '2026-01-01', '2026-01-01'],
  [{ transactionsState: 'DATA_RETRIEVED' }, null, true],
] as const)(
  'transactions of a connection that is %j, synced at %s, count as synced at %s',
  (portal, time, expected) => {
    const account = { id: 'a1', isHidden: false, financialPortal: { id: 'p1', ...portal }, transactionsSyncedAt: time };
    expect(convertFinancialAccountToYodleeAccount(account).transactions_last_synced_at).toBe(expected);
  },
);

it('keeps the rest of a page on which one transaction has no date, against the promise of the schema', () => {
  const whole = { id: 't1', type: 'DEBIT', category: 'FEES', amount: 450, isHidden: false, isPending: false } as const;
  const page = ['2026-03-31T00:00:00.000Z', ''].map((date) => ({ ...whole, date }));
  // `Reflect.set` accepts a value of any type, so null gets into a field that is typed as text,
  // where a plain assignment would not compile.
  Reflect.set(page[1], 'date', null);
  expect(convertFinancialDataTransactionsToYodleeTransactions(page).map(({ date }) => date)).toEqual([
    '2026-03-31',
    '',
  ]);
});
