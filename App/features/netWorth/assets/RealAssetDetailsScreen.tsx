/*
 * Reads one real asset by its id and hands it, together with its deletion, to `RealAssetDetails`.
 * Fetching and reading are separate: the redux action asks for the asset, while the Apollo query
 * only looks into the cache. The content therefore appears once the asset is in that cache, and
 * the screen asks for a refresh on mount only if there is nothing to show yet.
 */
import { netWorthActions } from 'net-worth';
import { useDeletion } from '@/components/forms/useDeletion';
import { LoadableScreen } from '@/components/LoadableScreen';
import { useFetchNetWorthHomeDetailsQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { RealAssetDetails } from './RealAssetDetails';

const { fetchNetWorthRealAsset, deleteNetWorthRealAsset } = netWorthActions;

/** One home, car or other property. */
export function RealAssetDetailsScreen({ assetId }: { assetId: string }) {
  const dispatch = useAppDispatch();
  const isLoading = useIsRequestPending(fetchNetWorthRealAsset.actionName);
  // With `cache-only` this query sends no request of its own; `data` holds no asset until
  // something else has written it to the cache.
  const { data } = useFetchNetWorthHomeDetailsQuery({
    variables: { netWorthRealAssetId: assetId },
    fetchPolicy: 'cache-only',
  });
  const deletion = useDeletion(data?.netWorthRealAsset?.asset, {
    send: () => dispatch(deleteNetWorthRealAsset({ id: assetId })),
    explain: () => t('errorMessageNonrecoverable'),
  });
  // Taken from `deletion` and not from `data`, so that the content, the refresh on mount and
  // `isRemoving` all follow the same source.
  const { thing: asset } = deletion;

  return (
    <LoadableScreen
      isLoading={isLoading}
      shouldRenderContent={!!asset}
      handleRefresh={() => dispatch(fetchNetWorthRealAsset({ id: assetId }))}
      refreshOnMount={!asset}
      enableRefreshControl
    >
      <PageImpression entityName="account_aggregation_account_details">
        {asset && <RealAssetDetails asset={asset} isDeleting={deletion.isRemoving} deleteAsset={deletion.remove} />}
      </PageImpression>
    </LoadableScreen>
  );
}
