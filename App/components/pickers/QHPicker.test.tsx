/*
 * Checks the option picker on both platforms: what its owner hears, how much of the screen it
 * reports as covered, and when it moves on to another field. The modal is replaced by one that
 * reports its dismissal late, and fake timers let the tests stop between closing and dismissal. A
 * small owner keeps the chosen value and records each callback in a shared list.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useEffect as mockUseEffect, useState } from 'react';
import type { ModalProps } from 'react-native';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { getPickerHeight } from '@/store/selectors/navigation';
import { createTestStore } from '@/testing/createTestStore';
import { QHPicker } from './QHPicker';

// Holds for the whole file, so nothing that waits on a timer happens until a test advances the
// clock.
jest.useFakeTimers();
/** A sheet that takes its time to go, as on a phone. */
jest.mock('react-native/Libraries/Modal/Modal', () => ({
  // The content goes at once, but `onDismiss` follows 50 ms later. Jest lifts this factory above
  // the imports and accepts outside names in it that begin with "mock", hence the renamed
  // `useEffect`.
  default({ visible, onDismiss, children }: ModalProps) {
    mockUseEffect(() => {
      if (!visible) setTimeout(() => onDismiss?.(), 50);
    }, [visible]);
    return visible ? children : null;
  },
}));
jest.mock('shell/platform', () => ({ ...jest.requireActual('shell/platform') }));
/**
 * Overwrites the copied platform module, so it has to run before the picker is drawn.
 */
const setAndroid = (isAndroid: boolean) => Object.assign(jest.requireMock('shell/platform'), { isAndroid });

const OPTIONS = [
  { label: 'Every week', value: 'WEEKLY' },
  { label: 'Every month', value: 'MONTHLY' },
];

type Value = string | number | null;

const heard: unknown[] = [];

type Neighbours = Pick<ComponentProps<typeof QHPicker>, 'onDone' | 'onNext' | 'onPrevious'>;

function Frequency(neighbours: Neighbours) {
  const [value, setValue] = useState<Value>(null);
  // The reported index is one higher than the place in `OPTIONS`: the weekly option stands first
  // and comes as 1.
  const change = (chosen: Value, index: number) => {
    heard.push(['change', chosen, index]);
    setValue(chosen);
  };
  return (
    <QHPicker
      label="Frequency"
      options={OPTIONS}
      value={value}
      onChangeValue={change}
      onBlur={(left) => heard.push(['blur', left])}
      {...neighbours}
    />
  );
}

const draw = (neighbours: Neighbours = {}) => {
  const store = createTestStore();
  const result = render(
    <Provider store={store as Store}>
      <Frequency {...neighbours} />
    </Provider>,
  );
  // Reads the store on each call, so a test can ask before and after a press.
  return { ...result, coveredHeight: () => getPickerHeight(store.getState()) };
};

beforeEach(() => {
  heard.length = 0;
});
afterEach(() => setAndroid(false));

it('turns a wheel under the screen on iOS', () => {
  const { coveredHeight } = draw();
  fireEvent.press(screen.getByRole('button', { name: 'Frequency, Pick one' }));
  expect(coveredHeight()).toBe(245);

  fireEvent.press(screen.getByText('Every month'));
  const wheel = screen.getByLabelText('Frequency');
  // One step down goes from index 2 to 1 and so reports the weekly option.
  fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName: 'decrement' } });
  // The offset lies between two rows. The wheel settles on index 2 once its timer has run, which
  // is why the timers are run before the list is compared.
  fireEvent.scroll(wheel, { nativeEvent: { contentOffset: { x: 0, y: 75 } } });
  act(() => void jest.runOnlyPendingTimers());
  expect(heard).toEqual([
    ['change', 'MONTHLY', 2],
    ['change', 'WEEKLY', 1],
    ['change', 'MONTHLY', 2],
  ]);

  fireEvent.press(screen.getByText('Done'));
  expect(heard.at(-1)).toEqual(['blur', 'MONTHLY']);
  expect(screen.getByRole('button', { name: 'Frequency, Every month' })).toBeOnTheScreen();
  expect(coveredHeight()).toBe(0);
});

// Nothing closes the sheet here, so the height in the store has to be given back by the unmounting
// itself.
it('gives back its room when the screen goes', () => {
  const { unmount, coveredHeight } = draw();
  fireEvent.press(screen.getByRole('button'));
  unmount();
  expect(coveredHeight()).toBe(0);
});

it.each([
  ['Previous', 'onPrevious'],
  ['Next', 'onNext'],
  ['Done', 'onDone'],
])('is gone before the field opens that "%s" leads to', (name, property) => {
  // Passed under the property's name from the table. An arrow is drawn only with its callback, so
  // the button to press exists because of this line.
  const onLeft = jest.fn();
  draw({ [property]: onLeft });
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByRole('button', { name }));
  expect(screen.queryByText('Done')).toBeNull();
  // The sheet has closed but has not been dismissed yet. A picker that called the neighbour
  // straight from the press would fail here; the call is due when the 50 ms are over.
  expect(onLeft).not.toHaveBeenCalled();
  act(() => void jest.advanceTimersByTime(50));
  expect(onLeft).toHaveBeenCalledTimes(1);
});

it('lists the options in a dialog on Android', () => {
  setAndroid(true);
  const { coveredHeight } = draw();
  fireEvent.press(screen.getByRole('button', { name: 'Frequency, Pick one' }));
  // The dialog stands over the screen, so no height is reported, unlike with the sheet.
  expect(coveredHeight()).toBe(0);
  fireEvent.press(screen.getByRole('radio', { name: 'Every week' }));
  // One press on an option both chooses and closes. The departure already carries the new value,
  // though the owner has not drawn it yet.
  expect(heard).toEqual([
    ['change', 'WEEKLY', 1],
    ['blur', 'WEEKLY'],
  ]);
  expect(screen.queryByRole('radio')).toBeNull();
});
