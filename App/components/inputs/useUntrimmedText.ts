import { useState } from 'react';

/** What a field shows whose owner keeps the text without the blanks around it: the member may go on behind them. */
export const useUntrimmedText = <Value>(value: Value) => {
  const [typed, setTyped] = useState(value);
  const isKept = typeof typed === 'string' && typed.trim() === value;
  return [isKept ? typed : value, setTyped] as const;
};
