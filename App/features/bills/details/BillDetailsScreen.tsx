/*
 * Shows a saved bill with its facts and the payments to its merchant, and opens the form that
 * edits it. The bill comes from the store by its id and is fetched if it isn't there. Once it is
 * found, the inner part asks for the merchant's payments and draws them as a list with the facts
 * as header. While the bill is being removed, a short notice takes the place of all this.
 */
import { deleteBill, fetchMyBills } from 'auth-tools/actions/bills';
import { areTransactionsLoading, makeGetBillById } from 'auth-tools/selectors';
import type { Bill } from 'auth-tools/types';
import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Navigation, ScreenConfig } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { useDeletion } from '@/components/forms/useDeletion';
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
/**
 * Made once for the module, so that useMember gets the same selector on every render.
 */
const getBillById = makeGetBillById();

/** One saved bill, and the payments to its merchant. */
export function BillDetailsScreen({ billId }: { billId: string }) {
  const dispatch = useAppDispatch();
  const { present } = useNavigate();
  // The deletion is set up here but started from the edit form, which gets remove as its
  // deleteBill. This screen thus knows of it and can show the notice.
  const {
    thing: bill,
    remove,
    isRemoving,
  } = useDeletion(useMember(getBillById, { billId }), { send: () => dispatch(deleteBill({ billId })) });
  const isLoading = useIsRequestPending(fetchMyBills.NAME);

  // Cancelling, going back, removing and submitting all end the same way, by closing the form. The
  // default back press is cancelled because the form has its own handler for it.
  const edit = () => {
    const editScreen = withProps(ScreenConfigs.Spending.BillEdit, {
      billId,
      deleteBill: remove,
      onCancel: dismiss,
      onBackPress: dismiss,
      onRemove: dismiss,
      onSubmit: dismiss,
    });
    present({ ...editScreen, cancelDefaultBackPress: true });
  };

  // Passes an empty filter when the screen goes, so that one set in the meantime isn't left in
  // place for other lists.
  useUnmount(() => updateTransactionFilter(dispatch, {}));

  // Has to stay below the hooks, which must run on every render. The notice has no edit button, so
  // the form can't be opened again from here during the removal.
  if (bill && isRemoving) return <Removal bill={bill} />;
  // A bill that the store already has is shown without a fetch on mounting. Otherwise the fetch
  // starts by itself, and the content waits for the bill.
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

/**
 * Gets the id of the form's container, not of this screen. A failure is logged and goes no
 * further.
 */
const dismiss = (containerId: string) => {
  Navigation.dismiss(containerId).catch((error) => logger.error('the form was not closed', error));
};

/**
 * A component of its own because its hooks need the biller, and it is mounted only once there is a
 * bill.
 */
function Details({ billId, bill }: { billId: string; bill: Bill }) {
  const { transactions, canLoadMore, loadMore } = useMerchantTransactions(bill.biller);
  const isLoading = useMember(areTransactionsLoading);
  // Asked for before the first drawing, which would show a failure otherwise.
  useLayoutEffect(loadMore, [loadMore]);

  // Used in both branches below, so the facts look the same with or without payments.
  const details = (
    <>
      <Header bill={bill} />
      <BillDetailsRows billId={billId} bill={bill} />
    </>
  );
  // Undefined payments and an empty list are different cases. An empty list is an answer and shows
  // the facts alone. Retry is offered if there is a biller, no answer and nothing loading. With at
  // least one payment the list takes over the scrolling and the facts become its header, which
  // avoids a list inside a scroll view.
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

/**
 * Keeps the bill's icon and name in view, so that the member sees which bill is going. The status
 * role lets screen readers announce the text.
 */
const Removal = ({ bill }: { bill: Bill }) => (
  <>
    <Header bill={bill} />
    <AppText role="status" style={styles.removing}>
      {t('removingBill')}
    </AppText>
  </>
);

const Header = ({ bill }: { bill: Bill }) => (
  <View style={styles.header}>
    <BillIcon biller={bill.biller} isLargeSize />
    <AppText accessibilityRole="header" style={styles.name}>
      {bill.name}
    </AppText>
  </View>
);

/**
 * The border and spacing of overPayments set the facts apart from the payments, so they apply just
 * where a list follows.
 */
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
