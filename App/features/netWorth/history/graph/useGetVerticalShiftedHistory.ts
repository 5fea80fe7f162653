import { useMemo } from 'react';
import type { HistoryPoint } from '../historyIntervals';

const roundToTens = (value: number) => 10 * Math.round(value / 10);

/** Lifts a series above zero, where even a flat one gets a range with height. Labels take the constant off again. */
export const useGetVerticalShiftedHistory = (history: readonly HistoryPoint[]) =>
  useMemo(() => {
    const values = history.flatMap(({ value }) => value ?? []);
    const verticalShiftConstant =
      values.length === 0
        ? 0
        : roundToTens(-Math.min(0, ...values)) + (roundToTens(Math.max(...values.map(Math.abs))) || 10_000);
    const shifted = history.map(({ date, value }) => ({
      date,
      value: value == null ? null : value + verticalShiftConstant,
    }));
    return { shifted, verticalShiftConstant };
  }, [history]);
