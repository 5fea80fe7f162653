/*
 * Opens an alert with a cancel and a confirm button; the texts default to those for removing an
 * account, and callers can replace each of them.
 */
import { ALERT_TYPE } from '@/constants/alerts';
import { openAlert } from '@/fsm/base';
import { t } from '@/i18n';

interface Question {
  /**
   * A missing name becomes '' in the default title and message.
   */
  name: string | null | undefined;
  /**
   * Runs only from the confirm button; cancelling calls nothing.
   */
  onConfirm: () => void;
  type?: string;
  title?: string;
  message?: string;
  confirmText?: string;
}

/** Asks whether the member really wants to be rid of a connection. */
export const confirmUnlink = ({
  name,
  onConfirm,
  type = ALERT_TYPE.MANAGE_ACCOUNT_REMOVE_ACCOUNT,
  title = t('unlinkAccountTitle', { accountName: name ?? '' }),
  message = t('removeProviderAlertDescription', { providerName: name ?? '' }),
  confirmText = t('removeProviderAlertConfirm'),
}: Question) =>
  openAlert({
    type,
    title,
    message,
    buttons: [
      { text: t('cancel'), style: 'cancel' },
      { text: confirmText, onPress: () => onConfirm() },
    ],
  });
