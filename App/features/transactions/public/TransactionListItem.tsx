/*
 * Draws one transaction as a cell inside an impression wrapper, and opens its details on a press.
 * Name, amount, icon and colours are derived from the transaction by helpers on each render. The
 * component is memoised with a shallow comparison, so a caller has to pass the same transaction
 * object and the same `onPress` to spare a row from being drawn again.
 */
import { getTransactionName, isTransactionIgnored, isTransactionPosted } from 'auth-tools/linkedAccounts';
import type { YodleeTransaction } from 'auth-tools/types';
import dayjs from 'dayjs';
import { memo } from 'react';
import { Cell } from '@/components/cells/Cell';
import { ImpressionWrapper } from '@/components/impressions';
import { ABBREV_FULL_DATE_FORMAT } from '@/constants/dates';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { DesignTokens } from '@/theme';
import { formatTransactionAmount } from '../list/formatTransactionAmount';
import { getColorForTransactionAmount } from '../list/getColorForTransactionAmount';
import { getImpressionAttributes } from '../list/getImpressionAttributes';
import { getTransactionIcon } from './findCategoryVisuals';

const { colors } = DesignTokens;

export interface TransactionListItemProps {
  transaction: YodleeTransaction;
  /** Hears the press; the row opens the details by itself. */
  onPress?: (transaction: YodleeTransaction) => void;
  showDate?: boolean;
  /** Drawn in grey. */
  isInactive?: boolean;
  /**
   * Handed on unchanged to the details screen; the row itself doesn't act on it.
   */
  shouldPopTransactionDetailsOnMerchantPress?: boolean;
  /** The transaction whose details lie under this screen: its row goes back to them. */
  originatingTransactionId?: string;
  /**
   * Section name, section index and row index go into the impression payload. The section index
   * also ends up in the automation name: 2 gives `TransactionCell[2]`.
   */
  sectionName?: string;
  sectionIndex?: number;
  index?: number;
}

/** One transaction in a list. */
export const TransactionListItem = memo(function TransactionListItem({
  transaction,
  onPress,
  showDate = false,
  isInactive = false,
  shouldPopTransactionDetailsOnMerchantPress = false,
  originatingTransactionId,
  sectionName,
  sectionIndex,
  index,
}: TransactionListItemProps) {
  const { push, goBack } = useNavigate();
  const { id: transactionId, category, date } = transaction;
  const isHidden = isTransactionIgnored(transaction);
  // Being hidden wins over the category, and a category without visuals of its own falls back to
  // those of `OTHER`.
  const { image, color } = getTransactionIcon(category, isHidden);
  const textColor = isInactive ? colors['neutral-light'] : undefined;

  const open = () => {
    // Runs before any navigation, and also when the row only goes back.
    onPress?.(transaction);
    // From the details of A to a list and then to A's row, this returns to the screen below
    // instead of stacking a second copy of it. Without an originating id, the row pushes the
    // details.
    if (transactionId === originatingTransactionId) return goBack();
    const { TransactionDetails } = ScreenConfigs.FinancialData;
    push(withProps(TransactionDetails, { transactionId, shouldPopTransactionDetailsOnMerchantPress }));
  };

  // A transaction that isn't posted gets a grey icon but keeps its text colours; an inactive one
  // is muted in both. The subtitle needs a date as well as `showDate`, since dayjs would read
  // `undefined` as now.
  return (
    <ImpressionWrapper
      eventType="spending_transaction_detail_impression"
      entityName="spending_transaction_detail"
      shouldFlexContainer={false}
      payload={{
        section_name: sectionName,
        section_position: sectionIndex,
        element_position: index,
        additional_attributes: getImpressionAttributes(transaction, 'tile'),
      }}
    >
      <Cell
        automationNodeName={sectionIndex === undefined ? 'TransactionCell' : `TransactionCell[${sectionIndex}]`}
        index={index}
        imageSource={image}
        imageTintColor={isInactive || !isTransactionPosted(transaction) ? colors['neutral-lighter'] : color}
        title={getTransactionName(transaction) ?? undefined}
        titleColor={textColor}
        subtitle={showDate && date ? dayjs(date).format(ABBREV_FULL_DATE_FORMAT) : undefined}
        subtitleColor={textColor}
        detail={formatTransactionAmount(transaction)}
        detailColor={getColorForTransactionAmount(transaction, isInactive)}
        hasDisabledStyle={isHidden}
        onPress={open}
      />
    </ImpressionWrapper>
  );
});
