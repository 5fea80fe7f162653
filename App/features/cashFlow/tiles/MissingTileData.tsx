import { getAreFirstTransactionsSyncing } from 'auth-tools/selectors';
import { useSelector } from 'react-redux';
import { MissingPart } from '@/components/states/MissingPart';
import { getEffectiveDate } from '@/store/selectors/devMenu';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { loadCashFlowData } from '../tab/loadCashFlowData';

/** In place of a tile's content until the request of this name has brought it: "no spending" would be a guess. */
export function MissingTileData({ requestName }: { requestName: string }) {
  const dispatch = useAppDispatch();
  const today = useSelector(getEffectiveDate);
  const isPending = useIsRequestPending(requestName);
  const areTransactionsSyncing = useMember(getAreFirstTransactionsSyncing);
  return (
    <MissingPart isLoading={isPending || areTransactionsSyncing} onRetry={() => loadCashFlowData(dispatch, today)} />
  );
}
