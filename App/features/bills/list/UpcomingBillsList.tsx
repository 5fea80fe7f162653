/*
 * Lists the predicted bills in two month sections, and keeps track of the months whose paid bills
 * are unfolded. The bills, that state and the sample flag go into getPredictedBillsMonthsSections,
 * which returns the finished rows, so rendering merely picks a component for each row. A press in
 * a month's header comes back here, flips that month's entry and thereby causes the sections to be
 * built anew. Without any bills, an empty state takes the place of the list. Both views end in an
 * invitation to add bills, which reports its own location and origin.
 */
import type { Bill } from 'auth-tools/types';
import { type ComponentProps, memo, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Link } from '@/components/buttons/Link';
import { QHImage } from '@/components/images/QHImage';
import { RefreshableSectionList } from '@/components/scrolling/RefreshableSectionList';
import { AppText } from '@/components/text/AppText';
import { SectionLabel } from '@/components/text/SectionLabel';
import { TextWithInlineLink } from '@/components/text/TextWithInlineLink';
import { ADD_BILLS_FLOW_ORIGIN_TYPES, VIEW_BILL_CTA_LOCATIONS } from '@/constants/bills';
import { pascalCase } from '@/formatters';
import { crystalBall } from '@/Images/bills';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import type { AddBillsOrigin } from '../flows/BaseBillsFSM';
import { UpcomingBillCell } from '../public/UpcomingBillCell';
import { AddABillImpression } from './AddABillImpression';
import { getPredictedBillsMonthsSections, type MonthHeader, type MonthRow } from './getPredictedBillsMonthsSections';
import { UpcomingBillsForMonthHeader } from './UpcomingBillsForMonthHeader';

const { colors } = DesignTokens;

interface Props {
  /** One for each due date, soonest first. */
  predictedBills?: readonly Bill[] | null;
  /**
   * The origin names the invitation that was pressed, so one handler serves both of them.
   */
  onPressAddBills: (origin: AddBillsOrigin) => void;
  /**
   * Shows the bills without folding, and turns off the controls in the month headers.
   */
  showSampleData?: boolean;
}

/** What is due this month and the next. Paid bills are folded away. */
export const UpcomingBillsList = memo(function UpcomingBillsList({
  predictedBills,
  onPressAddBills,
  showSampleData = false,
}: Props) {
  // Keyed by monthsFromNow. A month without an entry is folded, so the empty object folds both.
  const [showPaidBillsForMonth, setShowPaidBills] = useState<Record<number, boolean>>({});
  // Stands before the early return for an empty list because hooks have to run in the same order
  // in every render; that is also why it replaces missing bills with an empty array.
  const sections = useMemo(
    () => getPredictedBillsMonthsSections(predictedBills ?? [], showPaidBillsForMonth, showSampleData),
    [predictedBills, showPaidBillsForMonth, showSampleData],
  );

  // The new value is worked out once, so that state and event agree. The copy keeps the other
  // month's entry, and being a new object it makes the memo above run again.
  const handlePressTogglePaidBillsLink = (monthsFromNow: number) => {
    const willShowPaidBills = !showPaidBillsForMonth[monthsFromNow];
    setShowPaidBills({ ...showPaidBillsForMonth, [monthsFromNow]: willShowPaidBills });
    const { TOGGLE_PAID_BILLS } = LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.BILLS;
    trackLegacyAmplitudeEvent(TOGGLE_PAID_BILLS, { willShowPaidBills, monthsFromNow });
  };

  if (!predictedBills?.length) return <NoUpcomingBills onPressAddBills={onPressAddBills} />;
  // A repeating bill appears once for each due date under the same id, so the id alone would give
  // duplicate keys; the date sets them apart. Labels have no id and take their text and position.
  // Headers and rows of a month are wrapped in nodes of the same name, such as 0MonthsFromNow, so
  // that automation finds them under their month.
  return (
    <RefreshableSectionList
      sections={sections}
      keyExtractor={({ type, data }, index) =>
        type === 'BILL' ? `${data.id}-${data.next_due_date}` : `${data}-${index}`
      }
      renderSectionHeader={({ section: { header } }) => (
        <MonthNode automationNodeName={`${header.monthsFromNow}MonthsFromNow`}>
          <UpcomingBillsForMonthHeader {...header} onPressTogglePaidBillsLink={handlePressTogglePaidBillsLink} />
        </MonthNode>
      )}
      renderItem={({ item, index, section: { header } }) => (
        <MonthNode automationNodeName={`${header.monthsFromNow}MonthsFromNow`}>
          <Row row={item} index={index} month={header} />
        </MonthNode>
      )}
      ListFooterComponent={
        <MissingSomething
          location="upcoming_bills"
          question={t('addMoreBillsCTAText')}
          automationNodeName="AddMoreBills"
          onPress={() => onPressAddBills(ADD_BILLS_FLOW_ORIGIN_TYPES.UPCOMING_BILLS_SCREEN)}
        >
          {t('addMoreBillsCTALink')}
        </MissingSomething>
      }
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
    />
  );
});

/**
 * Created once at module level; made inside the component, it would be a new type in each render
 * and remount its content.
 */
const MonthNode = configureAutomationTaxonomyNode()(View);

/**
 * The index counts all rows of the section, labels included. With the paid bills unfolded, the
 * label "paid" is 0 and the first paid bill is 1.
 */
function Row({ row, index, month }: { row: MonthRow; index: number; month: MonthHeader }) {
  // Checking the type also narrows row.data: a string in this branch, a bill after it.
  if (row.type === 'SECTION_LABEL') {
    return (
      <View style={ApplicationStyles.screen.borderTop}>
        <SectionLabel automationNodeName={`${pascalCase(row.data)}Section`} label={row.data} />
      </View>
    );
  }
  return (
    <UpcomingBillCell
      bill={row.data}
      index={index}
      location={VIEW_BILL_CTA_LOCATIONS.UPCOMING_BILLS_DETAILS}
      monthsFromNow={month.monthsFromNow}
      showSampleData={month.showSampleData}
    />
  );
}

/**
 * Shown when there is no predicted bill for either month. If just one month is empty, the list
 * stays and that month's header says so.
 */
const NoUpcomingBills = ({ onPressAddBills }: Pick<Props, 'onPressAddBills'>) => (
  <View style={styles.empty}>
    <QHImage automationNodeName="EmptyStateImage" source={crystalBall} />
    <AppText automationNodeName="NoUpcomingBills" style={styles.emptyText}>
      {t('noUpcomingBillsLong')}
    </AppText>
    <MissingSomething
      location="no_upcoming_bills_cta"
      question={t('addBillsMissingCTAText')}
      automationNodeName="AddMissingBills"
      onPress={() => onPressAddBills(ADD_BILLS_FLOW_ORIGIN_TYPES.NO_UPCOMING_BILLS_CTA)}
    >
      {t('addBillsMissingCTALink')}
    </MissingSomething>
  </View>
);

/**
 * Everything a Link accepts can be passed, including children and onPress; the two fields added
 * here are taken out before the rest goes to the link.
 */
interface MissingSomethingProps extends ComponentProps<typeof Link> {
  location: ComponentProps<typeof AddABillImpression>['location'];
  question: string;
}

/**
 * The style comes after the spread, so a style given by the caller has no effect. The link needs a
 * key because it is an element of an array.
 */
const MissingSomething = ({ location, question, ...link }: MissingSomethingProps) => (
  <AddABillImpression location={location}>
    <TextWithInlineLink
      stringAndLinkArray={[question, <Link key="link" {...link} style={Fonts.style.bodySmall} />]}
      textStyle={styles.question}
      customStyles={styles.missingSomething}
    />
  </AddABillImpression>
);

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Metrics.SPACING_XL },
  emptyText: {
    ...Fonts.style.titleSmall,
    marginTop: Metrics.SPACING_XL,
    textAlign: 'center',
    color: colors['neutral-darkest'],
  },
  missingSomething: { justifyContent: 'center', marginVertical: Metrics.SPACING_XL },
  question: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
});
