/*
 * Turns a press on the switch into an ignored tag on the transaction, or takes that tag away.
 * Switching on passes through the alert until it has been noted once; a confirmed alert ends in
 * the same hiding step as a direct press. The switch's position comes from the isHidden prop, so a
 * changed tag shows once the parent renders with it.
 */
import { createTransactionTag, deleteTransactionTag } from 'auth-tools/actions/transactions';
import { useState } from 'react';
import { SwitchCell } from '@/components/cells/SwitchCell';
import type { QHImageProps } from '@/components/images/QHImage';
import { ALERT_TYPE } from '@/constants/alerts';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { openAlert } from '@/fsm/base/openAlert';
import { useGetHideTransactionTipSeenAtFdpTransactionDetailsScreenQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { TRANSACTION_TAGS } from '@/sdk/identity/vocabulary';
import { noteHideTransactionAlert } from '@/store/actions';
import { useQueued } from '@/store/offline/useQueued';
import { useAppDispatch } from '@/store/useAppDispatch';
import { DesignTokens } from '@/theme';
import type { HideTransactionListeners } from './TransactionDetailsProps';

interface Props extends HideTransactionListeners {
  transactionId: string;
  isHidden: boolean;
  trackVisibility: (isHidden: boolean) => void;
  imageSource?: QHImageProps['source'];
}

/** Leaves a transaction out of all sums. The first time ever, an alert explains that and asks. */
export function HideTransactionSwitch({ transactionId, isHidden, trackVisibility, imageSource, ...listeners }: Props) {
  const dispatch = useAppDispatch();
  // Read at render, so a press acts on what was known when the switch was last drawn.
  const hasSeenAlert = useHasSeenAlert();
  // Holds the switch in the on position while the alert waits, although no tag exists yet. On
  // cancel it falls back to isHidden.
  const [hideAlertShowing, setHideAlertShowing] = useState(false);
  const tag = { transactionId, tag: TRANSACTION_TAGS.IGNORED };

  // Shared by the direct press and the confirmed alert, so tag and analytics go together on both
  // ways.
  const hide = () => {
    dispatch(createTransactionTag(tag));
    trackVisibility(true);
  };

  const ask = () => {
    // Called while the alert is built, it returns the handler for one outcome. Cancelling and
    // dismissing both use false: the opener is told, no tag is made, and the switch is released.
    const answer = (confirmHide: boolean) => () => {
      listeners.onHideTransactionAlertConfirm?.({ isHidden: true, confirmHide });
      if (confirmHide) hide();
      setHideAlertShowing(false);
    };
    openAlert({
      type: ALERT_TYPE.ACCOUNT_AGGREGATION_HIDE_TRANSACTION,
      title: t('hideTransactionAlertTitle'),
      message: t('hideTransactionAlertDescription'),
      buttons: [
        { text: t('cancel'), style: 'cancel', onPress: answer(false) },
        { text: t('yesHide'), onPress: answer(true) },
      ],
      options: { onDismiss: answer(false) },
    });
    listeners.onHideTransactionAlertView?.({ isHidden: true });
    setHideAlertShowing(true);
    // Noted as soon as the alert opens, not when it is answered. A member who cancels is therefore
    // not asked again, and the next press hides at once.
    dispatch(noteHideTransactionAlert());
  };

  const toggle = (shouldHide: boolean) => {
    listeners.onHideTransactionToggle?.({ isHidden: shouldHide });
    // Only hiding can ask. Showing a transaction again goes straight on to the lines below.
    if (shouldHide) return hasSeenAlert ? hide() : ask();
    trackVisibility(false);
    dispatch(deleteTransactionTag(tag));
  };

  return (
    <SwitchCell
      automationNodeName="HideTransactionSwitchCell"
      entityName="hide_transaction_from_calculations_switch"
      label={t('hideFromCalculations')}
      imageSource={imageSource}
      imageTintColor={DesignTokens.colors['neutral-dark']}
      value={isHidden || hideAlertShowing}
      onChange={toggle}
      tooltipType={TOOLTIP_TYPES.HIDE_TRANSACTION}
      tooltipTitle={t('hideTransactionTooltipTitle')}
      tooltipText={t('hideTransactionAlertDescription')}
      trackTooltipOpened={() => listeners.trackHideTransactionTooltipOpened?.()}
    />
  );
}

/** The server remembers it for all of the member's phones; the screen has put it into the cache. */
const useHasSeenAlert = () => {
  const { data } = useGetHideTransactionTipSeenAtFdpTransactionDetailsScreenQuery({ fetchPolicy: 'cache-only' });
  // A queued note counts as seen, which covers the time before the server's answer is in the
  // cache.
  const isNoted = useQueued(noteHideTransactionAlert).length > 0;
  return isNoted || !!data?.membershipAppActivity?.hideTransactionTipSeenAt;
};
