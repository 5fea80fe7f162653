/*
 * Lays out the credit tab as a list of sections, filled either with the member's own data or with
 * a sample that leads to the activation. CreditScoreProfile owns the refresh and the expanded
 * state of the insights, and decides whether the content stands inside a LoadableScreen or above a
 * call to action. Content picks the insights, builds the sections and hands them to ProfileList.
 * The overview reports back whether it is in view, and that sets the colour of the top bar and the
 * status bar.
 */
import { getCreditScore, getCreditScoreHistory } from 'auth-tools/selectors';
import { useContext, useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { ScreenConfig } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { VisibilityContext } from '@/components/contexts';
import { ImpressionWrapper } from '@/components/impressions';
import { LoadableScreen } from '@/components/LoadableScreen';
import { EmptyStateCTA } from '@/components/states/EmptyStateCTA';
import { CREDIT_SCORE_CARD_TYPES, CREDIT_SCORE_SECTION_KEYS } from '@/constants/credit';
import { ConfigurationSelect } from '@/features/insights/public/insightConfiguration';
import { selectRelevantInsights } from '@/features/insights/public/selectRelevantInsights';
import { UserInsightsCollapsibleSection } from '@/features/insights/public/UserInsightsCollapsibleSection';
import { useInsightConfig } from '@/features/insights/public/useInsightConfig';
import { FilteredCreditCardOffersCarousel } from '@/features/marketplace/public/FilteredCreditCardOffersCarousel';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { useMember } from '@/store/useMember';
import { DesignTokens, Metrics } from '@/theme';
import { CreditFactorsEmptyStateSection } from '../factors/CreditFactorsEmptyStateSection';
import { CreditFactorsV2Section } from '../factors/CreditFactorsV2Section';
import { CreditScoreSectionHeader } from '../factors/CreditScoreSectionHeader';
import { CreditScoreOverviewSection } from '../overview/CreditScoreOverviewSection';
import { getSummaryColor } from '../overview/getSummaryColor';
import type { SegmentRequest } from '../overview/useSegment';
import { MissingCreditData } from './MissingCreditData';
import { ProfileLink } from './ProfileLink';
import { ProfileList, type ProfileSection } from './ProfileList';
import { BuildYourScoreSection, WhatChangedSection } from './scoreInsightSections';
import type { useCreditScoreData } from './useCreditScoreData';

const { colors } = DesignTokens;
const logger = createNamedLogger('CreditScoreProfile');
const KEYS = CREDIT_SCORE_SECTION_KEYS;

interface Props
  extends SegmentRequest,
    Pick<ReturnType<typeof useCreditScoreData>, 'insights' | 'hasFactors' | 'isComplete'> {
  /** The member has no score, and sees a sample. */
  isEmptyState: boolean;
  isLoading: boolean;
  /** Nothing shows before a refresh has succeeded. */
  isDataStale: boolean;
  initialFocusedTarget?: string;
  refreshCreditProfileScreen: () => Promise<void>;
  startTu?: () => void;
  startTuSkipValueProps?: () => void;
}

/** The credit tab of a member who isn't blocked. */
export function CreditScoreProfile({
  isLoading,
  isDataStale,
  refreshCreditProfileScreen,
  startTuSkipValueProps,
  ...props
}: Props) {
  const creditScore = useMember(getCreditScore);
  const history = useMember(getCreditScoreHistory);
  const [isUserRefreshing, setUserRefreshing] = useState(false);
  // Kept here and not in Content, because a refresh has to collapse the insights again.
  const [shouldShowAllInsights, setShowAllInsights] = useState(false);

  const refresh = async () => {
    setUserRefreshing(true);
    // The error is caught here, so the lines below run after a failed refresh too. Otherwise the
    // loading state would stay on for good.
    await refreshCreditProfileScreen().catch((error) => logger.error('Failed to refresh credit profile screen', error));
    setUserRefreshing(false);
    setShowAllInsights(false);
  };
  const content = (
    <Content {...props} shouldShowAllInsights={shouldShowAllInsights} setShowAllInsights={setShowAllInsights} />
  );

  // The sample stands outside the LoadableScreen, so neither the loading flags nor stale data can
  // hold it back.
  if (props.isEmptyState) {
    return (
      <PageImpression>
        {content}
        <ImpressionWrapper
          eventType="element_impression"
          entityName="empty_state_cta"
          payload={{ section_position: 3, section_name: 'empty_state_cta' }}
        >
          <EmptyStateCTA
            automationNodeName="CreditScoreEmptyStateTile"
            headerText={t('creditScoreEmptyStateCTAHeader')}
            buttonText={t('creditScoreTabEmptyStateCTA')}
            onPress={() => startTuSkipValueProps?.()}
          />
        </ImpressionWrapper>
      </PageImpression>
    );
  }
  // Score, history and insights must all be there, and fresh, before the content may show.
  // Insights that arrived without some of their lists are enough, since Content marks the gaps
  // itself.
  return (
    <LoadableScreen
      isLoading={isLoading || isUserRefreshing}
      shouldRenderContent={!!creditScore && !isDataStale && !!history && !!props.insights}
      handleRefresh={refresh}
      enableRefreshControl
    >
      <PageImpression>{content}</PageImpression>
    </LoadableScreen>
  );
}

/**
 * Leaves out what CreditScoreProfile uses up itself. What Content doesn't name in its parameters
 * is the segment request, which goes on to the overview whole.
 */
interface ContentProps
  extends Omit<Props, 'isLoading' | 'isDataStale' | 'refreshCreditProfileScreen' | 'startTuSkipValueProps'> {
  shouldShowAllInsights: boolean;
  setShowAllInsights: (shouldShow: boolean) => void;
}

function Content({
  insights: known,
  hasFactors,
  isComplete,
  isEmptyState,
  initialFocusedTarget,
  startTu,
  shouldShowAllInsights,
  setShowAllInsights,
  ...segmentRequest
}: ContentProps) {
  const list = useRef<FlatList<ProfileSection>>(null);
  const isScreenVisible = useContext(VisibilityContext);
  // The last report from the overview, kept even while the screen is hidden. It is a ref because
  // it must not redraw anything by itself. The state below follows it only while the screen is
  // visible.
  const isOverviewInView = useRef(true);
  const [hasOverviewBar, setHasOverviewBar] = useState(true);
  // Behind another screen nothing counts as in view, and the bar keeps its colour until the member is back.
  useEffect(() => {
    if (isScreenVisible) setHasOverviewBar(isOverviewInView.current);
  }, [isScreenVisible]);
  const { collapsing, relevanceConfig } = useInsightConfig(ConfigurationSelect.CREDIT_SCORE);
  const boosterConfig = useInsightConfig(ConfigurationSelect.CREDIT_BOOSTER).relevanceConfig;

  // The sample never shows insights, even if some were loaded. With no data, nothing counts as
  // missing either.
  const data = isEmptyState ? undefined : known;
  const changes = selectRelevantInsights(data?.changes, boosterConfig);
  const boosters = selectRelevantInsights(data?.boosters, boosterConfig);
  // The latest insights are a fallback for when there are neither changes nor boosters. One change
  // and no boosters make 1, so the latest stay out, and their absence isn't reported as missing
  // data.
  const areLatestShown = changes.length + boosters.length === 0;
  const insights = areLatestShown ? selectRelevantInsights(data?.latest, relevanceConfig) : [];
  // A list that came may be empty. One that never came has failed.
  const areSomeMissing = !!data && !(data.changes && data.boosters && (data.latest || !areLatestShown));

  const toggleInsights = (index: number) => {
    // The flag still holds its old value here, so true means that the section is about to
    // collapse. Scrolling to its top first keeps the member from being left far below it when it
    // shrinks.
    if (shouldShowAllInsights) list.current?.scrollToIndex({ index, animated: true });
    setShowAllInsights(!shouldShowAllInsights);
  };

  // Sections that don't apply are false and get filtered out before the list sees them, so the
  // index given to render counts only what is shown. Without changes and boosters, the insights
  // get index 1, right after the overview. The offers keep their place in the sample but draw
  // nothing there.
  const sections: (ProfileSection | false)[] = [
    {
      key: KEYS.OVERVIEW_SECTION,
      legacyCardType: CREDIT_SCORE_CARD_TYPES.GAUGE,
      render: () => (
        <CreditScoreOverviewSection
          {...(!isEmptyState && segmentRequest)}
          isEmptyState={isEmptyState}
          onVisibilityChanged={(isVisible) => {
            // The ref is updated in any case, but the bar only while the screen is visible. The
            // effect above catches up when the member returns.
            isOverviewInView.current = isVisible;
            if (isScreenVisible) setHasOverviewBar(isVisible);
          }}
        />
      ),
    },
    changes.length > 0 && {
      key: KEYS.WHY_DID_MY_SCORE_CHANGE_SECTION,
      render: () => <WhatChangedSection insights={changes} />,
    },
    boosters.length > 0 && {
      key: KEYS.CREDIT_BOOSTER_SECTION,
      render: () => <BuildYourScoreSection insights={boosters} />,
    },
    insights.length > 0 && {
      key: KEYS.INSIGHTS_SECTION,
      render: (index) => (
        <>
          <CreditScoreSectionHeader text={t('sectionTitleInsights')} />
          <UserInsightsCollapsibleSection
            userInsights={insights}
            moduleName="CREDIT_SCORE"
            sectionIndex={index}
            {...collapsing}
            shouldShowAllInsights={shouldShowAllInsights}
            onPress={() => toggleInsights(index)}
          />
        </>
      ),
    },
    areSomeMissing && { key: 'missing_insights', render: () => <MissingCreditData /> },
    { key: KEYS.CREDIT_CARD_OFFERS_SECTION, render: (index) => !isEmptyState && <Offers position={index} /> },
    {
      key: KEYS.CREDIT_FACTORS_SECTION,
      legacyCardType: CREDIT_SCORE_CARD_TYPES.FACTORS,
      // Missing factors don't remove the section. The notice with its retry stands below it
      // instead.
      render: () =>
        isEmptyState ? (
          <CreditFactorsEmptyStateSection onPressEmptyState={startTu} />
        ) : (
          <>
            <CreditFactorsV2Section />
            {!hasFactors && <MissingCreditData />}
          </>
        ),
    },
    {
      key: KEYS.CREDIT_SIMULATOR_SECTION,
      legacyCardType: CREDIT_SCORE_CARD_TYPES.SIMULATIONS,
      render: () => <ProfileLink to="simulator" isEmptyState={isEmptyState} startTu={startTu} />,
    },
    {
      key: KEYS.CREDIT_REPORT_SECTION,
      legacyCardType: CREDIT_SCORE_CARD_TYPES.REPORT,
      render: () => <ProfileLink to="report" isEmptyState={isEmptyState} startTu={startTu} />,
    },
  ];

  // Nothing is drawn that late insights would push away.
  const isWhole = isEmptyState || isComplete;
  // Until the data is complete only the overview is drawn, with the missing data notice as footer.
  // This relies on the overview being the first entry and never false. The focus target is held
  // back as well: ProfileList would not find it among one section, would mark it as reached, and
  // would not scroll once the others came.
  const shown = isWhole ? sections : sections.slice(0, 1);
  const summaryColor = getSummaryColor(isEmptyState);
  // Takes the summary colour while the overview is in view, so that the bars and the top of the
  // list look like one area, and turns white once it has scrolled away.
  const bar = { backgroundColor: hasOverviewBar ? summaryColor : colors.white };
  return (
    <ScreenConfig topBar={bar} systemStatusBar={bar}>
      <ProfileList
        listRef={list}
        sections={shown.filter((section) => section !== false)}
        footer={isWhole ? undefined : <MissingCreditData />}
        initialFocusedTarget={isWhole ? initialFocusedTarget : undefined}
        backgroundColor={summaryColor}
      />
    </ScreenConfig>
  );
}

/**
 * The left margin is also passed to the carousel as its offset, so the two values have to change
 * together.
 */
const Offers = ({ position }: { position: number }) => (
  <View style={styles.offers}>
    <FilteredCreditCardOffersCarousel
      analyticsEntityName="cs_recommended_offers_carousel"
      analyticsSectionName="cs_recommended_offers_carousel"
      analyticsSectionPosition={position}
      containerLeftOffset={Metrics.SPACING_MEDIUM}
      includeAdDisclosure
      includeHeaderSeeMore={false}
    />
  </View>
);

const styles = StyleSheet.create({ offers: { marginLeft: Metrics.SPACING_MEDIUM, paddingTop: Metrics.SPACING_XL } });
