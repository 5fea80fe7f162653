import { netWorthActions } from 'net-worth';
import type { RealAsset } from 'net-worth/types';
import { useRef, useState } from 'react';
import { useSave } from '@/components/forms';
import { useUnmount } from '@/components/hooks';
import { LoadableScreen } from '@/components/LoadableScreen';
import { useFetchNetWorthHomeDetailsQuery } from '@/graphql/generated/hooks';
import { PageImpression } from '@/navigation/PageImpression';
import { useNavigate } from '@/navigation/useNavigate';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { RealAssetDetails } from './RealAssetDetails';

const { fetchNetWorthRealAsset, deleteNetWorthRealAsset } = netWorthActions;

/** One home, car or other property. */
export function RealAssetDetailsScreen({ assetId }: { assetId: string }) {
  const dispatch = useAppDispatch();
  const { goBack } = useNavigate();
  const isLoading = useIsRequestPending(fetchNetWorthRealAsset.actionName);
  const { data } = useFetchNetWorthHomeDetailsQuery({
    variables: { netWorthRealAssetId: assetId },
    fetchPolicy: 'cache-only',
  });
  // The cache forgets a deleted asset before the screen is gone.
  const [beingDeleted, setBeingDeleted] = useState<RealAsset | null>();
  const asset = beingDeleted ?? data?.netWorthRealAsset?.asset;

  const hasLeft = useRef(false);
  useUnmount(() => {
    hasLeft.current = true;
  });

  const [deleteAsset] = useSave({
    canLeave: true,
    send: async () => {
      setBeingDeleted(asset);
      try {
        await dispatch(deleteNetWorthRealAsset({ id: assetId }));
      } catch (failure) {
        setBeingDeleted(undefined);
        throw failure;
      }
    },
    onSaved: () => hasLeft.current || goBack(),
  });

  return (
    <LoadableScreen
      isLoading={isLoading}
      shouldRenderContent={!!asset}
      handleRefresh={() => dispatch(fetchNetWorthRealAsset({ id: assetId }))}
      refreshOnMount={!asset}
      enableRefreshControl
    >
      <PageImpression entityName="account_aggregation_account_details">
        {asset && <RealAssetDetails asset={asset} isDeleting={!!beingDeleted} deleteAsset={deleteAsset} />}
      </PageImpression>
    </LoadableScreen>
  );
}
