import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { keyboardStateChanged, togglePickerVisibility } from '@/store/actions';
import { createTestStore } from '@/testing/createTestStore';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';

jest.useFakeTimers();

it('ends above the keyboard, or above the picker that took its place', () => {
  const store = createTestStore();
  render(
    <Provider store={store as Store}>
      <KeyboardAwareScrollView testID="scroll" style={{ marginBottom: 16 }} bottomOffset={34} />
    </Provider>,
  );
  const expectMargin = (marginBottom: number) => expect(screen.getByTestId('scroll')).toHaveStyle({ marginBottom });
  expectMargin(16);

  act(() => void store.dispatch(keyboardStateChanged({ keyboardIsVisible: true, keyboardHeight: 300 })));
  expectMargin(16 + 300 - 34);

  act(() => {
    store.dispatch(keyboardStateChanged({ keyboardIsVisible: false, keyboardHeight: 0 }));
    store.dispatch(togglePickerVisibility(true));
  });
  act(() => void jest.runOnlyPendingTimers());
  expectMargin(16 + 245 - 34);
});
