/*
 * Lays out the title row and then one label and value row per fact, in a fixed order. Values are
 * drawn from the transaction, except the account title, the amount and the pending state, which
 * the parent works out. The edit link depends on a feature flag and presents the edit screen with
 * the transaction's id, handing over the deletion callback so that the parent can react once the
 * edit is done.
 */
import { isManualTransaction } from 'auth-tools/linkedAccounts';
import type { YodleeTransaction } from 'auth-tools/types';
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { useAutomationLabel } from '@/components/automation';
import { Link } from '@/components/buttons/Link';
import { useWrappingRow } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { ABBREV_FULL_DATE_FORMAT } from '@/constants/dates';
import { FeatureFlagNames } from '@/constants/featureFlags';
import { TRANSACTION_RECATEGORIZATION_LOCATIONS } from '@/constants/transactions';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { findCategoryVisuals } from '../public/findCategoryVisuals';
import { AccountToolTip } from './AccountToolTip';

const { colors } = DesignTokens;
/**
 * Translated once, when the module loads. Other types have no entry, so their lookup gives
 * undefined and the row shows its label with no value.
 */
const TYPE_NAMES: Partial<Record<string, string>> = { DEBIT: t('spent'), CREDIT: t('received') };

interface Props {
  transaction: YodleeTransaction;
  accountTitle: string;
  /**
   * Already formatted text; it is shown as it comes.
   */
  displayAmount: string;
  isPending: boolean;
  /**
   * Left undefined, it counts as true, because the default below applies to undefined. Only an
   * explicit false suppresses the note.
   */
  shouldShowTransferDetail?: boolean;
  /** The member deleted it while editing. */
  onDeleteTransaction: () => void;
}

/** The facts of a transaction, and the link to change them. */
export function TransactionDetailsBody({
  transaction,
  accountTitle,
  displayAmount,
  isPending,
  shouldShowTransferDetail = true,
  onDeleteTransaction,
}: Props) {
  // The store's snake_case names are given shorter ones here; place is the merchant name.
  const { id, date, category, base_type: type, canonical_merchant_name: place } = transaction;
  const canEdit = useIsFeatureFlagEnabled(FeatureFlagNames.UserControlsEditTransactions);
  const { present } = useNavigate();

  // Only the id travels to the edit screen, which reads the record itself. The callback goes along
  // because that screen can delete the transaction, and these details would then have nothing to
  // show.
  const edit = () => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.TRANSACTIONS.TRANSACTION_DETAILS.EDIT_TRANSACTION);
    present(
      withProps(ScreenConfigs.FinancialData.EditTransactionDetails, {
        transactionId: id,
        fromLocation: TRANSACTION_RECATEGORIZATION_LOCATIONS.TRANSACTION_DETAILS,
        onDeleteTransaction,
      }),
    );
  };

  // The account row is left out for manual transactions. An empty date skips dayjs, which would
  // otherwise format a missing date as today or as invalid. A date without a time, such as
  // 2024-03-05, is parsed by dayjs as local midnight, so it stays the 5th in every time zone. The
  // transfer note needs both the category TRANSFERS and the option.
  return (
    <View style={styles.body}>
      <View {...useAutomationLabel('TransactionDetailsTitleCell')} style={styles.row}>
        <AppText automationNodeName="TransactionDetails" accessibilityRole="header" style={styles.title}>
          {t('transactionDetailsBodyTitle')}
        </AppText>
        {canEdit && (
          <ImpressionWrapper eventType="element_impression" entityName="edit_transaction_details">
            <Link automationNodeName="EditLink" onPress={edit}>
              {t('transactionDetailsBodyEdit')}
            </Link>
          </ImpressionWrapper>
        )}
      </View>
      {!isManualTransaction(transaction) && (
        <Fact name="AccountName" label={t('account')} value={accountTitle} toolTip={<AccountToolTip />} />
      )}
      <Fact
        name="DateCell"
        label={t(isPending ? 'datePending' : 'date')}
        value={date && dayjs(date).format(ABBREV_FULL_DATE_FORMAT)}
      />
      <Fact name="AmountCell" label={t('amount')} value={displayAmount} />
      <Fact labelName="PlaceTitle" name="PlaceName" label={t('place')} value={place} />
      <Fact name="TypeCell" label={t('type')} value={TYPE_NAMES[type ?? '']} />
      <Fact name="CategoryCell" label={t('category')} value={findCategoryVisuals(category)?.name} />
      {shouldShowTransferDetail && category === 'TRANSFERS' && (
        <AppText automationNodeName="TransferDetails" style={styles.note}>
          {t('transferTransactionDetails')}
        </AppText>
      )}
    </View>
  );
}

interface FactProps {
  /** Of its value in UI tests. */
  name: string;
  /** Of its label. */
  labelName?: string;
  label: string;
  /**
   * Null, undefined or empty leaves the row in place with its label alone, so callers need not
   * check first.
   */
  value?: string | null;
  /**
   * Sits between label and value.
   */
  toolTip?: ReactNode;
}

/**
 * One row of the details. The value takes the remaining width and is aligned to the right, while
 * the label keeps its natural width.
 */
const Fact = ({ name, labelName, label, value, toolTip }: FactProps) => {
  // The hook supplies a style for the row and another for the value. Both come last in their style
  // arrays, so they override the fixed styles where they overlap.
  const wrapping = useWrappingRow();
  return (
    <View style={[styles.row, wrapping.row]}>
      <AppText automationNodeName={labelName} style={styles.label}>
        {label}
      </AppText>
      {toolTip}
      <AppText automationNodeName={name} style={[styles.value, wrapping.text]}>
        {value}
      </AppText>
    </View>
  );
};

/**
 * The title row and the fact rows share the row style, so a change to its padding or gap moves
 * both.
 */
const styles = StyleSheet.create({
  body: { paddingHorizontal: Metrics.SPACING_MEDIUM, paddingVertical: Metrics.SPACING_XS },
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XXS, paddingVertical: Metrics.SPACING_SMALL },
  title: { ...Fonts.style.titleSmall, flex: 1, color: colors['neutral-darkest'] },
  label: { ...Fonts.style.body, color: colors['neutral-darker'] },
  value: {
    ...Fonts.style.body,
    flex: 1,
    marginStart: Metrics.SPACING_MEDIUM,
    textAlign: 'right',
    color: colors['neutral-darkest'],
  },
  note: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
});
