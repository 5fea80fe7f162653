import type { DialogIconName } from './DialogIcon';

export interface DialogButton<Answer> {
  label: string;
  answer: Answer;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface Dialog<Answer> {
  title: string;
  message?: string;
  icon?: DialogIconName;
  buttons: DialogButton<Answer>[];
  /** The answer of somebody who closes the dialog without a button. Without it, only the buttons close it. */
  dismissAnswer?: Answer;
  /** Asks for a PIN of that many digits, on a lock. A PIN gives an answer, or a problem to show. */
  pin?: { length: number; check(pin: string): { answer?: Answer; problem?: string } };
  /** Hides the app behind it and goes before every other dialog. */
  isLock?: boolean;
}

interface OpenDialog {
  id: number;
  dialog: Dialog<unknown>;
  answer(answer: unknown): void;
}

let nextId = 1;
let open: readonly OpenDialog[] = [];
const listeners = new Set<() => void>();

const setOpen = (dialogs: readonly OpenDialog[]) => {
  open = dialogs;
  for (const listener of listeners) listener();
};

/** Shows a dialog as the phone itself would, after those that are already open. */
export const openDialog = <Answer>(dialog: Dialog<Answer>, onAnswer: (answer: Answer) => void) => {
  const id = nextId++;
  const opened: OpenDialog = {
    id,
    dialog,
    answer(answer) {
      setOpen(open.filter((other) => other.id !== id));
      onAnswer(answer as Answer);
    },
  };
  setOpen(dialog.isLock ? [opened, ...open] : [...open, opened]);
};

export const askDialog = <Answer>(dialog: Dialog<Answer>) =>
  new Promise<Answer>((resolve) => openDialog(dialog, resolve));

/** The dialog that is on the screen now. */
export const currentDialog = (): OpenDialog | undefined => open[0];

export const onDialogsChange = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Presses a button of the dialog on the screen, for tests and the console. */
export const answerDialog = (label: string) => {
  const current = currentDialog();
  const button = current?.dialog.buttons.find((choice) => choice.label === label);
  if (!current || !button) throw new Error(`No dialog with the button "${label}" is open`);
  current.answer(button.answer);
};
