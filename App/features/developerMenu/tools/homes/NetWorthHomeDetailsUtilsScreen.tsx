import { netWorthActions, netWorthSelectors } from 'net-worth';
import { useSelector } from 'react-redux';
import { LoadableScreen } from '@/components/LoadableScreen';
import { isRequestPending } from '@/store/selectors';
import type { RootState } from '@/store/state';
import { useAppDispatch } from '@/store/useAppDispatch';
import { HomeUtils } from './HomeUtils';

const { fetchNetWorthRealAssets } = netWorthActions;

const getIsLoading = (state: RootState) => isRequestPending(state, fetchNetWorthRealAssets.actionName);

/** Gives the member homes, without the way through the address form. */
export function NetWorthHomeDetailsUtilsScreen() {
  const dispatch = useAppDispatch();
  const isLoading = useSelector(getIsLoading);
  const homes = useSelector(netWorthSelectors.getNetWorthHomeAssets);
  return (
    <LoadableScreen
      isLoading={isLoading}
      shouldRenderContent={!!homes}
      handleRefresh={() => dispatch(fetchNetWorthRealAssets())}
    >
      {homes && <HomeUtils homes={homes} />}
    </LoadableScreen>
  );
}
