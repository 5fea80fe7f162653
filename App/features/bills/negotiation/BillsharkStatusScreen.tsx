/*
 * Shows the outcome of a negotiation as two sections that open and close, one for the savings and
 * one for the fee, and offers to start on another bill. The bill arrives complete as a prop, and
 * getSections turns it into what the accordion draws. Billers are loaded on mount only for the
 * sake of the link at the bottom. Pressing it takes them from the store or fetches them again,
 * then starts BillsharkFSM in the container this screen is in.
 */
import { getBillers as fetchBillers } from 'auth-tools/actions/bills';
import { getBillers } from 'auth-tools/selectors';
import dayjs from 'dayjs';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useScreen } from 'shell/navigation';
import { Link } from '@/components/buttons/Link';
import { ListItem } from '@/components/cells/ListItem';
import { useSave } from '@/components/forms';
import { useMount } from '@/components/hooks';
import { QHImage } from '@/components/images/QHImage';
import { Accordion } from '@/components/layout/Accordion';
import { AppText } from '@/components/text/AppText';
import { SCROLLING_EVENT_THROTTLE } from '@/constants/durations';
import { formatCurrency } from '@/formatters';
import { envelope } from '@/Images/bills';
import { t } from '@/i18n';
import { userViewingBillsharkSavings } from '@/store/actions';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useIsRequestPending } from '@/store/useIsRequestPending';
import { useMember } from '@/store/useMember';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { BillsharkFSM } from '../flows/BillsharkFSM';
import { BillsharkTitleRow } from './BillsharkTitleRow';
import { nameProvider } from './nameProvider';

const { colors } = DesignTokens;
/** Of the first year's savings. */
const FEE_SHARE = 0.35;

/** Amounts are dollars. */
interface NegotiatedBill {
  biller_name?: string;
  total_savings: number;
  total_savings_after_fee: number;
  one_time_fee: number;
  savings_records: readonly { savings_start_date: string; savings_end_date: string; monthly_savings: number }[];
}

interface Props {
  bill: NegotiatedBill;
  handleScroll?: ScrollViewProps['onScroll'];
}

/** What a negotiation has saved, and what it cost. */
export function BillsharkStatusScreen({ bill, handleScroll }: Props) {
  const dispatch = useAppDispatch();
  const { containerId } = useScreen();
  // Not defaulted to an empty list, because the ?? in send must tell billers that never loaded
  // from those that did.
  const billers = useMember(getBillers);
  // Disables the link, so that a press can't start a second fetch while the one from mount is
  // under way.
  const areBillersLoading = useIsRequestPending(fetchBillers.NAME);

  // Neither call is awaited. If the billers fail to load here, the bill still shows and the link
  // fetches them again.
  useMount(() => {
    dispatch(fetchBillers());
    dispatch(userViewingBillsharkSavings());
  });

  // A list already in the store is used as it is, even an empty one; only null or undefined leads
  // to a fetch. The flow starts only when there is at least one biller to choose from.
  const [submitAnotherBill] = useSave({
    send: async () => billers ?? (await dispatch(fetchBillers())).billers,
    canLeave: true,
    onSaved: (available) => available?.length && BillsharkFSM.create({ containerId }).$fastForward(),
  });

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      onScroll={handleScroll}
      scrollEventThrottle={SCROLLING_EVENT_THROTTLE}
    >
      <BillsharkTitleRow title={t('billsharkConfirmationTitle', nameProvider(bill.biller_name))} />
      <Accordion sections={getSections(bill)} headerStyle={styles.sectionHeader} />
      <View style={styles.reminder}>
        <QHImage source={envelope} tintColor={colors['green-dark']} />
        <AppText style={styles.reminderText}>{t('billsharkEmailReminder')}</AppText>
      </View>
      <Link disabled={areBillersLoading} onPress={() => submitAnotherBill()} style={styles.another}>
        {t('billsharSubmitAnother')}
      </Link>
    </ScrollView>
  );
}

const formatMonth = (date: string) => dayjs(date).format('MMM YYYY');

/**
 * The bill carries no figure for the first year's savings, so it is worked back from the fee: 50 /
 * 0.35 shows as $142.86. That makes it independent of total_savings and of the monthly records.
 */
const getSections = ({ total_savings, one_time_fee, savings_records }: NegotiatedBill) => {
  // Shown as a deduction, so a fee of 50 becomes -50. Subtracting from 0 keeps a fee of 0 at plain
  // 0, where a unary minus would give negative zero, which a formatter may print with a sign.
  const fee = formatCurrency(0 - one_time_fee, true);
  // The start date doubles as the React key, so it has to differ between records. A record from
  // 2020-07-01 to 2020-12-31 reads "Jul 2020 - Dec 2020".
  const periods = savings_records.map(({ savings_start_date: start, savings_end_date: end, monthly_savings }) => (
    <ListItem
      key={start}
      title={`${formatMonth(start)} - ${formatMonth(end)}`}
      value={formatCurrency(monthly_savings, true)}
    />
  ));
  // With no records the savings section gets undefined in place of an empty array, so it has a
  // header and no content.
  return [
    {
      name: 'savings',
      header: <Total label={t('billsharkStatusGrossSavings')} amount={formatCurrency(total_savings, true)} />,
      content: periods.length > 0 ? periods : undefined,
    },
    {
      name: 'bills',
      header: <Total label={t('billsharkStatusOneTimeFee')} amount={fee} />,
      content: (
        <>
          <ListItem title={t('billsharkFirstYearSavings')} value={formatCurrency(one_time_fee / FEE_SHARE, true)} />
          <ListItem title={t('billsharkSavingsFee')} value={fee} />
        </>
      ),
    },
  ];
};

/**
 * Needs flex: 1 to fill the section header; without that width the label and the amount could not
 * move to opposite ends.
 */
const Total = ({ label, amount }: { label: string; amount: string }) => (
  <View style={styles.total}>
    <AppText style={styles.totalText}>{label}</AppText>
    <AppText style={styles.totalText}>{amount}</AppText>
  </View>
);

const styles = StyleSheet.create({
  sectionHeader: { borderTopWidth: 0 },
  total: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', marginEnd: Metrics.SPACING_XS },
  totalText: { ...Fonts.style.bodySmall, fontWeight: Fonts.weight.bold, color: colors['neutral-darkest'] },
  reminder: {
    alignItems: 'center',
    gap: Metrics.SPACING_XS,
    margin: Metrics.SPACING_MEDIUM,
    padding: Metrics.SPACING_MEDIUM,
    borderRadius: Metrics.standardBorderRadius,
    backgroundColor: colors['green-lightest'],
  },
  reminderText: { ...Fonts.style.bodySmall, textAlign: 'center', color: colors['neutral-darkest'] },
  another: { margin: Metrics.SPACING_MEDIUM },
});
