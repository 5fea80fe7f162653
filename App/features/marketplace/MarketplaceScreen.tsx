/*
 * Shows the marketplace as a list of offer carousels below a header with shopping categories. ROWS
 * is a fixed table of key, component and props, and SECTIONS turns each entry into a section with
 * one item, so the list can render every carousel through the same renderItem. The screen's query
 * decides between loading, content and failure, but its data isn't handed to the rows. A new row
 * therefore needs its offers in this query as well as an entry in the table.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadableScreen } from '@/components/LoadableScreen';
import { RefreshableSectionList } from '@/components/scrolling/RefreshableSectionList';
import { AppText } from '@/components/text/AppText';
import { APOLLO_ERROR_POLICY } from '@/constants/graphql';
import { useGetMarketplaceScreenDataQuery } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation';
import { PageImpression } from '@/navigation/PageImpression';
import { useMenuButton } from '@/navigation/useMenuButton';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { BankingOffersCarousel, PersonalLoansOffersCarousel } from './carousels/categoryCarousels';
import type { OffersRowProps } from './carousels/ProductOffersCarousel';
import { FilteredCreditCardOffersCarousel } from './public/FilteredCreditCardOffersCarousel';
import { ShoppingCategoriesCarouselWithImpression } from './public/ShoppingCategoriesCarouselWithImpression';

const { Market } = ScreenConfigs;

/**
 * These become the section keys of the list, so they have to differ from one another.
 */
const MarketplaceSectionKeys = {
  CreditCardsCarousel: 'credit-cards-carousel',
  PersonalLoansCarousel: 'personal-loans-carousel',
  BankingCarousel: 'banking-carousel',
} as const;

/**
 * Widens the carousel props with a title that a row may set. Here only the credit cards do.
 */
type RowProps = OffersRowProps & { overrideTitle?: string };

/**
 * The order counts twice: it is the order on screen and it gives the analytics positions, 1 for
 * credit cards, 2 for personal loans and 3 for banking. Moving or inserting an entry changes the
 * positions reported for those after it. The translated title is looked up once, when the module
 * loads.
 */
const ROWS: [key: string, Carousel: ComponentType<RowProps>, props: RowProps][] = [
  [
    MarketplaceSectionKeys.CreditCardsCarousel,
    FilteredCreditCardOffersCarousel,
    {
      analyticsSectionName: 'marketplace_credit_cards_offers_carousel',
      overrideTitle: t('marketBrowseTitleCreditCards'),
      includeAdDisclosure: true,
    },
  ],
  [
    MarketplaceSectionKeys.PersonalLoansCarousel,
    PersonalLoansOffersCarousel,
    { analyticsSectionName: 'marketplace_personal_loans_offers_carousel', seeMoreScreen: Market.PersonalLoans },
  ],
  [
    MarketplaceSectionKeys.BankingCarousel,
    BankingOffersCarousel,
    { analyticsSectionName: 'marketplace_banking_offers_carousel', seeMoreScreen: Market.Banking },
  ],
];

/** Position 0 is that of the categories in the header. */
const SECTIONS = ROWS.map(([key, Carousel, props], index) => ({
  key,
  data: [{ Carousel, props, position: index + 1 }],
}));

/** The fifth tab. One query brings the offers of all its rows, which read them from the cache. */
export function MarketplaceScreen() {
  // With this error policy a partly failed answer still delivers the fields that succeeded, so one
  // failing product type doesn't empty the screen. The network status option makes loading turn
  // true again during a refetch.
  const { data, previousData, loading, refetch } = useGetMarketplaceScreenDataQuery({
    errorPolicy: APOLLO_ERROR_POLICY.ALL,
    notifyOnNetworkStatusChange: true,
  });
  useMenuButton();
  // While there is no current data, the previous answer stands in, so content that was already
  // showing isn't withdrawn.
  const offers = data ?? previousData;
  // One product type is enough: if only the savings accounts arrived, the screen still renders its
  // content. With all three null or undefined, it doesn't.
  const hasOffers =
    offers?.userBestCreditCardRecommendations ??
    offers?.bestOfMonthPersonalLoans ??
    offers?.highYieldOnlineSavingsAccounts;

  // The props of the row are spread first, so the position, the offset and the see-more link set
  // here win over anything of the same name in ROWS.
  return (
    <LoadableScreen isLoading={loading} shouldRenderContent={!!hasOffers} handleRefresh={refetch} enableRefreshControl>
      <PageImpression>
        <RefreshableSectionList
          style={ApplicationStyles.screen.mainContainer}
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          stickySectionHeadersEnabled={false}
          ListHeaderComponent={Header}
          sections={SECTIONS}
          renderItem={({ item: { Carousel, props, position } }) => (
            <View style={styles.row}>
              <Carousel
                {...props}
                analyticsSectionPosition={position}
                containerLeftOffset={Metrics.SPACING_MEDIUM}
                includeHeaderSeeMore
              />
            </View>
          )}
        />
      </PageImpression>
    </LoadableScreen>
  );
}

const Header = () => (
  <>
    <AppText
      automationNodeName="ShoppingCarouselHeaderTitle"
      accessibilityRole="header"
      style={[styles.text, Fonts.style.titleLarge]}
    >
      {t('shoppingCarouselTitle')}
    </AppText>
    <AppText automationNodeName="ShoppingCarouselHeaderSubtitle" style={[styles.text, Fonts.style.body]}>
      {t('shoppingCarouselSubTitle')}
    </AppText>
    <ShoppingCategoriesCarouselWithImpression analyticsPrefix="marketplace_" sectionIndex={0} />
  </>
);

const styles = StyleSheet.create({
  content: { paddingVertical: Metrics.SPACING_XL },
  text: {
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginBottom: Metrics.SPACING_MEDIUM,
    color: DesignTokens.colors['neutral-darkest'],
  },
  row: { marginTop: Metrics.SPACING_XXXL, marginStart: Metrics.SPACING_MEDIUM },
});
