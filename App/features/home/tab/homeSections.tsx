/*
 * Describes the sections of the home tab as data and leaves the drawing to render functions.
 * MemberHome calls a builder for each section whose conditions hold, and passes the results with
 * the feed cards to listSections. That drops what is empty and gives each remaining section its
 * index. The list later hands this index to the rows' render functions, which pass it on for
 * analytics, so a builder never needs to know its own place.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingSpinner } from '@/components/states/LoadingSpinner';
import type { UserInsight } from '@/features/insights/public/UserInsight';
import { UserInsightsCollapsibleSection } from '@/features/insights/public/UserInsightsCollapsibleSection';
import type { useInsightConfig } from '@/features/insights/public/useInsightConfig';
import { FilteredCreditCardOffersCarousel } from '@/features/marketplace/public/FilteredCreditCardOffersCarousel';
import { ShoppingCategoriesCarouselWithImpression } from '@/features/marketplace/public/ShoppingCategoriesCarouselWithImpression';
import { MyWalletIdentificationSection } from '@/features/wallet/public/MyWalletIdentificationSection';
import type { FeedCardFieldsFragment } from '@/graphql/generated/operations';
import { UserInsightEligibleModulesEnum } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Metrics, Responsive } from '@/theme';
import { FeedCardGrid } from '../feed/FeedCardGrid';
import { FeedCardItem } from '../feed/FeedCardItem';
import { SectionListItemAnalyticsWrapper } from '../topNumbers/SectionListItemAnalyticsWrapper';
import { TopNumbersSection, TopNumbersSectionSkeletonView, TopNumberTileType } from '../topNumbers/TopNumbersSection';
import { SECTION_GAP } from './SectionHeader';

/**
 * The index comes as an argument of render because it isn't settled when the item is built: it
 * depends on which other sections are shown.
 */
export interface HomeItem {
  key: string;
  render: (sectionIndex: number) => ReactElement;
}

export interface HomeSection {
  key: string;
  title?: string;
  hasDisclosure?: boolean;
  data: HomeItem[];
  /** Among the sections that are shown. */
  index: number;
}

/**
 * What the builders return. Only listSections adds the index, after it has dropped the empty
 * sections.
 */
type Section = Omit<HomeSection, 'index'>;

export const INSIGHTS_SECTION_KEY = 'member-home-unified-insights-and-actions-section';
/** What they mostly take on a phone. */
const OFFERS_HEIGHT = 696;
const OFFERS_ANALYTICS_NAME = 'home_recommended_cc_carousel';

/**
 * Shared by the skeleton and the real tiles, so that both are laid out from the same description.
 */
const TOP_NUMBERS = [
  { type: TopNumberTileType.NetWorth, isWide: true },
  { type: TopNumberTileType.CreditScore, isWide: false },
  { type: TopNumberTileType.CashFlow, isWide: false },
];

/**
 * The section counts as one row whatever that row draws. A wallet section that still renders
 * nothing therefore passes the length check in listSections and keeps its index.
 */
const sectionOfOne = (key: string, render: HomeItem['render']): Section => ({ key, data: [{ key, render }] });

/**
 * The skeleton stands outside the analytics wrapper, which is mounted only once the real tiles are
 * drawn.
 */
export const topNumbersSection = (isLoading: boolean) =>
  sectionOfOne('member-home-top-numbers-section', (sectionIndex) =>
    isLoading ? (
      <TopNumbersSectionSkeletonView configuration={TOP_NUMBERS} />
    ) : (
      <SectionListItemAnalyticsWrapper sectionIndex={sectionIndex} itemIndex={0}>
        <TopNumbersSection configuration={TOP_NUMBERS} />
      </SectionListItemAnalyticsWrapper>
    ),
  );

/** It keeps its place while empty: until the wallet cards are known, every card account would pass for unreported. */
export const walletSection = (areWalletCardsKnown: boolean) =>
  sectionOfOne('my-wallet-section', (sectionIndex) => (
    <>{areWalletCardsKnown && <MyWalletIdentificationSection sectionIndex={sectionIndex} />}</>
  ));

/**
 * The expanded state and the toggle are captured by the render function, so the section has to be
 * built anew whenever either changes. MemberHome does so at each render. The spread at the end
 * adds only key and data, and leaves the title and the disclosure as they are.
 */
export const insightsSection = (
  insights: readonly UserInsight[],
  collapsing: ReturnType<typeof useInsightConfig>['collapsing'],
  isExpanded: boolean,
  onToggle: () => void,
): Section => ({
  title: t('sectionTitleInsights'),
  hasDisclosure: true,
  ...sectionOfOne(INSIGHTS_SECTION_KEY, (sectionIndex) => (
    <UserInsightsCollapsibleSection
      userInsights={insights}
      {...collapsing}
      shouldShowAllInsights={isExpanded}
      onPress={onToggle}
      sectionIndex={sectionIndex}
      moduleName={UserInsightEligibleModulesEnum.MemberHome}
    />
  )),
});

/** While the offers are on their way it keeps their place, so that the sections below needn't wait for them. */
export const offersSection = (areOffersThere: boolean) =>
  sectionOfOne('member-home-credit-card-offers-carousel-section', (sectionIndex) => (
    <View style={styles.offers}>
      {areOffersThere ? (
        <FilteredCreditCardOffersCarousel
          analyticsEntityName={OFFERS_ANALYTICS_NAME}
          analyticsSectionName={OFFERS_ANALYTICS_NAME}
          analyticsSectionPosition={sectionIndex}
          containerLeftOffset={Metrics.SPACING_MEDIUM}
          includeAdDisclosure
          includeHeaderSeeMore={false}
        />
      ) : (
        <View style={styles.awaitedOffers}>
          <LoadingSpinner />
        </View>
      )}
    </View>
  ));

export const shoppingSection = (): Section => ({
  title: t('shoppingCarouselTitle'),
  ...sectionOfOne('member-home-shopping-carousel-section', (sectionIndex) => (
    <ShoppingCategoriesCarouselWithImpression sectionIndex={sectionIndex} />
  )),
});

/**
 * The number of sections above also serves as the number of items above, which holds because each
 * of them is a section of one row. With 3 sections above and 4 cards, the second card gets index
 * 1, absolute index 4 and a total of 7. A section with several rows above the feed would break
 * this count.
 */
const feedSection = (cards: readonly FeedCardFieldsFragment[], itemsAbove: number): Section => {
  const items = cards.map(
    (feedCard, index): HomeItem => ({
      key: feedCard.id,
      // The element needs its own key for the grid, where the cards are rendered as siblings in an
      // array. As rows of the list they are told apart by the item's key.
      render: (sectionIndex) => (
        <FeedCardItem
          key={feedCard.id}
          feedCard={feedCard}
          index={index}
          indexAbsolute={itemsAbove + index}
          sectionIndex={sectionIndex}
          sectionItemCount={cards.length}
          totalItemCount={itemsAbove + cards.length}
        />
      ),
    }),
  );
  const grid: HomeItem = {
    key: 'grid',
    // Each card is drawn by the same function as in the plain list, so its positions for analytics
    // don't depend on the layout.
    render: (sectionIndex) => <FeedCardGrid>{items.map(({ render }) => render(sectionIndex))}</FeedCardGrid>,
  };
  // On a tablet all cards share a single row. Without cards the data must stay empty: a grid
  // around nothing would count as one row, and listSections would keep a title with nothing below
  // it.
  return {
    key: 'member-home-vestigial-feed-section',
    title: t('memberHomeSectionTitleVestigialFeed'),
    data: Responsive.tabletScreen && items.length > 0 ? [grid] : items,
  };
};

/** Numbers the sections that have something to show, with the feed as the last. */
export const listSections = (
  candidates: (Section | false)[],
  feedCards: readonly FeedCardFieldsFragment[],
): HomeSection[] => {
  // A candidate is false when its condition failed. From top numbers, false, insights, false and
  // shopping three remain, with the indexes 0, 1 and 2, and the feed gets 3. Without feed cards
  // the feed drops out, and the others keep their numbers.
  const above = candidates.filter((section) => section !== false);
  return [...above, feedSection(feedCards, above.length)]
    .filter(({ data }) => data.length > 0)
    .map((section, index) => ({ ...section, index }));
};

const styles = StyleSheet.create({
  offers: { marginTop: SECTION_GAP, marginLeft: Metrics.SPACING_MEDIUM },
  awaitedOffers: {
    ...ApplicationStyles.raisedViewLessOpacity,
    height: OFFERS_HEIGHT,
    marginRight: Metrics.SPACING_MEDIUM,
    borderRadius: Metrics.standardBorderRadius,
    backgroundColor: DesignTokens.colors.white,
  },
});
