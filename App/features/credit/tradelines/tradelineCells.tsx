/*
 * Renders one credit account as a row in each of four factor lists, with a detail of its own in
 * each. Three of the exported cells hand their props to TradelineCell, which sets the common look
 * and lets those props replace it; the utilization cell draws its own layout instead. All four get
 * their press handler from useOpenTradeline, so the view is reported under the factor of the list
 * it came from. isPriority serves only to choose the background colour.
 */
import { StyleSheet, View } from 'react-native';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { HighlightTouchable } from '@/components/buttons/HighlightTouchable';
import type { CellProps } from '@/components/cells/Cell';
import { Cell } from '@/components/cells/Cell';
import { CREDIT_FACTORS } from '@/constants/credit';
import { formatCurrency } from '@/formatters';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import type { CreditFactorKey } from '@/store/facts/creditFacts';
import { Metrics } from '@/theme';
import { PAY_STATUS_COLORS } from '../calendar/payStatuses';
import { CREDIT_EVENTS } from '../shared/creditEvents';
import type { TradelineRecord } from '../shared/factorRecords';
import { CreditorIcon, getCreditorLogo } from './CreditorIcon';
import { CreditUtilizationPercentage } from './CreditUtilizationPercentage';
import {
  getFactorDetailCellBackgroundColor,
  getTradelineAccountTypeDisplayName,
  getTradelineAgeStringShort,
  getTradelineCellTextColor,
  getViewTradelineTrackingData,
} from './describeTradeline';

/** An account as each of the four factors lists it. A press opens its details. */

export interface TradelineCellProps {
  tradeline: TradelineRecord;
  isPriority?: boolean;
  index: number;
}

/**
 * Only the compositeKey goes to the details screen, while the analytics event takes its data from
 * the whole record and the factor. The factor has no effect on where the press leads.
 */
const useOpenTradeline = (creditFactor: CreditFactorKey, tradeline: TradelineRecord) => {
  const { push } = useNavigate();
  return () => {
    push(withProps(ScreenConfigs.CreditScore.TradelineDetails, { tradelineKey: tradeline.compositeKey }));
    trackLegacyAmplitudeEvent(
      CREDIT_EVENTS.FACTORS.VIEW_TRADELINE,
      getViewTradelineTrackingData(creditFactor, tradeline),
    );
  };
};

/**
 * Spreads the remaining props onto Cell last, so a prop given there wins over the defaults above
 * it. PaymentHistoryTradelineCell relies on this for its subtitle and leftComponent; moving the
 * spread up would bring back the account type and the creditor icon. A passed onPress would
 * likewise replace open.
 */
function TradelineCell({
  creditFactor,
  tradeline,
  isPriority,
  ...cell
}: TradelineCellProps & CellProps & { creditFactor: CreditFactorKey }) {
  const open = useOpenTradeline(creditFactor, tradeline);
  const color = getTradelineCellTextColor(tradeline);
  return (
    <Cell
      title={tradeline.tradelineDisplayName ?? undefined}
      titleColor={color}
      subtitle={getTradelineAccountTypeDisplayName(tradeline)}
      subtitleColor={color}
      leftComponent={<CreditorIcon tradeline={tradeline} />}
      backgroundColor={getFactorDetailCellBackgroundColor(isPriority)}
      useRightArrow
      onPress={open}
      {...cell}
    />
  );
}

export const AgeAndMixOfAccountsTradelineCell = (props: TradelineCellProps) => (
  <TradelineCell
    {...props}
    creditFactor={CREDIT_FACTORS.AGE_AND_MIX_OF_ACCOUNTS}
    detail={getTradelineAgeStringShort(props.tradeline.qhMonthsOpened)}
  />
);

export const BalancesTradelineCell = (props: TradelineCellProps) => (
  <TradelineCell
    {...props}
    creditFactor={CREDIT_FACTORS.BALANCES}
    detail={formatCurrency(props.tradeline.currentBalance)}
  />
);

/**
 * Widens the colour table so that any string can be looked up. A status with no entry gives
 * undefined, and the square is then drawn at its size but without a fill.
 */
const STATUS_COLORS: Partial<Record<string, string>> = PAY_STATUS_COLORS;

export const PaymentHistoryTradelineCell = (props: TradelineCellProps) => (
  <TradelineCell
    {...props}
    creditFactor={CREDIT_FACTORS.PAYMENT_HISTORY}
    subtitle={props.tradeline.payStatusDisplayName}
    leftComponent={
      <View style={[styles.square, { backgroundColor: STATUS_COLORS[props.tradeline.payStatus ?? ''] }]} />
    }
  />
);

/**
 * The automation wrapper is told by name which prop is the index, and the function inside does not
 * read it.
 */
export const CreditUtilizationTradelineCell = configureAutomationTaxonomyNode({ indexPropName: 'index' })(
  function CreditUtilizationTradelineCell({ tradeline, isPriority }: TradelineCellProps) {
    const open = useOpenTradeline(CREDIT_FACTORS.CREDIT_UTILIZATION, tradeline);
    return (
      <CreditUtilizationTradelineCellPresentational tradeline={tradeline} isPriority={isPriority} onPress={open} />
    );
  },
);

/** @public */
export const CreditUtilizationTradelineCellPresentational = ({
  tradeline,
  isPriority,
  onPress,
}: Omit<TradelineCellProps, 'index'> & { onPress?: () => void }) => (
  <HighlightTouchable backgroundColor={getFactorDetailCellBackgroundColor(isPriority)} onPress={onPress}>
    <CreditUtilizationPercentage
      titleText={tradeline.tradelineDisplayName ?? ''}
      iconSource={getCreditorLogo(tradeline.creditorLogo)}
      currentBalance={tradeline.currentBalance}
      creditLimit={tradeline.qhCreditLimitNormalized}
      utilization={tradeline.qhUtilizationPct}
      shouldShowRightArrow
    />
  </HighlightTouchable>
);

const styles = StyleSheet.create({
  square: { width: Metrics.icons.tiny, height: Metrics.icons.tiny, borderRadius: Metrics.smallBorderRadius },
});
