import { useSelector } from 'react-redux';
import { MissingPart } from '@/components/states/MissingPart';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { loadCashFlowData } from '../tab/loadCashFlowData';

/** In place of a tile's content until the request of this name has brought it: "no spending" would be a guess. */
export function MissingTileData({ requestName }: { requestName: string }) {
  const dispatch = useAppDispatch();
  const today = useSelector(getEffectiveDate);
  return <MissingPart isLoading={useIsRequestPending(requestName)} onRetry={() => loadCashFlowData(dispatch, today)} />;
}
