import type { Biller, SavingsEstimate } from 'auth-tools/types';
import { useEffect, useState } from 'react';

/** Typing an amount makes one request, not one for each digit. */
const TYPING_PAUSE_MS = 700;

export interface EstimateRequests {
  getSavingsEstimate: (billerId: Biller['id'], billAmount: number) => Promise<SavingsEstimate>;
  resetSavingsEstimate: () => void;
}

interface Progress {
  isPending?: boolean;
  estimate?: SavingsEstimate;
  /** Once the request has failed. */
  askAgain?: () => void;
}

/**
 * The estimate for exactly this biller and amount, once both are known. The store holds whichever reply came last, and
 * the member must never accept the fee of another bill.
 */
export const useSavingsEstimate = (
  billerId: Biller['id'] | undefined,
  billAmount: number | undefined,
  { getSavingsEstimate, resetSavingsEstimate }: EstimateRequests,
): Progress => {
  const [progress, setProgress] = useState<Progress>({});

  useEffect(() => {
    if (billerId === undefined || billAmount === undefined) return;
    let isCurrent = true;
    const ask = async () => {
      setProgress({ isPending: true });
      // A toast tells of a failure.
      const estimate = await getSavingsEstimate(billerId, billAmount).catch(() => undefined);
      if (isCurrent) setProgress(estimate ? { estimate } : { askAgain: ask });
    };
    const timer = setTimeout(ask, TYPING_PAUSE_MS);

    return () => {
      isCurrent = false;
      clearTimeout(timer);
      setProgress({});
      resetSavingsEstimate();
    };
  }, [billerId, billAmount, getSavingsEstimate, resetSavingsEstimate]);

  return progress;
};
