/*
 * Checks the two ways in which the scroll view answers a keyboard: the bottom margin that it takes
 * on, and the scroll back to the focused field. Both tests drive it through store actions, as no
 * real keyboard or layout exists here.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, type View } from 'react-native';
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
  // The 34 below the view are covered anyway, so 282 remain.
  expectMargin(16 + 300 - 34);

  act(() => {
    store.dispatch(keyboardStateChanged({ keyboardIsVisible: false, keyboardHeight: 0 }));
    store.dispatch(togglePickerVisibility(true));
  });
  act(() => void jest.runOnlyPendingTimers());
  expectMargin(16 + 245 - 34);
});

it('leads back to the field when the keyboard takes room, but not when a message does', () => {
  const store = createTestStore();
  // A view that answers a measurement at once, so that the scrolling is done before the event
  // returns.
  const at = (y: number, height: number) =>
    ({ measureInWindow: (tell) => tell(0, y, 390, height) }) as Pick<View, 'measureInWindow'> as View;
  jest.spyOn(ScrollView.prototype, 'getNativeScrollRef').mockReturnValue(at(100, 400) as never);
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  render(
    <Provider store={store as Store}>
      <KeyboardAwareScrollView testID="scroll" focusedChild={at(60, 40)} />
    </Provider>,
  );
  // The first render has already scrolled to the child.
  scrollTo.mockClear();
  const takeRoom = () => fireEvent(screen.getByTestId('scroll'), 'layout', { nativeEvent: {} });

  takeRoom();
  expect(scrollTo).not.toHaveBeenCalled();
  act(() => void store.dispatch(keyboardStateChanged({ keyboardIsVisible: true, keyboardHeight: 300 })));
  takeRoom();
  // The field starts at 60 and the scroll view at 100: 60 - 100 is -40, added to a position of 0.
  expect(scrollTo).toHaveBeenCalledWith({ y: -40 });
});
