/*
 * Draws the landing's title and the category filter, with the advertiser disclosure between them
 * if the member has cards. It keeps no selection of its own: a pick goes to the parent's setter
 * and is reported, and the new category comes back as a prop. Being disabled also lightens the
 * title and changes the page state in the event.
 */
import type { RewardCategory } from 'play-your-cards-right/categories';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { AdvertiserDisclosureWithImpression } from '@/components/text/AdvertiserDisclosure';
import { AppText } from '@/components/text/AppText';
import { DEFAULT_FEATURE_ACTIVATION_STATES } from '@/constants/featureActivation';
import { ORDERED_PYCR_CATEGORIES } from '@/constants/wallet';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { PLAY_YOUR_CARDS_RIGHT_VISUALS } from './playYourCardsRightVisuals';
import { QHCategoryFilter } from './QHCategoryFilter';

const { colors } = DesignTokens;
const { ACTIVATED, UNACTIVATED } = DEFAULT_FEATURE_ACTIVATION_STATES;

interface Props {
  /** The member has no cards to compare. */
  isDisabled: boolean;
  selectedCategory: RewardCategory;
  /**
   * The filter gets select instead of this, since calling it directly would leave the pick
   * unreported.
   */
  setCategory: (category: RewardCategory) => void;
}

/**
 * The container renders again when its scroll state flips. None of these props changes then, as a
 * state setter keeps its identity, so memo spares the header and its filter that work.
 */
export const PlayYourCardsRightHeader = memo(function PlayYourCardsRightHeader({
  isDisabled,
  selectedCategory,
  setCategory,
}: Props) {
  // Doesn't compare with the current selection: called with the same category again, it changes
  // nothing on the screen but sends another event.
  const select = (category: RewardCategory) => {
    setCategory(category);
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.PYCR_CATEGORY_CLICK, {
      pageState: isDisabled ? UNACTIVATED : ACTIVATED,
      category,
      feature: 'CARDS',
    });
  };
  return (
    <View style={styles.header}>
      <AppText
        accessibilityRole="header"
        style={[styles.title, { color: colors[isDisabled ? 'neutral-darker' : 'neutral-darkest'] }]}
      >
        {t('maximizeMyCardsTitle')}
      </AppText>
      {!isDisabled && <AdvertiserDisclosureWithImpression style={styles.disclosure} />}
      <QHCategoryFilter
        categories={ORDERED_PYCR_CATEGORIES}
        visualsConfig={PLAY_YOUR_CARDS_RIGHT_VISUALS}
        selectedCategory={selectedCategory}
        setCategory={select}
        isDisabled={isDisabled}
        showTextLabel
        hideBottomBorder
      />
    </View>
  );
});

/**
 * The header has its own white, because the scroll view behind it can take another shade.
 */
const styles = StyleSheet.create({
  header: { paddingTop: Metrics.SPACING_MEDIUM, backgroundColor: colors.white },
  title: { ...Fonts.style.titleLarge, marginHorizontal: Metrics.SPACING_MEDIUM },
  disclosure: { alignItems: 'flex-start', marginTop: Metrics.SPACING_XXS, marginStart: Metrics.SPACING_MEDIUM },
});
