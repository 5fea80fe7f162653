/*
 * Fits inquiries into ExpandableItemList, which decides how many of them to show and calls back
 * for the rows.
 */
import { RecentInquiryCell } from '../inquiries/RecentInquiryCell';
import type { CreditFactorRecord } from '../shared/factorRecords';
import { ExpandableItemList } from './ExpandableItemList';

/**
 * Positions restart at 0 in each section, while compositeKey identifies the row.
 */
export const ExpandableInquiryList = ({ inquirySections }: Pick<CreditFactorRecord, 'inquirySections'>) => (
  <ExpandableItemList
    sections={inquirySections}
    getItems={({ inquiries }) => inquiries}
    renderItems={(items, isPriority) =>
      items.map((inquiry, index) => (
        <RecentInquiryCell key={inquiry.compositeKey} inquiry={inquiry} isPriority={isPriority} index={index} />
      ))
    }
  />
);
