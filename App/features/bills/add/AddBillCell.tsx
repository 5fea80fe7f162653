/*
 * Draws one pressable row for a bill, or the call to start one from scratch when the bill is null.
 * The bill decides both the look and the origin that is tracked. A press goes to analytics first
 * and then to the parent, which gets the same bill or null and decides what happens next. The memo
 * spares a row from being drawn again while its props stay the same, so a parent gains from
 * passing a stable onPress.
 */
import type { Bill } from 'auth-tools/types';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { HighlightTouchable } from '@/components/buttons/HighlightTouchable';
import { useWrappingRow } from '@/components/hooks';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { SUGGESTED_BILL_ORIGIN_TYPES } from '@/constants/bills';
import type { CASH_FLOW_LOCATIONS } from '@/constants/cashFlow';
import type { ValueOf } from '@/constants/ValueOf';
import { formatCurrency } from '@/formatters';
import { addCircle } from '@/Images/bills';
import { check } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { getFrequencyName } from '../getFrequencyName';
import { BillIcon } from '../public/BillIcon';

const { colors } = DesignTokens;

export interface AddBillCellProps {
  /** None for the cell that starts a bill from scratch. */
  suggestedBill?: Bill | null;
  /**
   * Goes into the analytics event and has no effect on the drawing.
   */
  location: ValueOf<typeof CASH_FLOW_LOCATIONS>;
  /**
   * Called with null by the scratch cell, so a handler has to deal with both cases.
   */
  onPress: (bill: Bill | null) => void;
  disabled?: boolean;
  /**
   * Named in indexPropName for the automation wrapper; the cell's own code doesn't read it.
   */
  index?: number;
}

/**
 * The order of the checks matters: a bill that the member made counts as SCRATCH even if it has a
 * biller. Of the others, one with a biller is EXISTING_TRANSACTION, and one with a null or empty
 * biller is SCRATCH_DUMMY_BILL.
 */
const getOrigin = (bill: Bill | null) => {
  if (!bill || bill.isUserGenerated) return SUGGESTED_BILL_ORIGIN_TYPES.SCRATCH;
  return bill.biller
    ? SUGGESTED_BILL_ORIGIN_TYPES.EXISTING_TRANSACTION
    : SUGGESTED_BILL_ORIGIN_TYPES.SCRATCH_DUMMY_BILL;
};

/** A bill that can be added, or has been staged. */
export const AddBillCell = memo(
  configureAutomationTaxonomyNode({ indexPropName: 'index' })(function AddBillCell({
    suggestedBill: bill = null,
    location,
    onPress,
    disabled,
  }: AddBillCellProps) {
    // The title's line limit and the style of its column come from the same hook, so that the two
    // change together.
    const wrapping = useWrappingRow();
    const press = () => {
      const { VIEW_SUGGESTED_BILL } = LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.BILLS;
      trackLegacyAmplitudeEvent(VIEW_SUGGESTED_BILL, { from: getOrigin(bill), location });
      onPress(bill);
    };

    // The title falls back from name to biller to the call to action, and an empty string is
    // passed over too. The amount is compared with null instead of being tested for truth, so an
    // amount of 0 is still drawn.
    return (
      <HighlightTouchable disabled={disabled} onPress={press} style={[styles.cell, !bill && styles.scratchCell]}>
        <BillIcon biller={bill?.biller} />
        <View style={styles.body}>
          <View style={[styles.texts, wrapping.text]}>
            <AppText
              automationNodeName="Title"
              numberOfLines={wrapping.lines}
              style={[styles.text, !bill && styles.callToAction]}
            >
              {bill?.name || bill?.biller || t('addBillCellCta')}
            </AppText>
            {bill && (
              <AppText automationNodeName="Frequency" style={styles.frequency}>
                {getFrequencyName(bill)}
              </AppText>
            )}
          </View>
          {bill?.amount != null && (
            <AppText automationNodeName="Amount" style={[styles.text, styles.amount]}>
              {formatCurrency(bill.amount, true)}
            </AppText>
          )}
        </View>
        <QHImage
          automationNodeName="StatusIcon"
          source={bill?.isStaged ? check : addCircle}
          accessibilityLabel={bill?.isStaged ? t('billIsStaged') : undefined}
          tintColor={colors.blue}
        />
      </HighlightTouchable>
    );
  }),
);

/**
 * The scratch cell has 1 less padding and a border of 2. Where the standard border is 1, both
 * kinds of cell thus inset their content equally, so change the two values together.
 */
const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_SMALL,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginBottom: Metrics.SPACING_SMALL,
    padding: Metrics.SPACING_SMALL,
    borderWidth: Metrics.standardBorderWidth,
    borderColor: colors['neutral-lighter'],
    borderRadius: Metrics.standardBorderRadius,
  },
  scratchCell: { padding: Metrics.SPACING_SMALL - 1, borderWidth: 2, borderColor: colors.blue },
  /** On a narrow phone the amount goes under the texts, as it does where they are large. */
  body: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Metrics.SPACING_SMALL },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 110 },
  text: { ...Fonts.style.body, color: colors['neutral-darkest'] },
  amount: { marginStart: 'auto' },
  callToAction: { fontWeight: Fonts.weight.medium, color: colors.blue },
  frequency: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
});
