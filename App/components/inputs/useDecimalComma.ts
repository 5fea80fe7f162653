import { useState } from 'react';
import { readDecimalComma } from '@/formatters';

/**
 * The sum that a field shows, and a reader for its next text: a comma that the member has typed may be the point. Those
 * that the app has written never are, also when somebody erases from "$1,250". `forget` is for when it writes.
 */
export const useDecimalComma = (shown: string) => {
  const [isDecimal, setDecimal] = useState(false);
  const sum = isDecimal ? readDecimalComma(shown) : shown;

  const read = (text: string) => {
    const comma = text.lastIndexOf(',');
    const isKnown = shown.startsWith(text.slice(0, comma + 1)) || shown.endsWith(text.slice(comma));
    const isPoint = isDecimal || !isKnown;
    setDecimal(isPoint);
    return isPoint ? readDecimalComma(text) : text;
  };
  const forget = () => setDecimal(false);
  return [sum, read, forget] as const;
};
