/*
 * Asks before a transaction is deleted or its edits are dropped, and runs the caller's callback
 * only on a yes. Both exported functions go through `ask`, which builds the two buttons and tracks
 * either answer. On a yes, the general answer is tracked first, then the alert's own event, then
 * the callback runs.
 */
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { ALERT_TYPE } from '@/constants/alerts';
import { type AlertPress, type AlertRequest, openAlert } from '@/fsm/base/openAlert';
import { t } from '@/i18n';

const { EDIT_TRANSACTION } = LEGACY_AMPLITUDE_EVENT_CONFIGS.TRANSACTIONS;

const trackAnswer = (action: 'cancel' | 'confirm', press: AlertPress) =>
  analytics.track('confirmation_prompt_interacted', { action, interaction_type: 'press', ...press });

/**
 * `no` and `yes` become button texts; the rest of the request reaches `openAlert` unchanged. The
 * cancel button does nothing but track.
 */
const ask = ({ no, yes, ...alert }: AlertRequest & { no: string; yes: string }, onConfirm: () => void) =>
  openAlert({
    ...alert,
    buttons: [
      { text: no, onPress: (press) => trackAnswer('cancel', press) },
      {
        text: yes,
        style: 'destructive',
        onPress: (press) => {
          // Comes first, so that the answer is recorded even if `onConfirm` throws.
          trackAnswer('confirm', press);
          onConfirm();
        },
      },
    ],
  });

export const askToDelete = (onConfirm: () => void) => {
  // These two count how often the question is asked; DELETE_CONFIRMED counts how often the answer
  // is yes.
  trackInteraction({ entity_name: 'delete_transaction' });
  trackLegacyAmplitudeEvent(EDIT_TRANSACTION.DELETE_TRANSACTION);
  ask(
    {
      type: ALERT_TYPE.DELETE_TRANSACTION,
      title: t('deleteTransactionAlertTitle'),
      no: t('deleteTransactionAlertCancel'),
      yes: t('deleteTransactionAlertConfirm'),
    },
    () => {
      trackLegacyAmplitudeEvent(EDIT_TRANSACTION.DELETE_CONFIRMED);
      onConfirm();
    },
  );
};

export const askToDiscardChanges = (onConfirm: () => void) =>
  ask(
    {
      type: ALERT_TYPE.CANCEL_EDIT_TRANSACTION,
      title: t('cancelEditTransactionAlertTitle'),
      message: t('cancelEditTransactionDescription'),
      no: t('cancelEditTransactionCancel'),
      yes: t('cancelEditTransactionConfirm'),
    },
    () => {
      trackLegacyAmplitudeEvent(EDIT_TRANSACTION.CANCEL_EDIT_CONFIRMED);
      onConfirm();
    },
  );
