/*
 * Renders one occurrence of a bill as a row of date, icon, name and amount, and reports when it is
 * seen. The props settle two things first: whether the occurrence counts as paid, which fades the
 * icon and mutes the text, and whether the row is inert, which turns off both the press and the
 * impression. `monthsFromNow` only feeds the tracking, as the default for the section's name and
 * position.
 */
import type { Bill } from 'auth-tools/types';
import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { RowSurface } from '@/components/cells/RowSurface';
import { useWrappingRow } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { SmallCapsText } from '@/components/text/SmallCapsText';
import { SHORT_MONTH_DATE_FORMAT } from '@/constants/dates';
import { formatCurrency } from '@/formatters';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { getBillAttributes } from '../getBillAttributes';
import { type BillCellLocation, useOpenBill } from '../list/useOpenBill';
import { BillIcon } from './BillIcon';
import { getIsBillInstancePaid } from './getIsBillInstancePaid';

export const UPCOMING_BILL_CELL_VERTICAL_PADDING = Metrics.SPACING_SMALL;

const { colors } = DesignTokens;

/**
 * The defaults build on one another: without `isPaid`, sample data counts as unpaid and any other
 * bill is put to `getIsBillInstancePaid`. A default can read only props destructured before it, so
 * their order in the parameter list matters.
 */
interface Props {
  /** One occurrence: its day is `next_due_date`. */
  bill: Bill;
  index?: number;
  location?: BillCellLocation;
  /**
   * False also stops the impression event, not just the press.
   */
  isPressable?: boolean;
  /** Not one of the member's bills: grey, and it opens nothing. */
  showSampleData?: boolean;
  /** For examples, which look the same all year. */
  isPaid?: boolean;
  /** 0 for this month. */
  monthsFromNow?: number;
  /**
   * By default `monthsFromNow` decides: 0 gives 'current_month' at position 0, and 2 gives
   * 'upcoming_month' at position 2. Without either prop it is 'upcoming_month' with no position.
   */
  sectionName?: string;
  sectionPosition?: number;
}

/** A bill on one of its due days. */
export const UpcomingBillCell = memo(
  configureAutomationTaxonomyNode({ indexPropName: 'index' })(function UpcomingBillCell({
    bill,
    index,
    location,
    isPressable = true,
    showSampleData,
    isPaid = !showSampleData && getIsBillInstancePaid(bill),
    monthsFromNow,
    sectionName = monthsFromNow === 0 ? 'current_month' : 'upcoming_month',
    sectionPosition = monthsFromNow,
  }: Props) {
    const openBill = useOpenBill(bill, location);
    const wrapping = useWrappingRow();
    const isInert = showSampleData || !isPressable;
    // The same fallback as in `getIsBillInstancePaid`, so the day shown is the day that the paid
    // state was judged by.
    const dueDate = dayjs(bill.next_due_date ?? bill.base_due_date);
    // Later styles win, so `muted` has to follow `text` to replace its colour.
    const text = [styles.text, (isPaid || showSampleData) && styles.muted];

    return (
      <ImpressionWrapper
        eventType="bill_detail_impression"
        entityName="bill_details"
        payload={{
          section_name: sectionName,
          section_position: sectionPosition,
          element_position: index,
          additional_attributes: getBillAttributes(bill, bill.next_due_date, 'tile'),
        }}
        disableEventEmission={isInert}
        shouldFlexContainer={false}
      >
        <RowSurface enableAndroidEffect disabled={isInert} onPress={openBill} style={[styles.row, wrapping.row]}>
          <View style={styles.date}>
            <SmallCapsText maxFontSizeMultiplier={1.2} style={styles.datePart}>
              {dueDate.format(SHORT_MONTH_DATE_FORMAT)}
            </SmallCapsText>
            <SmallCapsText maxFontSizeMultiplier={1.2} style={styles.datePart}>
              {dueDate.format('DD')}
            </SmallCapsText>
          </View>
          <View style={isPaid && styles.faded}>
            <BillIcon biller={bill.biller} showSampleData={showSampleData} />
          </View>
          <AppText
            automationNodeName="Title"
            numberOfLines={wrapping.lines}
            style={[text, styles.title, wrapping.text]}
          >
            {bill.name || bill.biller}
          </AppText>
          <AppText automationNodeName="Amount" style={[text, styles.amount]}>
            {formatCurrency(bill.amount, true)}
          </AppText>
        </RowSurface>
      </ImpressionWrapper>
    );
  }),
);

/**
 * The fixed width of `date` lets all names start at the same place, and the date's capped font
 * scaling helps it to fit. `title` takes the space left over, which pushes the amount to the end
 * of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: UPCOMING_BILL_CELL_VERTICAL_PADDING,
  },
  date: { width: 40 },
  datePart: { ...Fonts.style.titleXs, color: colors['neutral-darker'] },
  title: { flex: 1, marginHorizontal: Metrics.SPACING_SMALL },
  text: { ...Fonts.style.body, color: colors['neutral-darkest'] },
  amount: { marginStart: 'auto' },
  muted: { color: colors['neutral-darker'] },
  faded: { opacity: Metrics.disabledOpacity },
});
