/*
 * Follows the bottom margin of the outer view while the keyboard comes and goes, with a scroll
 * view inside that must not add a margin of its own.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { keyboardStateChanged } from '@/store/actions/plain';
import { createTestStore } from '@/testing/createTestStore';
import { Metrics } from '@/theme';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';
import { KeyboardAwareView } from './KeyboardAwareView';

it('makes room for the keyboard below its own margin, and lifts a scroll view in it as it is', () => {
  const store = createTestStore();
  render(
    <Provider store={store}>
      <KeyboardAwareView style={{ margin: 10 }} bottomOffset={34} tabBarIsVisible>
        <KeyboardAwareScrollView testID="scroll" />
      </KeyboardAwareView>
    </Provider>,
  );
  const type = (keyboardHeight: number) => {
    act(() => void store.dispatch(keyboardStateChanged({ keyboardIsVisible: keyboardHeight > 0, keyboardHeight })));
    // Where no `marginBottom` is set, `margin` is what counts at the bottom.
    const { margin, marginBottom = margin } = StyleSheet.flatten(screen.root.props.style);
    expect(StyleSheet.flatten(screen.getByTestId('scroll').props.style)).not.toHaveProperty('marginBottom');
    return marginBottom;
  };
  // The entries run in order: first the keyboard rises, then it goes, which must bring back the
  // plain 10.
  expect([type(300), type(0)]).toEqual([10 + 300 - 34 - Metrics.tabBarHeight, 10]);
});
