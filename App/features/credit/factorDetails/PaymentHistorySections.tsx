/*
 * Shows the accounts of the payment history factor by group. The first priority section goes into
 * a highlighted frame on top, and the other groups become folds of an accordion, each titled with
 * its number of accounts. Both ways end in a TradelinesList with the same cell.
 */
import { StyleSheet } from 'react-native';
import { ListItemSeparator } from '@/components/cells/ListItemSeparator';
import { Accordion } from '@/components/layout/Accordion';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { creditStyles } from '../shared/creditStyles';
import type { CreditFactorRecord, TradelineSection } from '../shared/factorRecords';
import { TradelinesList } from '../tradelines/TradelinesList';
import { PaymentHistoryTradelineCell } from '../tradelines/tradelineCells';
import { CreditFactorPrioritySection } from './CreditFactorPrioritySection';

/** The groups of accounts in the payment history factor. @public */
export const CREDIT_TRADELINE_SECTION_KEYS = {
  ALWAYS_ON_TIME: 'always_on_time',
  DELINQUENT: 'delinquent',
  DEROGATORY: 'derogatory',
  PREVIOUSLY_LATE: 'previously_late',
  PRIORITY: 'priority',
} as const;

const { DELINQUENT, DEROGATORY } = CREDIT_TRADELINE_SECTION_KEYS;

/** Accounts by how they were paid. The groups that need attention start open. */
export function PaymentHistorySections({ tradelineSections }: Pick<CreditFactorRecord, 'tradelineSections'>) {
  const prioritySection = tradelineSections?.find(({ isPriority }) => isPriority);
  // The empty fallback lets both maps below run when the factor has no sections.
  const groups = tradelineSections?.filter(({ isPriority }) => !isPriority) ?? [];
  // The open flags and the folds are matched by position, so both must be mapped from the same
  // groups in the same order. Groups 'delinquent' and 'always_on_time' give [true, false]. A
  // missing or empty title falls back to the general one, so three accounts without a title read
  // as that text followed by (3).
  return (
    <>
      {prioritySection && (
        <CreditFactorPrioritySection prioritySection={prioritySection}>
          <TradelinesList items={prioritySection.tradelines} Row={PaymentHistoryTradelineCell} isPriority />
        </CreditFactorPrioritySection>
      )}
      <Accordion
        allowMultipleSectionsOpen
        shouldUseSmallCapsForTitle={false}
        headerTextStyle={creditStyles.subtitle}
        contentStyle={styles.content}
        initialActiveSections={groups.map(({ key }) => key === DELINQUENT || key === DEROGATORY)}
        sections={groups.map((section) => ({
          title: `${section.title || t('yourAccountsTitle')} (${section.tradelines.length})`,
          content: <PaymentHistoryAccordionSection section={section} />,
        }))}
      />
      <ListItemSeparator />
    </>
  );
}

/**
 * An empty subtitle is skipped along with its inset.
 */
const PaymentHistoryAccordionSection = ({ section: { subtitle, tradelines } }: { section: TradelineSection }) => (
  <>
    {subtitle ? <AppText style={[creditStyles.note, creditStyles.inset]}>{subtitle}</AppText> : null}
    <TradelinesList items={tradelines} Row={PaymentHistoryTradelineCell} />
  </>
);

/**
 * With no side padding on the fold, the rows set their own, and the subtitle takes
 * creditStyles.inset.
 */
const styles = StyleSheet.create({ content: { paddingHorizontal: 0 } });
