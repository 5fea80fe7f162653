import { Alert } from 'react-native';
import { isAndroid } from './platform';

export interface AlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** May it be closed without a button? An iPhone never allows it. */
  cancelable?: boolean;
  onDismiss?: () => void;
}

/**
 * The phone's own alert, over everything else. Without buttons it has one that only closes it, which counts as a
 * dismissal. Android has room for three.
 */
export const showAlert = (
  title: string,
  message?: string,
  buttons: readonly AlertButton[] = [],
  { cancelable = false, onDismiss }: AlertOptions = {},
) => {
  const shown: readonly AlertButton[] = buttons.length > 0 ? buttons : [{ text: 'OK', onPress: onDismiss }];
  const show = (toAnswer: ToAnswer) =>
    Alert.alert(
      title,
      message,
      shown.map(({ onPress, ...button }) => ({ ...button, onPress: toAnswer(onPress) })),
      { cancelable, onDismiss: toAnswer(onDismiss) },
    );
  if (isAndroid) showInFront(show);
  else show((react) => react);
};

/** Makes of a button's reaction what its press does. */
type ToAnswer = (react?: () => void) => (() => void) | undefined;

/** Open alerts, the one on the screen last. */
const open: (() => void)[] = [];

/** Android closes an open alert when another one comes. It is shown again after that one. */
const showInFront = (show: (toAnswer: ToAnswer) => void) => {
  const showAgain = () => showInFront(show);
  open.push(showAgain);
  show((react) => () => {
    if (open.at(-1) !== showAgain) return;
    open.pop();
    open.pop()?.();
    react?.();
  });
};
