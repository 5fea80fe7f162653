/*
 * Holds the net worth slice: accounts, real assets, the last home value lookup and the records of
 * requests. Handlers get the state, the reply and the arguments of the request. A visibility
 * change shows as soon as the request starts, is overwritten by the server's record on success and
 * is turned back on failure. Other changes wait for the reply.
 */
import { forgetAtSignout } from 'auth-tools/auth';
import { asyncCreatorsOf, createAsyncReducer, createReducer, type RequestRecords } from 'auth-tools/core';
import { combineReducers } from 'redux';
import type { NetWorthBalances } from '@/graphql/generated/schema';
import * as actions from './actions';
import { getNetWorthHomeValueResultByAddressFromHomeValueResultResponse } from './homeValueResults';
import type { HomeValueResult, NetWorthAccount, RealAsset } from './types';

/** Each part is null until it was fetched. */
export interface NetWorthState {
  accounts: NetWorthAccount[] | null;
  requests: RequestRecords;
  /** By id. */
  assets: Record<string, RealAsset> | null;
  homeValueResult: HomeValueResult | null;
  /** No action fills it: the balances live in the GraphQL cache. */
  balances?: NetWorthBalances;
}

type Accounts = NetWorthState['accounts'];
type Assets = NetWorthState['assets'];

const changeAccount = (accounts: Accounts, id: string | undefined, change: Partial<NetWorthAccount>) =>
  (accounts ?? []).map((account) => (account.id === id ? { ...account, ...change } : account));

const accounts = createReducer<Accounts>(null, (on) => {
  const visibility = actions.updateNetWorthAccountVisibility;
  // A reply without accounts keeps the list already held.
  on(actions.fetchNetWorthAccounts.success, (state, { data }) => data.netWorthAccounts?.accounts ?? state);
  on(visibility.start, (state, _, { netWorthAccountId, isHiddenFromNetWorth }) =>
    changeAccount(state, netWorthAccountId, { isHiddenFromNetWorth }),
  );
  // The server's record is laid over the stored one. If the reply has no account, the id matches
  // nothing and the value set at the start stays.
  on(visibility.success, (state, { data }) => {
    const account = data?.updateNetWorthAccountVisibility?.account;
    return changeAccount(state, account?.id, { ...account });
  });
  // No earlier value is saved, so undoing means negating the request: a failed hide (true) sets
  // false. This relies on the request having asked for the opposite of what was stored.
  on(visibility.fail, (state, _, { netWorthAccountId, isHiddenFromNetWorth }) =>
    changeAccount(state, netWorthAccountId, { isHiddenFromNetWorth: !isHiddenFromNetWorth }),
  );
});

/**
 * The whole asset is replaced under its id, so adding and editing can share this. Without an asset
 * in the reply the same object is returned and nothing counts as changed.
 */
const merge = (assets: Assets, reply?: { asset?: RealAsset | null } | null) =>
  reply?.asset ? { ...assets, [reply.asset.id]: reply.asset } : assets;

/**
 * An unknown id is passed over, so no entry arises that holds a flag and nothing else.
 */
const setHidden = (assets: Assets, id: string, isHiddenFromNetWorth: boolean) =>
  assets?.[id] ? { ...assets, [id]: { ...assets[id], isHiddenFromNetWorth } } : (assets ?? {});

const assets = createReducer<Assets>(null, (on) => {
  const visibility = actions.updateNetWorthRealAssetIsHiddenFromNetWorth;
  // The full list replaces the map instead of merging into it, so assets the server no longer
  // returns disappear.
  on(actions.fetchNetWorthRealAssets.success, (state, { data: { netWorthRealAssets: list } }) =>
    list ? Object.fromEntries(list.assets.map((asset) => [asset.id, asset])) : state,
  );
  on(actions.fetchNetWorthRealAsset.success, (state, { data }) => merge(state, data.netWorthRealAsset));
  on(actions.addNetWorthHomeIntegrated.success, (state, { data }) => merge(state, data?.addNetWorthHomeIntegrated));
  on(actions.addNetWorthRealAssetSelfReported.success, (state, { data }) =>
    merge(state, data?.addNetWorthRealAssetSelfReported),
  );
  on(actions.editNetWorthRealAssetSelfReported.success, (state, { data }) =>
    merge(state, data?.editNetWorthRealAssetSelfReported),
  );
  on(visibility.start, (state, _, meta) => setHidden(state, meta.netWorthRealAssetId, meta.isHiddenFromNetWorth));
  on(visibility.success, (state, { data }) => merge(state, data?.updateNetWorthRealAssetIsHiddenFromNetWorth));
  on(visibility.fail, (state, _, meta) => setHidden(state, meta.netWorthRealAssetId, !meta.isHiddenFromNetWorth));
  // The id comes from the request, not the reply, and the asset stays in place until the server
  // has confirmed the deletion.
  on(actions.deleteNetWorthRealAsset.success, (state, _, { netWorthRealAssetId }) => {
    const { [netWorthRealAssetId]: _deleted, ...others } = state ?? {};
    return others;
  });
});

const homeValueResult = createReducer<NetWorthState['homeValueResult']>(null, (on) => {
  on(actions.fetchNetWorthHomeValueResultByAddress.success, (state, response) => {
    const result = getNetWorthHomeValueResultByAddressFromHomeValueResultResponse(response);
    if (!result) return state;
    const { data, error } = result;
    // A value of '350000' becomes the number 350000. A missing value is left alone, because
    // Number(null) is 0 and would pass for a real price.
    return { data: data?.value == null ? data : { ...data, value: Number(data.value) }, error };
  });
  on(actions.clearNetWorthHomeValueResult, () => null);
});

/**
 * The wrapper stands outside combineReducers and so covers all parts together, while each inner
 * reducer sees its own part alone.
 */
export const netWorthReducer = forgetAtSignout<NetWorthState>(
  combineReducers({ accounts, requests: createAsyncReducer(asyncCreatorsOf(actions)), assets, homeValueResult }),
);
