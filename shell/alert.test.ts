/*
 * Plays Android's behaviour with a mock that holds one open alert and dismisses it as soon as
 * another comes. The forced `isAndroid` makes `showAlert` keep its stack of open alerts.
 */
import { Alert, type AlertButton, type AlertOptions } from 'react-native';
import type { showAlert } from './alert';

jest.mock('./platform', () => ({ ...jest.requireActual('./platform'), isAndroid: true }));

const phone: { showAlert: typeof showAlert } = jest.requireActual('./alert');

it('brings an alert back that Android closed for another one', () => {
  const shown: string[] = [];
  let open: { buttons: AlertButton[]; options: AlertOptions } | undefined;
  jest.spyOn(Alert, 'alert').mockImplementation((title, _message, buttons = [], options = {}) => {
    const closed = open;
    shown.push(title);
    open = { buttons, options };
    closed?.options.onDismiss?.();
  });
  // Emptied before the reaction runs: that reaction shows the waiting alert again, and emptying
  // afterwards would lose it.
  const press = () => {
    const pressed = open;
    open = undefined;
    pressed?.buttons[0].onPress?.();
  };

  const answers: string[] = [];
  const answer = (text: string) => () => answers.push(text);
  phone.showAlert('Delete it?', undefined, [{ text: 'Delete', onPress: answer('deleted') }], {
    onDismiss: answer('kept'),
  });
  phone.showAlert('There is a new version', undefined, [], { onDismiss: answer('read') });
  press();
  press();
  // The forced dismissal gives no "kept": the first alert was not the last on the stack then.
  expect(shown).toEqual(['Delete it?', 'There is a new version', 'Delete it?']);
  expect(answers).toEqual(['read', 'deleted']);
});
