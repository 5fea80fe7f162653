import type { PayHistoryEntry } from '@/store/facts/creditFacts';

const YEARS_SHOWN = 5;

/**
 * A row of months for each of the last years, newest first. The bureau dates a month by a moment of its first day,
 * which is still the month before in Hawaii: so dates are read in UTC.
 */
export const getCalendarDataFromHistory = (history: readonly PayHistoryEntry[]) => {
  const firstYear = new Date().getFullYear() - (YEARS_SHOWN - 1);
  const years = new Map<number, (PayHistoryEntry | undefined)[]>(
    Array.from({ length: YEARS_SHOWN }, (_, index) => [firstYear + index, []]),
  );
  for (const entry of history) {
    const date = new Date(entry.date ?? Number.NaN);
    const year = date.getUTCFullYear();
    if (Number.isNaN(year) || year < firstYear) continue;
    const months = years.get(year) ?? [];
    months[date.getUTCMonth()] = entry;
    years.set(year, months);
  }
  return [...years].sort(([one], [other]) => other - one).map(([year, months]) => ({ year: String(year), months }));
};
