/*
 * Drives the date picker through its wheels and, for Android, through its dialog, and checks what
 * its owner hears. A small owner keeps the date in state as a real screen would and writes each
 * callback into one shared list. The tests compare that list, so they cover the order of the calls
 * as well as their values.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { createTestStore } from '@/testing/createTestStore';
import { QHDatePicker } from './QHDatePicker';

// The copy is a plain object whose `isAndroid` can be overwritten. The picker reads it while
// drawing, so `setAndroid` has to come before `draw`.
jest.mock('shell/platform', () => ({ ...jest.requireActual('shell/platform') }));
const setAndroid = (isAndroid: boolean) => Object.assign(jest.requireMock('shell/platform'), { isAndroid });

interface Props {
  initialDate?: string | Date;
  maxDate?: Date;
  defaultDate?: Date;
}

/**
 * Shared by all tests here and emptied before each one. Changes and departures go into the same
 * list, which makes their order visible.
 */
const heard: unknown[] = [];

/**
 * The field is invalid throughout. That lets a test see that the error stays hidden while there is
 * no day and appears once there is one.
 */
function DueDate({ initialDate, ...limits }: Props) {
  const [date, setDate] = useState(initialDate);
  const change = (day: string) => {
    heard.push(day);
    setDate(day);
  };
  return (
    <QHDatePicker
      label="Due"
      placeholder="Pick a date"
      isValid={false}
      errorMessage="Too late"
      date={date}
      {...limits}
      onDateChange={change}
      onBlur={(day) => heard.push(`left with ${day}`)}
    />
  );
}

const draw = (initialDate?: string | Date, limits: Omit<Props, 'initialDate'> = {}) =>
  render(
    <Provider store={createTestStore() as Store}>
      <DueDate initialDate={initialDate} {...limits} />
    </Provider>,
  );

beforeEach(() => {
  heard.length = 0;
});
// Puts the platform back even after a failed test, so the next one starts on the wheels.
afterEach(() => setAndroid(false));

// Opening writes the default, 1 January 2000. February shortens the 31st to the 29th, 2001
// shortens that to the 28th, and Done reports the day without another change.
it('takes its default when it is opened, and then every day that the wheels show', () => {
  draw(undefined, { defaultDate: new Date(2000, 0, 1) });
  expect(screen.queryByText('Too late')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Due, Pick a date' }));
  expect(screen.getByText('Too late')).toBeOnTheScreen();

  fireEvent.press(screen.getByText('31'));
  fireEvent.press(screen.getByText('February'));
  fireEvent.press(screen.getByText('2001'));
  fireEvent.press(screen.getByText('Done'));
  expect(heard).toEqual(['2000-01-01', '2000-01-31', '2000-02-29', '2001-02-28', 'left with 2001-02-28']);
  expect(screen.getByText('February 28th, 2001')).toBeOnTheScreen();
});

// Closing the empty sheet reports undefined and changes nothing. Done accepts the day that the
// wheels show, so it is first reported as a change and then as the day left with.
it('stays empty without a default until the member has chosen', () => {
  draw();
  const open = () => fireEvent.press(screen.getByRole('button', { name: 'Due, Pick a date' }));
  open();
  fireEvent(screen.getByText('Done'), 'requestClose');
  open();
  fireEvent.press(screen.getByText('Done'));
  expect(heard).toEqual(['left with undefined', '2000-01-01', 'left with 2000-01-01']);
});

// A string counts by its first ten characters, so midnight UTC stays 1 February in a zone behind
// UTC. A `Date` counts by its local day, even at 23:00, and unreadable text leaves the field
// empty.
it.each([
  ['2024-02-01', 'February 1st, 2024'],
  ['2024-02-01T00:00:00.000Z', 'February 1st, 2024'],
  [new Date(2024, 1, 1, 23), 'February 1st, 2024'],
  ['soon', 'Pick a date'],
])('shows %s as the day that is written', (date, shown) => {
  draw(date);
  expect(screen.getByText(shown)).toBeOnTheScreen();
});

it.each([0, 60])('counts both of two wheels that come to rest within %i ms', (pause) => {
  jest.useFakeTimers();
  draw('2000-01-17');
  fireEvent.press(screen.getByRole('button'));
  const [month, , year] = screen.getAllByRole('adjustable');
  const pass = (milliseconds: number) => act(() => void jest.advanceTimersByTime(milliseconds));
  // At 40 a row, row 4 is May, counted from January, and row 62 of the years is 1900 + 62 = 1962.
  // Losing either choice would give another date than 17 May 1962.
  fireEvent.scroll(month, { nativeEvent: { contentOffset: { x: 0, y: 4 * 40 } } });
  pass(pause);
  fireEvent.scroll(year, { nativeEvent: { contentOffset: { x: 0, y: 62 * 40 } } });
  pass(60);
  pass(60);
  expect(heard.at(-1)).toBe('1962-05-17');
  jest.useRealTimers();
});

// Choosing 2016 would give 20 June 2016, which is past the limit and becomes 10 March. The wheels
// then end at March and at 10.
it('offers nothing beyond the last day', () => {
  draw('2015-06-20', { maxDate: new Date(2016, 2, 10) });
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByText('2016'));
  expect(heard).toEqual(['2016-03-10']);
  expect(screen.queryByText('April')).toBeNull();
  expect(screen.queryByText('11')).toBeNull();
});

// Cancel reports the old day and no change, though March had been turned to. Okay reports the
// change first and then the day left with.
it('asks in a dialog on Android, which the member can leave as it was', () => {
  setAndroid(true);
  draw('2024-02-01');
  const choose = (answer: string) => {
    fireEvent.press(screen.getByRole('button', { name: /^Due/ }));
    fireEvent.press(screen.getByText('March'));
    fireEvent.press(screen.getByText(answer));
  };
  choose('Cancel');
  choose('Okay');
  expect(heard).toEqual(['left with 2024-02-01', '2024-03-01', 'left with 2024-03-01']);
});
