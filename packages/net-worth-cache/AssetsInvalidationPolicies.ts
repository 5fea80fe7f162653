import { makeReference, type Reference, type StoreObject } from '@apollo/client/core';
import type { InvalidationPolicies, PolicyAction } from '@/graphql/cache/invalidationPolicy';

/** An edit answers like an addition, with an asset that is listed already. */
const onAssetSaved: PolicyAction = (cache, { value }) => {
  const id = value?.asset && cache.identify(value.asset as StoreObject);
  if (!id) return;
  cache.modify<{ netWorthRealAssets: { assets: readonly Reference[] } | null }>({
    fields: {
      netWorthRealAssets: (list) => {
        if (!list || !('assets' in list) || list.assets.some(({ __ref }) => __ref === id)) return list;
        return { ...list, assets: [...list.assets, makeReference(id)] };
      },
    },
  });
};

const onSuccess: PolicyAction = (cache, { origin, value }) => {
  if (origin.fieldName !== 'deleteNetWorthRealAsset' || !value?.success) return;
  for (const __typename of ['NetWorthHomeIntegrated', 'NetWorthRealAssetSelfReported']) {
    cache.evict({ id: cache.identify({ __typename, id: String(origin.args?.netWorthRealAssetId) }) });
  }
};

/** The cached list of assets follows what the member adds and deletes, without being fetched again. */
export const AssetsInvalidationPolicies: InvalidationPolicies = {
  NetWorthHomeIntegratedResponse: { onWrite: onAssetSaved },
  NetWorthRealAssetSelfReportedResponse: { onWrite: onAssetSaved },
  SuccessResponse: { onWrite: onSuccess },
};
