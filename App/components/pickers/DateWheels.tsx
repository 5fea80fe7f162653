/*
 * Turns a date and its two limits into three wheels and reports a whole date after each choice.
 * The ranges are worked out again on each render from the date after it was brought within the
 * limits. A ref carries the newest date between renders, so quick choices add up.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { LONG_MONTH_DATE_FORMAT } from '@/constants/dates';
import { t } from '@/i18n';
import { Wheel } from './Wheel';

export interface DateWheelsProps {
  value: Date;
  minimumDate: Date;
  maximumDate: Date;
  onChange: (date: Date) => void;
}

const NAMES = { month: t('monthOfDate'), date: t('dayOfDate'), year: t('yearOfDate') };

/** Month, day and year, each on a wheel that offers only what lies between the two dates. */
export function DateWheels({ value, minimumDate, maximumDate, onChange }: DateWheelsProps) {
  const [min, max] = [dayjs(minimumDate), dayjs(maximumDate)];
  // Compares whole days, so both limits can be chosen, whatever their hour. With a last day of 10
  // March 2016, 20 June 2016 becomes 10 March.
  const keepWithin = (date: Dayjs) => (date.isBefore(min, 'day') ? min : date.isAfter(max, 'day') ? max : date);
  const date = keepWithin(dayjs(value));
  /** Two wheels may come to rest before the first turn is drawn. */
  const latest = useRef(date);
  useLayoutEffect(() => {
    latest.current = date;
  });
  // The limits cut a wheel only at the edge of the range. If the date is in March 2016 and the
  // last day is 10 March 2016, the months end at March and the days at 10.
  const [isFirstYear, isLastYear] = [date.isSame(min, 'year'), date.isSame(max, 'year')];
  const [isFirstMonth, isLastMonth] = [date.isSame(min, 'month'), date.isSame(max, 'month')];

  const wheels = [
    { unit: 'month', first: isFirstYear ? min.month() : 0, last: isLastYear ? max.month() : 11 },
    { unit: 'date', first: isFirstMonth ? min.date() : 1, last: isLastMonth ? max.date() : date.daysInMonth() },
    { unit: 'year', first: min.year(), last: max.year() },
  ] as const;

  return wheels.map(({ unit, first, last }) => {
    const numbers = Array.from({ length: last - first + 1 }, (_, index) => first + index);
    const toLabel = (number: number) =>
      unit === 'month' ? dayjs(new Date(2000, number, 1)).format(LONG_MONTH_DATE_FORMAT) : String(number);
    return (
      <Wheel
        key={unit}
        accessibilityLabel={NAMES[unit]}
        items={numbers.map((number) => ({ label: toLabel(number) }))}
        selectedIndex={date.get(unit) - first}
        onSelect={(index) => {
          // Builds on the ref, not on `value`, or a second wheel would undo the first. Day.js
          // shortens the day to fit: 31 January 2000 moved to February becomes the 29th.
          latest.current = keepWithin(latest.current.set(unit, numbers[index]));
          onChange(latest.current.toDate());
        }}
        style={unit === 'month' ? styles.month : styles.number}
      />
    );
  });
}

const styles = StyleSheet.create({ month: { flex: 3 }, number: { flex: 2 } });
