/*
 * Watches store actions and asks the server again for the parts of net worth that a successful
 * change has made outdated. An action passes three gates: it must be in the table, a profile read
 * must have brought something new, and net worth must already be loaded. An account change
 * refreshes the recommender, whose own success comes back through the same table and then reads
 * balances, accounts and history.
 */
import { readYodleeProfile } from 'auth-tools/actions/profiles';
import { queryServer, type RequestOptions, watchActions } from 'auth-tools/core';
import { getAllAccountsWithBalances, getAllActiveAccountsWithBalances } from 'auth-tools/selectors';
import dayjs from 'dayjs';
import { manualRefreshWealthRecommender } from 'wealth-recommender/actions';
import {
  GetWealthRecommenderNetWorthBalancesByFinancialDataCategorizationJsatDocument as BalancesDocument,
  GetNetWorthHistoryDocument,
} from '@/graphql/generated/operations';
import { reread } from '@/sdk/reread';
import * as actions from './actions';
import { getHasProfileChanged } from './getHaveAccountsChanged';
import { netWorthFilterVar } from './netWorthFilterVar';

type Outdated = 'recommender' | 'balances' | 'accounts' | 'history';

/**
 * Balances are left out because they follow in a second round, when the recommender refresh
 * succeeds.
 */
const AFTER_ACCOUNT_CHANGE: Outdated[] = ['recommender', 'history'];
const AFTER_ASSET_CHANGE: Outdated[] = ['balances', 'history'];

/** The balances of accounts are right only once the recommender has looked at them again. */
const OUTDATED_BY: Partial<Record<string, Outdated[]>> = {
  [readYodleeProfile.SUCCESS_TYPE]: AFTER_ACCOUNT_CHANGE,
  [actions.updateNetWorthAccountVisibility.SUCCESS_TYPE]: AFTER_ACCOUNT_CHANGE,
  [actions.addNetWorthHomeIntegrated.SUCCESS_TYPE]: AFTER_ASSET_CHANGE,
  [actions.addNetWorthRealAssetSelfReported.SUCCESS_TYPE]: AFTER_ASSET_CHANGE,
  [actions.editNetWorthRealAssetSelfReported.SUCCESS_TYPE]: AFTER_ASSET_CHANGE,
  [actions.updateNetWorthRealAssetIsHiddenFromNetWorth.SUCCESS_TYPE]: AFTER_ASSET_CHANGE,
  [actions.deleteNetWorthRealAsset.SUCCESS_TYPE]: AFTER_ASSET_CHANGE,
  [manualRefreshWealthRecommender.SUCCESS_TYPE]: ['balances', 'accounts', 'history'],
};

const ACCOUNTS_THAT_COUNT = [getAllAccountsWithBalances, getAllActiveAccountsWithBalances];

/** The server does all sums: after a change it is asked again, once the app has some net worth to keep up to date. */
export const createNetWorthMiddleware = (options: RequestOptions) =>
  watchActions(({ action, before, after, dispatch }) => {
    const outdated = OUTDATED_BY[action.type];
    if (!outdated) return;
    const isProfileRead = action.type === readYodleeProfile.SUCCESS_TYPE;
    // Without this gate a profile read that found the same accounts and refresh time would still
    // start a recommender refresh.
    if (isProfileRead && !getHasProfileChanged(before.identity, after.identity, ACCOUNTS_THAT_COUNT)) return;

    const { apolloClient } = options;
    // An empty accounts list counts as loaded; null or undefined makes the GraphQL cache decide.
    const isLoaded =
      after.netWorth.accounts ??
      apolloClient.readQuery({ query: BalancesDocument })?.netWorthBalancesByFinancialDataCategorization;
    if (!isLoaded) return;

    // What the store asks for is read again by itself.
    const read: Record<Outdated, () => unknown> = {
      recommender: () => dispatch(manualRefreshWealthRecommender()),
      balances: () => reread('net worth balances', () => queryServer(apolloClient, { query: BalancesDocument })),
      accounts: () => dispatch(actions.fetchNetWorthAccounts()),
      // Filter and date are taken when the read starts, so it follows the member's current choice.
      // A null override has to become undefined, because dayjs takes undefined as now but null as
      // an invalid date.
      history: () =>
        reread('net worth history', () =>
          queryServer(apolloClient, {
            query: GetNetWorthHistoryDocument,
            variables: {
              netWorthFilter: netWorthFilterVar(),
              effectiveDate: dayjs(after.devMenu.effectiveDateOverride ?? undefined).format(),
            },
          }),
        ),
    };
    // Nothing is awaited: the reads start in list order, and none waits for the one before it.
    for (const part of outdated) read[part]();
  });
