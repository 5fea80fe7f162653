/*
 * Turns an alert into a dialog whose answers are the reactions themselves, so the callback merely
 * runs the chosen one.
 */
import type { showAlert as showNativeAlert } from './alert';
import { openDialog } from './dialogs/dialogs';

/** Browsers have no such alert: this draws one. */
export const showAlert: typeof showNativeAlert = (
  title,
  message,
  buttons = [],
  { cancelable = false, onDismiss } = {},
) => {
  const shown = buttons.length > 0 ? buttons : [{ text: 'OK', onPress: onDismiss }];
  // `dismissAnswer` is a function even without `onDismiss`, since undefined would forbid
  // dismissing.
  openDialog<(() => void) | undefined>(
    {
      title,
      message,
      buttons: shown.map(({ text, style, onPress }) => ({ label: text, style, answer: onPress })),
      dismissAnswer: cancelable ? () => onDismiss?.() : undefined,
    },
    (react) => react?.(),
  );
};
