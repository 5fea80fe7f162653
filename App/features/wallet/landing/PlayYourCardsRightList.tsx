/*
 * Ranks the member's cards for the selected category and lists them in two groups, the top cards
 * in the open and the others behind a row that unfolds them. The ranking is done on each render,
 * so a new category or a new set of cards shows at once. One function draws the rows of both
 * groups, and pressing a row opens that card's details. The link at the end leads to all cards and
 * takes the callback for adding one along.
 */
import { type RewardCategory, readCategory } from 'play-your-cards-right/categories';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HighlightTouchable } from '@/components/buttons/HighlightTouchable';
import { Link } from '@/components/buttons/Link';
import { Ionicons } from '@/components/images/Ionicons';
import { Collapsible } from '@/components/layout/Collapsible';
import { AppText } from '@/components/text/AppText';
import { transformHtmlEntities } from '@/formatters/transformHtmlEntities';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { getCardPictureAddress } from '../getCardPictureAddress';
import type { UserCard } from '../rewards/UserCard';
import { LandingCreditCardCell } from './LandingCreditCardCell';
import { rankCards } from './rankCards';

const { colors } = DesignTokens;
const { CardDetails, AllCards } = ScreenConfigs.Rewards;

/**
 * Turns the offer's reward type into the word to show. A type that isn't listed gives undefined,
 * and the cell then shows no currency. The entry for CASH must use the same translation key as the
 * cell, which compares the two words to choose between "%" and "x".
 */
const CURRENCIES: Partial<Record<string, string>> = {
  CASH: t('rewardTypeCash'),
  MILES: t('rewardTypeMiles'),
  POINTS: t('rewardTypePoints'),
};

interface Props {
  /**
   * Also handed on whole to the details screen, not just the cards of the group that was pressed.
   */
  cards: readonly UserCard[];
  selectedCategory: RewardCategory;
  onPressAddCard: () => void;
}

/** Which of the member's cards to use in a category. */
export function PlayYourCardsRightList({ cards, selectedCategory, onPressAddCard }: Props) {
  // Not tied to the category: a group that the member has opened stays open when they pick another
  // one.
  const [isCollapsed, setCollapsed] = useState(true);
  const { push } = useNavigate();
  const { topCards, otherCards, categoryName } = rankCards(cards, selectedCategory);

  const drawRows = (shown: typeof topCards, isSecondaryCard: boolean) =>
    shown.map((card, position) => {
      // Rates and overrides are both looked up by the selected category, so the same card can show
      // another rate and disclaimer after a change.
      const { offer, rewardCategoryRates, categoryCopyOverrides } = card;
      // Counts from 1 through both groups: with 2 top cards and 3 others, the top ones get 1 and
      // 2, the others 3 to 5. That keeps the reported positions distinct. It also decides the
      // border: row 4 has one as 4 < 5, and row 5, the last, has none.
      const index = position + 1 + (isSecondaryCard ? topCards.length : 0);
      return (
        <LandingCreditCardCell
          key={index}
          index={index}
          bonusCurrency={CURRENCIES[offer.details?.rewardType ?? '']}
          bonusRate={Number(readCategory(rewardCategoryRates, selectedCategory))}
          cardName={transformHtmlEntities(offer.name)}
          cardImageUrl={getCardPictureAddress(offer)}
          rateNotes={offer.details?.rewardRateNotes}
          rateDisclaimer={readCategory(categoryCopyOverrides, selectedCategory)?.disclaimer}
          status={offer.status}
          isSecondaryCard={isSecondaryCard}
          showBorderBottom={index < topCards.length + otherCards.length}
          onPressCta={() => push(withProps(CardDetails, { card, filteredUserCards: cards }))}
        />
      );
    });

  // The two groups are tested separately. Without a top card a text takes their place, and the row
  // for the others can still follow it.
  return (
    <View style={ApplicationStyles.screen.borderBottom}>
      {topCards.length > 0 ? (
        drawRows(topCards, false)
      ) : (
        <AppText style={[styles.heading, styles.noCard]}>{t('rewardsEmptyCategory')}</AppText>
      )}
      {otherCards.length > 0 && (
        <>
          <HighlightTouchable
            aria-expanded={!isCollapsed}
            onPress={() => setCollapsed(!isCollapsed)}
            style={styles.opener}
          >
            <AppText style={styles.heading}>{t('rewardsEarnOtherCardTitle', { category: categoryName })}</AppText>
            <Ionicons
              name={isCollapsed ? 'chevron-down' : 'chevron-up'}
              size={Metrics.icons.small}
              color={colors['neutral-light']}
            />
          </HighlightTouchable>
          <Collapsible collapsed={isCollapsed}>{drawRows(otherCards, true)}</Collapsible>
        </>
      )}
      <Link onPress={() => push(withProps(AllCards, { onPressAddCard }))} style={styles.link}>
        {t('maximizeMyCardsViewAllCards')}
      </Link>
    </View>
  );
}

/**
 * The heading serves the opener and the text for an empty category. The opener brings its own
 * padding, so only that text needs noCard.
 */
const styles = StyleSheet.create({
  heading: { ...Fonts.style.titleSmall, color: colors['neutral-darkest'] },
  noCard: { padding: Metrics.SPACING_MEDIUM },
  opener: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: Metrics.SPACING_MEDIUM,
  },
  link: { ...Fonts.style.bodySmall, marginVertical: Metrics.SPACING_MEDIUM },
});
