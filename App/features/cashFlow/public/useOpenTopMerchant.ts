/*
 * Gives a component a function that opens a merchant's details and records where the member came
 * from.
 */
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import type { VIEW_MERCHANT_DETAILS_LOCATIONS as LOCATIONS } from '@/constants/cashFlow';
import type { ValueOf } from '@/constants/ValueOf';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';

/**
 * Of these fields the details screen receives the name alone; the others describe the press in the
 * analytics event.
 */
export interface TopMerchant {
  merchantName: string;
  /** Dollars. */
  amount: number;
  /** From 1. */
  rank: number;
  /** Where the member finds the merchant. */
  location: ValueOf<typeof LOCATIONS>;
}

/** Leads from a ranking to the merchant's own screen. */
export const useOpenTopMerchant = ({ merchantName, amount, rank, location }: TopMerchant) => {
  const { push } = useNavigate();
  // The event is sent before the push. The function is made anew on each render, so it should not
  // be relied on as a stable dependency.
  return () => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.TOP_MERCHANTS.VIEW_MERCHANT_DETAILS, {
      from: location,
      merchantName,
      sumAmount: amount,
      listRank: rank,
    });
    push(withProps(ScreenConfigs.Spending.MerchantDetails, { merchantName }));
  };
};
