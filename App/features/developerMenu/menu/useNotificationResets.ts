/*
 * Gathers five generated mutation hooks and hands on only their trigger functions. As each gets an
 * onError, Apollo resolves the trigger's promise even when the request fails, so a caller that
 * catches rejections sees none from here.
 */
import {
  useResetCreditFactorNotificationsDevMenuMutation,
  useResetHideTransactionAlertStateDevMenuMutation,
  useResetNetWorthGhostCtasStateDevMenuMutation,
  useResetNetWorthHideAccountNotificationStateDevMenuMutation,
  useResetNetWorthHistorySnapshotNotificationStateDevMenuMutation,
} from '@/graphql/generated/hooks';

/** The client has logged the failure; nobody waits here. */
const IN_SILENCE = { onError: () => {} };

/** What shows only once shows again. */
export const useNotificationResets = () => {
  // Only the first element of the pair is taken; loading state and result are dropped.
  const [resetCreditFactors] = useResetCreditFactorNotificationsDevMenuMutation(IN_SILENCE);
  const [resetHideTransaction] = useResetHideTransactionAlertStateDevMenuMutation(IN_SILENCE);
  const [resetGhostCtas] = useResetNetWorthGhostCtasStateDevMenuMutation(IN_SILENCE);
  const [resetHideAccount] = useResetNetWorthHideAccountNotificationStateDevMenuMutation(IN_SILENCE);
  const [resetHistorySnapshot] = useResetNetWorthHistorySnapshotNotificationStateDevMenuMutation(IN_SILENCE);
  return { resetCreditFactors, resetHideTransaction, resetGhostCtas, resetHideAccount, resetHistorySnapshot };
};
