/*
 * Shows a carousel of illustrated pages with an indicator and one button that starts the set-up.
 * `PAGES` drives both the carousel and the number of bullets, and each snap of the carousel stores
 * the page that the indicator marks. The page height is worked out from the screen's metrics, so
 * that indicator and button fit beneath.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { QHImage } from '@/components/images/QHImage';
import { PageIndicator } from '@/components/scrolling/PageIndicator';
import { QHCarousel } from '@/components/scrolling/QHCarousel';
import { AppText } from '@/components/text/AppText';
import { useStartFlow } from '@/fsm/useStartFlow';
import { introBlob } from '@/Images/cashFlow';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { FtueCard } from './FtueCard';
import { CashFlowFTUEInsightsCard, CashFlowFTUELeftoverIncomeCard, CashFlowFTUETrendsCard } from './illustrations';

const { colors } = DesignTokens;

/**
 * The titles are translated once, when the module loads, and keep the language in force at that
 * moment.
 */
const PAGES = [
  {
    key: 'LEFTOVER_INCOME',
    Illustration: CashFlowFTUELeftoverIncomeCard,
    title: t('cashFlowFtueCarouselLeftoverIncomeTitle'),
  },
  {
    key: 'TRENDS',
    Illustration: CashFlowFTUETrendsCard,
    title: t('cashFlowFtueCarouselTrendsTitle'),
    isMirrored: true,
  },
  { key: 'INSIGHTS', Illustration: CashFlowFTUEInsightsCard, title: t('cashFlowFtueCarouselInsightsTitle') },
];

/**
 * The import runs on the press, so the set-up flow is loaded only when somebody starts it.
 */
const startSetUp = async (containerId: string) => {
  const { OnboardingFSM } = await import('@/features/cashFlowSetup/flows/OnboardingFSM');
  OnboardingFSM.create({ containerId }).$start();
};

/** Shows a member without accounts what the tab will do for them, and starts the set-up. */
export function CashFlowFTUE() {
  const startFlow = useStartFlow();
  const [currentPage, setCurrentPage] = useState(0);

  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <QHCarousel
        data={PAGES}
        keyExtractor={({ key }) => key}
        renderItem={({ item: { key: _key, ...page } }) => <Page {...page} />}
        onSnapToItem={setCurrentPage}
      />
      <PageIndicator
        totalPages={PAGES.length}
        currentPage={currentPage}
        bulletColor={colors['neutral-light']}
        style={styles.indicator}
      />
      <Button onPress={() => startFlow(startSetUp)}>{t('getSetUp')}</Button>
    </View>
  );
}

/**
 * Gets no `key`, because React keeps that name for itself and doesn't pass it on as a prop;
 * `renderItem` takes it out before spreading the rest.
 */
const Page = ({ Illustration, title, isMirrored }: Omit<(typeof PAGES)[number], 'key'>) => (
  <View style={styles.page}>
    <View style={[styles.backdrop, isMirrored && styles.mirrored]}>
      <QHImage source={introBlob} resizeMode="stretch" style={styles.blob} />
    </View>
    <FtueCard>
      <Illustration />
    </FtueCard>
    <AppText accessibilityRole="header" style={styles.title}>
      {title}
    </AppText>
  </View>
);

/**
 * Goes into the page's height and again into its top padding, so the content starts below the bars
 * while the absolutely placed backdrop reaches up behind them.
 */
const BARS_HEIGHT = Metrics.statusBarHeight + Metrics.topBarHeight;
/** What the indicator and the button need under the pages. */
const FOOTER_HEIGHT = 6 + Metrics.SPACING_XXL + Metrics.buttonHeight + 2 * Metrics.SPACING_MEDIUM;
const PAGE_HEIGHT = Metrics.estimatedTabScreenHeight + BARS_HEIGHT - FOOTER_HEIGHT;

/**
 * `mirrored` flips the backdrop alone, which moves the blob to the opposite side and leaves
 * illustration and title as they are. On a screen 400 wide the blob takes 300.
 */
const styles = StyleSheet.create({
  page: {
    height: PAGE_HEIGHT,
    justifyContent: 'space-evenly',
    paddingTop: BARS_HEIGHT + Metrics.SPACING_XXL,
    paddingHorizontal: Metrics.SPACING_XXL,
  },
  backdrop: { ...StyleSheet.absoluteFill, alignItems: 'flex-end' },
  mirrored: { transform: [{ scaleX: -1 }] },
  blob: { width: 0.75 * Metrics.screenWidth, height: 0.68 * PAGE_HEIGHT },
  title: { ...Fonts.style.title, textAlign: 'center', color: colors['neutral-darkest'] },
  indicator: { marginBottom: Metrics.SPACING_XXL },
});
