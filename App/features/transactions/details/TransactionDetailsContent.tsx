/*
 * Puts header, switch and facts into one scrolling page with its impressions. The amount is
 * formatted once and handed to both header and body, so they show the same text. The switch
 * arrives as a finished node, which leaves reading and changing the hidden state to the screen
 * that renders this. Presses on the merchant either go back or push the merchant's details.
 */
import { isTransactionPosted } from 'auth-tools/linkedAccounts';
import type { YodleeTransaction } from 'auth-tools/types';
import { type ReactNode, useContext } from 'react';
import { ScrollView } from 'react-native';
import { ListItemSeparator } from '@/components/cells/ListItemSeparator';
import { useOnce } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { RefreshControl } from '@/components/scrolling/RefreshControl';
import { RefreshControlContext } from '@/components/scrolling/RefreshControlContext';
import { PageImpression } from '@/navigation/PageImpression';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { ApplicationStyles } from '@/theme';
import { formatTransactionAmount } from '../list/formatTransactionAmount';
import { getImpressionAttributes } from '../list/getImpressionAttributes';
import { TransactionDetailsBody } from './TransactionDetailsBody';
import { TransactionDetailsHeader } from './TransactionDetailsHeader';
import type { TransactionDetailsOptions } from './TransactionDetailsProps';

interface Props extends TransactionDetailsOptions {
  transaction: YodleeTransaction;
  accountTitle: string;
  /**
   * Drawn between the two separators.
   */
  hideSwitch: ReactNode;
}

/** What the details show once their transaction is there, wherever it was read. */
export function TransactionDetailsContent({
  transaction,
  accountTitle,
  hideSwitch,
  entityName = 'transaction_details',
  isInactive,
  shouldPopTransactionDetailsOnMerchantPress,
  shouldShowTransferDetail,
}: Props) {
  const { push, goBack } = useNavigate();
  // The flag decides whether pulling down refreshes at all; the rest of the context goes to the
  // control as its props.
  const { enableRefreshControl, ...refresh } = useContext(RefreshControlContext);
  // Kept from the first render, because the transaction prop can change while the screen stays
  // open.
  const initialMerchant = useOnce(transaction.canonical_merchant_name);
  const displayAmount = formatTransactionAmount(transaction);

  // Opened from merchant A, a press on A goes back to the details below. If an edit has turned the
  // merchant into B, the names differ and B's details are pushed instead. Without the option, the
  // details are pushed in either case.
  const showMerchant = (merchantName: string) => {
    // After an edit, the merchant underneath may no longer be this one.
    if (shouldPopTransactionDetailsOnMerchantPress && merchantName === initialMerchant) return goBack();
    push(withProps(ScreenConfigs.Spending.MerchantDetails, { merchantName, originatingTransactionId: transaction.id }));
  };

  // A deletion on the edit screen calls goBack here, which closes these details too. An undefined
  // shouldShowTransferDetail is passed on as it is, so the body's own default decides.
  return (
    <PageImpression entityName={entityName}>
      <ImpressionWrapper
        eventType="spending_transaction_detail_impression"
        entityName="transaction_detail"
        payload={{ additional_attributes: getImpressionAttributes(transaction, 'full_screen') }}
      >
        <ScrollView
          style={ApplicationStyles.screen.mainContainer}
          showsVerticalScrollIndicator={false}
          refreshControl={enableRefreshControl ? <RefreshControl {...refresh} /> : undefined}
        >
          <TransactionDetailsHeader
            transaction={transaction}
            displayAmount={displayAmount}
            isInactive={isInactive}
            onPressMerchant={showMerchant}
          />
          <ListItemSeparator />
          {hideSwitch}
          <ListItemSeparator />
          <TransactionDetailsBody
            transaction={transaction}
            accountTitle={accountTitle}
            displayAmount={displayAmount}
            isPending={!isTransactionPosted(transaction)}
            shouldShowTransferDetail={shouldShowTransferDetail}
            onDeleteTransaction={goBack}
          />
        </ScrollView>
      </ImpressionWrapper>
    </PageImpression>
  );
}
