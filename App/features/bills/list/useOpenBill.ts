/*
 * Gives a bill cell its press handler, which pushes the bill's details screen and then records the
 * visit. The screen receives only the bill's id, whereas the event carries all of the bill's
 * fields in camel case.
 */
import type { Bill } from 'auth-tools/types';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import type { VIEW_BILL_CTA_LOCATIONS } from '@/constants/bills';
import type { ValueOf } from '@/constants/ValueOf';
import { camelCaseKeys } from '@/formatters/camelCaseKeys';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';

export type BillCellLocation = ValueOf<typeof VIEW_BILL_CTA_LOCATIONS>;

/**
 * billId and from follow the spread, so they win over fields of the same name in the bill. Without
 * a location, from is undefined.
 */
export const useOpenBill = (bill: Bill, from?: BillCellLocation) => {
  const { push } = useNavigate();
  return () => {
    push(withProps(ScreenConfigs.Spending.BillDetails, { billId: bill.id ?? '' }));
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.BILLS.VIEW_BILL, {
      ...camelCaseKeys(bill),
      billId: bill.id,
      from,
    });
  };
};
