/*
 * Turns an expiration time into a text of at most three units and redraws it about once a second
 * until it is unmounted. The timer only forces the render; the text is worked out anew from the
 * clock, so late ticks do not add up to an error.
 */
import dayjs from 'dayjs';
import duration from 'dayjs/plugin/duration';
import { useEffect, useReducer } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts } from '@/theme';

dayjs.extend(duration);

const UNITS = ['month', 'day', 'hour', 'minute', 'second'] as const;
const MOST_UNITS = 3;

const describe = (expiration: number) => {
  const timeLeft = expiration - Date.now();
  if (timeLeft < 0) return t('expired');
  const left = dayjs.duration(timeLeft);
  // Starts at the largest unit that is not 0: with 3 hours and 12 seconds left that is hour, and
  // the 0 minutes between are kept. With 999 ms left no unit matches, and the -1 makes slice take
  // the last unit alone.
  const first = UNITS.findIndex((unit) => left.get(unit) > 0);
  // In the last second only the seconds are left to say: none.
  const units = UNITS.slice(first).slice(0, MOST_UNITS);
  return t('expiringInDuration', { duration: units.map((unit) => t(unit, { count: left.get(unit) })).join(', ') });
};

interface Props {
  /** Milliseconds since the epoch. */
  expiration: number;
  style?: StyleProp<TextStyle>;
}

/** Counts down. */
export function ExpiringLabel({ expiration, style }: Props) {
  const [, tick] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <AppText style={[{ ...Fonts.style.body, color: DesignTokens.colors['neutral-darkest'] }, style]}>
      {describe(expiration)}
    </AppText>
  );
}
