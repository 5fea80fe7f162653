import { openDialog } from './dialogs/dialogs';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** May it be closed without a button? */
  cancelable?: boolean;
  onDismiss?: () => void;
}

/** The phone's own alert. Without buttons it has one that only closes it, which counts as a dismissal. */
export const showAlert = (
  title: string,
  message?: string,
  buttons: readonly AlertButton[] = [],
  { cancelable = false, onDismiss }: AlertOptions = {},
) => {
  const shown = buttons.length > 0 ? buttons : [{ text: 'OK', onPress: onDismiss }];
  openDialog<(() => void) | undefined>(
    {
      title,
      message,
      buttons: shown.map(({ text, style, onPress }: AlertButton) => ({ label: text, style, answer: onPress })),
      dismissAnswer: cancelable ? () => onDismiss?.() : undefined,
    },
    (react) => react?.(),
  );
};
