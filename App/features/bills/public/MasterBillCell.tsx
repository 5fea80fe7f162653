/*
 * Renders a bill as a list row and reports when the row is seen. The wrapper takes its payload
 * from the same bill that fills the cell, and `useOpenBill` supplies the press.
 */
import type { Bill } from 'auth-tools/types';
import { memo } from 'react';
import { Cell } from '@/components/cells/Cell';
import { ImpressionWrapper } from '@/components/impressions';
import { formatCurrency } from '@/formatters';
import { getBillAttributes } from '../getBillAttributes';
import { getFrequencyName } from '../getFrequencyName';
import { type BillCellLocation, useOpenBill } from '../list/useOpenBill';
import { BillIcon } from './BillIcon';

interface Props {
  bill: Bill;
  index: number;
  location: BillCellLocation;
  /** Not one of the member's bills: grey, and it opens nothing. */
  showSampleData?: boolean;
}

/** A bill as such: what it costs, and how often. */
export const MasterBillCell = memo(function MasterBillCell({ bill, index, location, showSampleData }: Props) {
  // Called for sample data too, since hooks must run on every render; `onPress` leaves the result
  // out then.
  const openBill = useOpenBill(bill, location);
  // An empty name gives way to the biller. An amount of 0 is still formatted, because only null
  // and undefined drop the detail.
  return (
    <ImpressionWrapper
      eventType="bill_detail_impression"
      entityName="bill_details"
      payload={{
        section_name: 'all_bills',
        element_position: index,
        additional_attributes: getBillAttributes(bill, bill.base_due_date, 'tile'),
      }}
      disableEventEmission={showSampleData}
      shouldFlexContainer={false}
    >
      <Cell
        index={index}
        title={bill.name || bill.biller}
        subtitle={getFrequencyName(bill)}
        detail={bill.amount == null ? undefined : formatCurrency(bill.amount, true)}
        leftComponent={<BillIcon biller={bill.biller} showSampleData={showSampleData} />}
        onPress={showSampleData ? undefined : openBill}
      />
    </ImpressionWrapper>
  );
});
