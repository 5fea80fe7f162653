import { useSelector } from 'react-redux';
import { MissingPart } from '@/components/states/MissingPart';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { loadCashFlowData } from '../tab/loadCashFlowData';

/** "No spending" would be a guess. `requestName` names the request that brings the data. */
export function MissingTileData({ requestName }: { requestName: string }) {
  const dispatch = useAppDispatch();
  const today = useSelector(getEffectiveDate);
  return <MissingPart isLoading={useIsRequestPending(requestName)} onRetry={() => loadCashFlowData(dispatch, today)} />;
}
