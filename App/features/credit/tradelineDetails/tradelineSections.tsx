/*
 * Holds the sections that make up an account's details below the header. Each is a heading with
 * lines or cells under it, fed from the same tradeline, except for the dispute section, which is
 * the same for every account. Two tests steer what appears: whether the account is an installment
 * loan, read from its type, and whether it is revolving, read from its symbol. They look at
 * different fields, and an account may be neither.
 */
import { ProviderToContactInfoMapping } from 'auth-tools/constants/credit';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { AppText } from '@/components/text/AppText';
import { CallLink } from '@/features/marketplace/public/CallLink';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { ExternalLinks } from '@/sdk/links';
import type { CreditFactorTradeline } from '@/store/facts/creditFacts';
import { Metrics } from '@/theme';
import { PaymentHistoryCalendar } from '../calendar/PaymentHistoryCalendar';
import { CreditFactorDetailCell } from '../shared/CreditFactorDetailCell';
import { CreditFactorSectionHeader } from '../shared/CreditFactorSectionHeader';
import { creditStyles } from '../shared/creditStyles';
import { formatDay } from '../shared/formatDay';
import { CreditUtilizationPercentage } from '../tradelines/CreditUtilizationPercentage';
import { getTradelineAccountTypeDisplayName, getTradelineAgeStringLong } from '../tradelines/describeTradeline';

/** @public */
export const CREDIT_TRADELINE_ACCOUNT_TYPES = {
  LINE_OF_CREDIT: 'Credit Line',
  INSTALLMENT: 'Installment',
  REVOLVING: 'Revolving',
} as const;

interface Props {
  tradeline: CreditFactorTradeline;
}

/** Cards and lines of credit. */
const REVOLVING_SYMBOLS = ['R', 'C'];

const withCents = (amount?: number | null) => formatCurrency(amount, true);
/**
 * Compares the full type text, not the one-letter symbol, so the spelling has to match the
 * constant exactly.
 */
const isInstallment = ({ account_type }: CreditFactorTradeline) =>
  account_type === CREDIT_TRADELINE_ACCOUNT_TYPES.INSTALLMENT;

const Line = ({ name, children }: { name: string; children: string }) => (
  <AppText automationNodeName={name} style={creditStyles.body}>
    {children}
  </AppText>
);

/**
 * The payment status and the calendar appear for every account, the amounts only for an
 * installment loan. Past due and monthly payment are tested against null, so an amount of 0 still
 * gets its line and only a missing one is left out. The current balance has no such test, so a
 * loan always has that line.
 */
export function TradelinePaymentHistorySection({ tradeline }: Props) {
  const { amount_past_due: pastDue, monthly_payment: payment } = tradeline;
  return (
    <>
      <CreditFactorSectionHeader automationNodeName="PaymentHistoryHeader">
        {t('paymentHistoryTitle')}
      </CreditFactorSectionHeader>
      <View style={[creditStyles.inset, styles.lines]}>
        <Line name="PaymentStatus">
          {t('tradelinePaymentStatus', { payStatusDisplayName: tradeline.pay_status_display_name })}
        </Line>
        {isInstallment(tradeline) && (
          <>
            <Line name="CurrentBalance">
              {t('tradelineAmountDue', { amountDue: withCents(tradeline.current_balance) })}
            </Line>
            {pastDue != null && (
              <Line name="AmountPastDue">{t('tradelineAmountPastDue', { amountPastDue: withCents(pastDue) })}</Line>
            )}
            {payment != null && (
              <Line name="MinMonthlyPayment">
                {t('tradelineMinMonthlyPayment', { monthlyPayment: withCents(payment) })}
              </Line>
            )}
          </>
        )}
      </View>
      <PaymentHistoryCalendar history={tradeline.pay_history_break_down} />
    </>
  );
}

export function TradelineBalanceAndUtilizationSection({ tradeline }: Props) {
  const { current_balance: balance, qh_credit_limit_normalized: limit } = tradeline;
  // A missing symbol counts as not revolving. The answer picks the heading, adds the utilization
  // bar, and decides about the limit: a revolving account without one passes null to the cell,
  // while any other account has its limit formatted as it is.
  const isRevolving = REVOLVING_SYMBOLS.includes(tradeline.account_type_symbol ?? '');
  return (
    <>
      <CreditFactorSectionHeader automationNodeName="BalanceAndUtilizationHeader" hasSmallMarginBottom>
        {t(isRevolving ? 'creditUtilizationAndBalance' : 'balance')}
      </CreditFactorSectionHeader>
      {isRevolving && (
        <CreditUtilizationPercentage
          titleText={t('utilizationAsOfDate', { date: formatDay(tradeline.date_reported_at) })}
          currentBalance={balance}
          creditLimit={limit}
          utilization={tradeline.qh_utilization_pct}
        />
      )}
      <CreditFactorDetailCell title={t('balance')} detail={withCents(balance)} />
      <CreditFactorDetailCell
        title={t('creditLimit')}
        detail={isRevolving && limit == null ? null : withCents(limit)}
      />
    </>
  );
}

/**
 * The age row is left out when the months are missing and also when they are 0. The other rows are
 * handed to their cells even if the value is missing.
 */
export const TradelineAgeAndAccountTypeSection = ({ tradeline }: Props) => (
  <>
    <CreditFactorSectionHeader automationNodeName="AgeAndAccountTypeHeader" hasSmallMarginBottom>
      {t('ageAndAccountType')}
    </CreditFactorSectionHeader>
    {tradeline.qh_months_opened ? (
      <CreditFactorDetailCell title={t('age')} detail={getTradelineAgeStringLong(tradeline.qh_months_opened)} />
    ) : null}
    <CreditFactorDetailCell title={t('accountOpened')} detail={formatDay(tradeline.date_opened_at)} />
    <CreditFactorDetailCell title={t('accountCondition')} detail={tradeline.account_condition} />
    <CreditFactorDetailCell title={t('accountType')} detail={getTradelineAccountTypeDisplayName(tradeline)} />
  </>
);

export function TradelineMoreInfoSection({ tradeline }: Props) {
  // The term is split into years and months, so 66 months give 5 and 6. A term of 60 gives 5 and 0
  // and still uses the text with both numbers, unlike the age, which has a text of its own for
  // whole years. A missing term passes null instead of counting as 0.
  const term = tradeline.term_months;
  return (
    <>
      <CreditFactorSectionHeader automationNodeName="MoreInfoHeader" hasSmallMarginBottom>
        {t('moreInfo')}
      </CreditFactorSectionHeader>
      <CreditFactorDetailCell title={t('responsibility')} detail={tradeline.account_designator} />
      {isInstallment(tradeline) && (
        <CreditFactorDetailCell
          title={t('lengthOfLoan')}
          detail={
            term == null ? null : t('numberOfYearsAndMonths', { years: Math.floor(term / 12), months: term % 12 })
          }
        />
      )}
      <CreditFactorDetailCell title={t('remarks')} detail={tradeline.remark} />
    </>
  );
}

export function TradelineContactInfoSection({ tradeline }: Props) {
  // The creditor's name is lowercased before the lookup, so an entry in the mapping is found only
  // under a lower-case key. Without a name, an entry or a phone number the whole section goes,
  // heading included.
  const phone = ProviderToContactInfoMapping[tradeline.creditor_name?.toLowerCase() ?? '']?.phone;
  if (!phone) return null;
  return (
    <>
      <CreditFactorSectionHeader automationNodeName="ContactInfoHeader" hasSmallMarginBottom>
        {t('contactInfo')}
      </CreditFactorSectionHeader>
      <CallLink phone={phone} style={creditStyles.inset}>
        {phone}
      </CallLink>
    </>
  );
}

/**
 * Takes no tradeline, as the text and the page it opens do not depend on the account.
 */
export function TradelineDisputeErrorSection() {
  const { openPage } = useNavigate();
  return (
    <View style={creditStyles.band}>
      <View style={[creditStyles.inset, styles.lines]}>
        <AppText
          automationNodeName="DisputeErrorTitle"
          accessibilityRole="header"
          style={[creditStyles.title, creditStyles.centered]}
        >
          {t('creditTradelineDisputeErrorTitle')}
        </AppText>
        <AppText automationNodeName="DisputeErrorBody" style={[creditStyles.small, creditStyles.centered]}>
          {t('creditTradelineDisputeErrorBody')}
        </AppText>
      </View>
      <Button onPress={() => openPage(ExternalLinks.TRANSUNION_DISPUTE_URL)}>{t('disputeErrors')}</Button>
    </View>
  );
}

const styles = StyleSheet.create({ lines: { gap: Metrics.SPACING_XS } });
