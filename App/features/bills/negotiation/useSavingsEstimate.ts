import type { Biller, SavingsEstimate } from 'auth-tools/types';
import { useEffect, useState } from 'react';
import { withdrawFailure } from '@/components/toasts';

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
    // A toast tells of it.
    let lastFailure: unknown;
    const ask = async () => {
      withdrawFailure(lastFailure);
      setProgress({ isPending: true });
      try {
        const estimate = await getSavingsEstimate(billerId, billAmount);
        if (isCurrent) setProgress({ estimate });
      } catch (failure) {
        lastFailure = failure;
        if (isCurrent) setProgress({ askAgain: ask });
        else withdrawFailure(failure);
      }
    };
    const timer = setTimeout(ask, TYPING_PAUSE_MS);

    return () => {
      isCurrent = false;
      clearTimeout(timer);
      withdrawFailure(lastFailure);
      setProgress({});
      resetSavingsEstimate();
    };
  }, [billerId, billAmount, getSavingsEstimate, resetSavingsEstimate]);

  return progress;
};
