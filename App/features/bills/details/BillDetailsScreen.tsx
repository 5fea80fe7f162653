import { deleteBill, fetchMyBills } from 'auth-tools/actions/bills';
import { areTransactionsLoading, makeGetBillById } from 'auth-tools/selectors';
import type { Bill } from 'auth-tools/types';
import { useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Navigation, ScreenConfig, useScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { useUnmount } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { LoadableScreen } from '@/components/LoadableScreen';
import { RetryLine } from '@/components/states/RetryLine';
import { AppText } from '@/components/text/AppText';
import { TRANSACTIONS_LIST_LOCATIONS } from '@/constants/transactions';
import { MerchantTransactionsList } from '@/features/transactions/public/MerchantTransactionsList';
import { updateTransactionFilter } from '@/features/transactions/public/updateTransactionFilter';
import { useMerchantTransactions } from '@/features/transactions/public/useMerchantTransactions';
import { t } from '@/i18n';
import { Buttons } from '@/navigation/buttons';
import { PageImpression } from '@/navigation/PageImpression';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { getBillAttributes } from '../getBillAttributes';
import { BillIcon } from '../public/BillIcon';
import { BillDetailsRows } from './BillDetailsRows';

const { colors } = DesignTokens;
const logger = createNamedLogger('BillDetailsScreen');
const getBillById = makeGetBillById();

/** One saved bill, and the payments to its merchant. */
export function BillDetailsScreen({ billId }: { billId: string }) {
  const dispatch = useAppDispatch();
  const { present } = useNavigate();
  const bill = useMember(getBillById, { billId });
  const isLoading = useIsRequestPending(fetchMyBills.NAME);
  // The store drops the bill before the screen has gone.
  const [removedBill, setRemovedBill] = useState<Bill>();

  const confirmBillDeletion = async () => {
    setRemovedBill(bill);
    try {
      await dispatch(deleteBill({ billId }));
    } catch (error) {
      setRemovedBill(undefined);
      throw error;
    }
  };

  const edit = () => {
    const editScreen = withProps(ScreenConfigs.Spending.BillEdit, {
      billId,
      deleteBill: confirmBillDeletion,
      onCancel: dismiss,
      onBackPress: dismiss,
      onRemove: dismiss,
      onSubmit: dismiss,
    });
    present({ ...editScreen, cancelDefaultBackPress: true });
  };

  useUnmount(() => updateTransactionFilter(dispatch, {}));

  if (removedBill) return <Removal bill={removedBill} isDone={!bill} />;
  return (
    <LoadableScreen
      isLoading={isLoading}
      shouldRenderContent={!!bill}
      refreshOnMount={!bill}
      handleRefresh={() => dispatch(fetchMyBills())}
    >
      <ScreenConfig topBar={{ rightButton: { ...Buttons.editButton, onPress: edit } }} />
      <PageImpression entityName="bill_details_screen">
        {bill && <Details billId={billId} bill={bill} />}
      </PageImpression>
    </LoadableScreen>
  );
}

const dismiss = (containerId: string) => {
  Navigation.dismiss(containerId).catch((error) => logger.error('the form was not closed', error));
};

function Details({ billId, bill }: { billId: string; bill: Bill }) {
  const { transactions, canLoadMore, loadMore } = useMerchantTransactions(bill.biller);
  const isLoading = useMember(areTransactionsLoading);
  // Asked for before the first drawing, which would show a failure otherwise.
  useLayoutEffect(loadMore, [loadMore]);

  const details = (
    <>
      <Header bill={bill} />
      <BillDetailsRows billId={billId} bill={bill} />
    </>
  );
  return (
    <ImpressionWrapper
      eventType="bill_detail_impression"
      entityName="bill_details"
      payload={{ additional_attributes: getBillAttributes(bill, bill.base_due_date, 'full_page') }}
    >
      {transactions?.length ? (
        <MerchantTransactionsList
          transactions={transactions}
          title={t('payments')}
          pendingTitle={t('pendingPayments')}
          postedTitle={t('postedPayments')}
          location={TRANSACTIONS_LIST_LOCATIONS.BILL_DETAILS}
          isLoading={false}
          canLoadMore={canLoadMore}
          onLoadMore={loadMore}
          ListHeaderComponent={<View style={styles.overPayments}>{details}</View>}
        />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false}>
          {details}
          {bill.biller && !transactions && !isLoading && <RetryLine onRetry={loadMore} />}
        </ScrollView>
      )}
    </ImpressionWrapper>
  );
}

/** Stands for the bill while it is removed, and then leaves, unless the member has already. */
function Removal({ bill, isDone }: { bill: Bill; isDone: boolean }) {
  const { containerId, isTopmostScreen } = useScreen();
  useEffect(() => {
    if (isDone && isTopmostScreen) Navigation.pop(containerId).catch((error) => logger.error('could not leave', error));
  }, [isDone, isTopmostScreen, containerId]);

  if (isDone) return null;
  return (
    <>
      <Header bill={bill} />
      <AppText role="status" style={styles.removing}>
        {t('removingBill')}
      </AppText>
    </>
  );
}

const Header = ({ bill }: { bill: Bill }) => (
  <View style={styles.header}>
    <BillIcon biller={bill.biller} isLargeSize />
    <AppText accessibilityRole="header" style={styles.name}>
      {bill.name}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: Metrics.SPACING_SMALL, padding: Metrics.SPACING_MEDIUM },
  name: { ...Fonts.style.title, textAlign: 'center', color: colors['neutral-darkest'] },
  overPayments: {
    ...ApplicationStyles.screen.borderBottom,
    marginBottom: Metrics.SPACING_XS,
    paddingBottom: Metrics.SPACING_XS,
  },
  removing: { ...Fonts.style.body, margin: Metrics.SPACING_XL, textAlign: 'center', color: colors['neutral-darker'] },
});
