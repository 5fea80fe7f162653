import { netWorthActions, netWorthSelectors } from 'net-worth';
import { useSelector } from 'react-redux';
import { LoadableScreen } from '@/components/LoadableScreen';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { HomeUtils } from './HomeUtils';

const { fetchNetWorthRealAssets } = netWorthActions;

/** Gives the member homes, without the way through the address form. */
export function NetWorthHomeDetailsUtilsScreen() {
  const dispatch = useAppDispatch();
  const isLoading = useIsRequestPending(fetchNetWorthRealAssets.actionName);
  const homes = useSelector(netWorthSelectors.getNetWorthHomeAssets);
  return (
    <LoadableScreen
      isLoading={isLoading}
      shouldRenderContent={!!homes}
      handleRefresh={() => dispatch(fetchNetWorthRealAssets())}
      // The usual one reports an impression of its own, and this screen's is reported already.
      LoadingView={<LoadingSpinner />}
    >
      {homes && <HomeUtils homes={homes} />}
    </LoadableScreen>
  );
}
