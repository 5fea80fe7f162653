/*
 * Draws one inquiry as a row with the creditor's name and the date, and opens its details on a
 * press. The same press sends an analytics event that describes the inquiry. Priority only affects
 * the background colour.
 */
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Cell } from '@/components/cells/Cell';
import { CREDIT_FACTORS } from '@/constants/credit';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { CREDIT_EVENTS, getFactorTrackingData } from '../shared/creditEvents';
import type { InquiryRecord } from '../shared/factorRecords';
import { formatDay } from '../shared/formatDay';
import { getFactorDetailCellBackgroundColor } from '../tradelines/describeTradeline';

interface Props {
  inquiry: InquiryRecord;
  isPriority?: boolean;
  index: number;
}

export function RecentInquiryCell({ inquiry, isPriority, index }: Props) {
  const { push } = useNavigate();
  // Navigation comes first, then the event. The details screen gets just the key, which becomes an
  // empty string when the record has none.
  const open = () => {
    push(withProps(ScreenConfigs.CreditScore.InquiryDetails, { inquiryKey: inquiry.compositeKey ?? '' }));
    trackLegacyAmplitudeEvent(CREDIT_EVENTS.FACTORS.VIEW_INQUIRY, {
      ...getFactorTrackingData(CREDIT_FACTORS.RECENT_INQUIRIES),
      inquiryIndustry: inquiry.industry,
      inquiryProvider: inquiry.subscriberName,
      inquiryType: inquiry.inquiryType,
    });
  };
  // The record may hold null for the name, which is turned into undefined for the title.
  return (
    <Cell
      index={index}
      title={inquiry.subscriberName ?? undefined}
      detail={formatDay(inquiry.inquiredAt)}
      backgroundColor={getFactorDetailCellBackgroundColor(isPriority)}
      useRightArrow
      onPress={open}
    />
  );
}
