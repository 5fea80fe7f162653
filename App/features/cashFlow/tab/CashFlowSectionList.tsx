/*
 * Lays out the tab as one scrolling list, with the summary as its header and seven sections of one
 * element each below it. The elements are built once, when the module loads, and get nothing but
 * positions, so they find their data by themselves. Module wraps four of them with a divider and
 * an impression event. The caller learns the header's size through handleHeaderLayout and follows
 * the scrolling through onScroll.
 */
import type { ReactElement } from 'react';
import { type ScrollViewProps, StyleSheet, View, type ViewProps } from 'react-native';
import { useSelector } from 'react-redux';
import { ImpressionWrapper } from '@/components/impressions';
import { RefreshableSectionList } from '@/components/scrolling/RefreshableSectionList';
import { AppText } from '@/components/text/AppText';
import { SHORT_SCROLLING_EVENT_THROTTLE } from '@/constants/durations';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { CashFlowSummary } from '../summary/CashFlowSummary';
import { CashFlowUserInsights } from '../tiles/CashFlowUserInsights';
import { SpendingByTopCategoriesTileContainer } from '../tiles/categories/SpendingByTopCategoriesTile';
import { SpendingByMonthsTileContainer } from '../tiles/months/SpendingByMonthsTileContainer';
import { RecentTransactionsTile } from '../tiles/RecentTransactionsTile';
import { TopMerchantsTile } from '../tiles/TopMerchantsTile';
import { UpcomingBillsTile } from '../tiles/UpcomingBillsTile';
import { getHasBills } from './monthSelectors';

const { colors } = DesignTokens;

/** Positions are for analytics; the summary is 0. */
const SECTIONS = Object.entries({
  CASH_FLOW_INSIGHTS: <CashFlowUserInsights sectionIndex={1} />,
  SPENDING_SECTION_TITLE: <SpendingTitle />,
  SPENDING_BY_MONTHS: <SpendingByMonthsTileContainer />,
  SPENDING_BY_TOP_CATEGORIES: (
    <Module name="top_categories" position={3}>
      <SpendingByTopCategoriesTileContainer sectionPosition={3} />
    </Module>
  ),
  SPENDING_BY_TOP_MERCHANTS: (
    <Module name="top_merchants" position={4}>
      <TopMerchantsTile sectionPosition={4} />
    </Module>
  ),
  RECENT_TRANSACTIONS: (
    <Module name="recent_transactions" position={5}>
      <RecentTransactionsTile />
    </Module>
  ),
  UPCOMING_BILLS: <BillsModule position={6} />,
}).map(([key, content]) => ({ key, data: [{ key, content }] }));

/**
 * What is picked here goes straight to the list, while the two props of its own go to the header
 * around the summary.
 */
interface Props extends Pick<ScrollViewProps, 'onScroll' | 'style'> {
  /**
   * The event measures the header with its padding, which is the height that the screen compares
   * the scroll offset with.
   */
  handleHeaderLayout: ViewProps['onLayout'];
  summaryBackgroundColor: string;
}

/** The summary and all tiles. Each tile decides for itself what it shows without data. */
export const CashFlowSectionList = ({ handleHeaderLayout, summaryBackgroundColor, ...listProps }: Props) => (
  <RefreshableSectionList
    {...listProps}
    sections={SECTIONS}
    renderItem={({ item }) => item.content}
    // The list counts a header and a footer for each section.
    initialNumToRender={3 * SECTIONS.length}
    ListHeaderComponent={
      <View onLayout={handleHeaderLayout} style={[styles.summary, { backgroundColor: summaryBackgroundColor }]}>
        <CashFlowSummary />
      </View>
    }
    contentContainerStyle={styles.content}
    stickySectionHeadersEnabled={false}
    showsHorizontalScrollIndicator={false}
    showsVerticalScrollIndicator={false}
    scrollEventThrottle={SHORT_SCROLLING_EVENT_THROTTLE}
  />
);

/**
 * The title stands outside Module and takes no number in analytics: the insights are 1, and the
 * categories three sections further on are 3.
 */
function SpendingTitle() {
  return (
    <AppText automationNodeName="SpendingTitleText" accessibilityRole="header" style={styles.title}>
      {t('cashFlowSpendingDetailsTitle')}
    </AppText>
  );
}

interface ModuleProps {
  /**
   * Becomes part of the entity name, so top_merchants is reported as
   * cash_flow_top_merchants_module. It also goes into the payload as it is.
   */
  name: string;
  /**
   * This is only reported. The order on the screen is that of SECTIONS, so moving a section there
   * means changing the numbers by hand.
   */
  position: number;
  /**
   * Counts as true when left out; the bills are the one module that passes it.
   */
  hasData?: boolean;
  children: ReactElement;
}

function Module({ name, position, hasData = true, children }: ModuleProps) {
  return (
    <ImpressionWrapper
      eventType="cash_flow_module_impression"
      entityName={`cash_flow_${name}_module`}
      shouldFlexContainer={false}
      payload={{
        section_name: name,
        section_position: position,
        additional_attributes: { module_type: name, page_state: hasData ? 'data_filled' : 'no_data' },
      }}
    >
      <View style={styles.divider} />
      {children}
    </ImpressionWrapper>
  );
}

/**
 * SECTIONS is made outside of any component, where a hook can't run. This component gives the hook
 * a place, so that the reported state follows the store although the element in SECTIONS stays the
 * same.
 */
function BillsModule({ position }: Pick<ModuleProps, 'position'>) {
  // Bills that haven't been read and an empty list both report no_data, because getHasBills
  // answers false to either.
  return (
    <Module name="upcoming_bills" position={position} hasData={useSelector(getHasBills)}>
      <UpcomingBillsTile sectionPosition={position} />
    </Module>
  );
}

/**
 * With flexGrow the white content fills the list even if the tiles are shorter than the screen;
 * otherwise the list's own background would show below them.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, backgroundColor: colors.white },
  summary: { padding: Metrics.SPACING_MEDIUM },
  title: {
    ...Fonts.style.title,
    marginTop: Metrics.SPACING_MEDIUM,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    color: colors['neutral-darkest'],
  },
  divider: {
    height: Metrics.hairlineBorderWidth,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    backgroundColor: colors['neutral-lighter'],
  },
});
