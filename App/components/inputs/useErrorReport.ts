import { useEffect, useRef } from 'react';
import { useLatest } from '../hooks';

const REPORT_DELAY_MS = 200;

/**
 * Reports an error that the field's owner brought about, by changing one of the `causes`, once it has stood for a
 * moment. What the member types wrong is no news to the owner.
 */
export const useErrorReport = (
  errorMessage: string | null | undefined,
  causes: readonly unknown[],
  report: (errorMessage: string) => void,
) => {
  const hadError = useRef(true);
  const reportLatest = useLatest(() => {
    if (errorMessage) report(errorMessage);
  });
  useEffect(() => {
    if (!errorMessage || hadError.current) return;
    const timer = setTimeout(() => reportLatest.current(), REPORT_DELAY_MS);
    return () => clearTimeout(timer);
    // biome-ignore lint/correctness/useExhaustiveDependencies: only these count
  }, causes);
  useEffect(() => {
    hadError.current = Boolean(errorMessage);
  });
};
