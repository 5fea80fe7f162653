/*
 * Builds the home tab's list from the main query, a separate query for offers, two feature flags
 * and the insight configuration. Each render turns these into candidate sections in their order on
 * screen, and listSections drops the empty ones and numbers the rest. Everything but the top
 * numbers waits for home.isComplete. A pull reaches the list through a context, while each scroll
 * event goes both to the parent's top bar handler and to the value that the welcome header
 * follows.
 */
import { useMemo, useRef, useState } from 'react';
import { Animated, type SectionList, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { ScreenConfig, type ScreenOptions } from 'shell/navigation';
import { useOnce } from '@/components/hooks';
import { RefreshableSectionList } from '@/components/scrolling/RefreshableSectionList';
import { RefreshControlContext } from '@/components/scrolling/RefreshControlContext';
import { ConfigurationSelect } from '@/features/insights/public/insightConfiguration';
import { selectRelevantInsights } from '@/features/insights/public/selectRelevantInsights';
import { useInsightConfig } from '@/features/insights/public/useInsightConfig';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { useGetMemberHomeCreditCardsQuery } from '@/graphql/generated/hooks';
import { PageImpression } from '@/navigation/PageImpression';
import { getAnalyticsEnrollmentData } from '@/store/selectors/profileCompletion';
import { Metrics } from '@/theme';
import { BARS_HEIGHT } from '../header/barsHeight';
import type { ScrollEvent } from '../header/useTopBarOverIllustration';
import { WelcomeHeader } from '../header/WelcomeHeader';
import {
  type HomeItem,
  type HomeSection,
  INSIGHTS_SECTION_KEY,
  insightsSection,
  listSections,
  offersSection,
  shoppingSection,
  topNumbersSection,
  walletSection,
} from './homeSections';
import { SectionHeader } from './SectionHeader';
import { useHomeRefresh } from './useHomeRefresh';
import { useLinkingTakeover } from './useLinkingTakeover';
import { useMemberHomeData } from './useMemberHomeData';

interface Props {
  baseScreenConfig: ScreenOptions;
  updateScreenHeaderOnScroll: (event: ScrollEvent) => void;
}

/** The list of the home tab. */
export function MemberHome({ baseScreenConfig, updateScreenHeaderOnScroll }: Props) {
  const list = useRef<SectionList<HomeItem, HomeSection>>(null);
  // Changed with setValue in followScroll instead of through state, so that following the scroll
  // position needs no render of this component on its own account.
  const scrollY = useOnce(() => new Animated.Value(0));
  // Kept here and not in the insights section, because a pull has to fold the section and folding
  // has to move the list.
  const [shouldShowAllInsights, setShouldShowAllInsights] = useState(false);
  const enrollment = useSelector(getAnalyticsEnrollmentData);
  const hasWallet = useIsFeatureFlagEnabled('MyWalletMemberHome');
  const hasShopping = useIsFeatureFlagEnabled('ShoppingCarouselMemberHome');
  const { collapsing, relevanceConfig } = useInsightConfig(ConfigurationSelect.MEMBER_HOME);

  useLinkingTakeover();
  // The flag also decides what completeness means: when it is off, the sections below the numbers
  // don't wait for wallet cards.
  const home = useMemberHomeData(hasWallet);
  const offers = useGetMemberHomeCreditCardsQuery();
  const { refresh, isRefreshing } = useHomeRefresh(home.refetch);

  const insights = useMemo(
    () => selectRelevantInsights(home.insights, relevanceConfig),
    [home.insights, relevanceConfig],
  );

  const toggleInsights = () => {
    // Looked up at the press, as the index depends on what stands above: 2 after the top numbers
    // and the wallet, 1 without the wallet. The constant `sections` is declared further down,
    // which works because this runs only after the render. The section is found, since the toggle
    // is handed out only by a render that lists it.
    const sectionIndex = sections.findIndex(({ key }) => key === INSIGHTS_SECTION_KEY);
    // Folding can take away the rows that the member is looking at, so the list first goes back to
    // the section's start, with BARS_HEIGHT left free above it. Unfolding leaves the position
    // alone.
    if (shouldShowAllInsights) list.current?.scrollToLocation({ sectionIndex, itemIndex: 0, viewOffset: BARS_HEIGHT });
    setShouldShowAllInsights(!shouldShowAllInsights);
  };

  // A null at any step and an empty list both come out as false. The offers section then stays
  // only while the query is loading, and goes once it ends without recommendations.
  const hasOffers = !!offers.data?.userBestCreditCardRecommendations?.recommendations?.length;
  // Nothing is drawn that a late section above would push away.
  const sections = listSections(
    [
      topNumbersSection(home.areTopNumbersLoading),
      home.isComplete && hasWallet && walletSection(home.areWalletCardsKnown),
      home.isComplete &&
        insights.length > 0 &&
        insightsSection(insights, collapsing, shouldShowAllInsights, toggleInsights),
      home.isComplete && (hasOffers || offers.loading) && offersSection(hasOffers),
      home.isComplete && hasShopping && shoppingSection(),
    ],
    (home.isComplete && home.feedCards) || [],
  );

  // Memoized because a new object would render every consumer of the context again, for instance
  // at each toggle of the insights. The indicator also turns during the home query's own loading,
  // not just after a pull.
  const refreshControl = useMemo(
    () => ({
      enableRefreshControl: true,
      refreshing: home.isLoading || isRefreshing,
      progressViewOffset: BARS_HEIGHT,
      // The insights fold even when refresh returns early because another one is still running.
      // Its promise needn't be awaited: useHomeRefresh catches the failures of both requests, and
      // isRefreshing reports the progress.
      onRefresh: () => {
        setShouldShowAllInsights(false);
        refresh();
      },
    }),
    [home.isLoading, isRefreshing, refresh],
  );

  const followScroll = (event: ScrollEvent) => {
    updateScreenHeaderOnScroll(event);
    scrollY.setValue(event.nativeEvent.contentOffset.y);
  };

  return (
    <PageImpression
      eventType="member_home_page_impression"
      entityName="member_homepage"
      payload={{ additional_attributes: enrollment }}
    >
      <ScreenConfig {...baseScreenConfig} />
      <RefreshControlContext.Provider value={refreshControl}>
        <RefreshableSectionList<HomeItem, HomeSection>
          ref={list}
          sections={sections}
          ListHeaderComponent={<WelcomeHeader firstName={home.firstName} scrollY={scrollY} />}
          renderSectionHeader={({ section: { title, hasDisclosure } }) =>
            title ? <SectionHeader title={title} hasDisclosure={hasDisclosure} /> : null
          }
          renderItem={({ item, section }) => item.render(section.index)}
          stickySectionHeadersEnabled={false}
          keyboardShouldPersistTaps="handled"
          onScroll={followScroll}
          scrollEventThrottle={16}
          onScrollToIndexFailed={stayInPlace}
          contentContainerStyle={styles.content}
        />
      </RefreshControlContext.Provider>
    </PageImpression>
  );
}

/** Without a handler the list throws when it is sent to a row that it hasn't measured. */
const stayInPlace = () => {};

const styles = StyleSheet.create({ content: { paddingBottom: Metrics.SPACING_MEDIUM } });
