/*
 * Introduces onboarding with a heading and two numbered points between two decorative waves, then
 * leaves the next step to the caller's callbacks. Nothing is stored here. The sizes are worked out
 * from the screen and the pictures when the module loads, not at each render.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { CheckListItem } from '@/components/cells/CheckListItem';
import { QHImage } from '@/components/images/QHImage';
import { TitleAndSubtitle } from '@/components/text/TitleAndSubtitle';
import { shouldSkipForcedOnboarding } from '@/devtools/overrides';
import { waveBottom, waveTop } from '@/Images/illustrations';
import { t } from '@/i18n';
import { ApplicationStyles, Metrics, Responsive, SAFE_AREA_VIEW_DIMENSIONS } from '@/theme';
import { AdditionalInfoToolTip } from '../public/AdditionalInfoToolTip';

interface Props {
  /**
   * Starts the onboarding steps; the screen does nothing else on this press.
   */
  onPrimaryPress: () => void;
  /** Only developers can skip this step. */
  onSecondaryPress?: () => void;
}

/** Tells a new member what the app is about to ask them, and why. */
export const ValuePropIntroScreen = memo(function ValuePropIntroScreen({ onPrimaryPress, onSecondaryPress }: Props) {
  // The waves are positioned absolutely and come first, so the content after them is drawn on top
  // and its layout ignores them. The skip link needs both a callback and the developer override;
  // either one alone shows nothing.
  return (
    <ScrollView
      style={ApplicationStyles.screen.mainContainer}
      contentContainerStyle={ApplicationStyles.flexGrow1}
      showsVerticalScrollIndicator={false}
      alwaysBounceVertical={false}
    >
      <QHImage source={waveTop} style={styles.waveTop} />
      <QHImage source={waveBottom} style={styles.waveBottom} />
      <View style={styles.content}>
        <TitleAndSubtitle
          isUsedInOnboarding
          title={t('onboardingIntroTitle')}
          subtitle={t('onboardingIntroSubtitle')}
          containerStyle={styles.heading}
          titleStyle={styles.title}
          subtitleStyle={styles.subtitle}
        />
        <CheckListItem
          itemNumber={1}
          title={t('onboardingIntroCreditHistoryTitle')}
          subtitle={t('onboardingIntroCreditHistorySubtitle')}
        />
        <View style={styles.gap} />
        <CheckListItem
          itemNumber={2}
          title={t('onboardingIntroBankAccountsTitle')}
          subtitle={t('onboardingIntroBankAccountsSubtitle')}
        />
      </View>
      <AdditionalInfoToolTip />
      <View style={styles.actions}>
        <Button onPress={onPrimaryPress}>{t('getStarted')}</Button>
        {onSecondaryPress && shouldSkipForcedOnboarding() && (
          <View style={styles.skip}>
            <Link onPress={onSecondaryPress}>Skip Onboarding</Link>
          </View>
        )}
      </View>
    </ScrollView>
  );
});

/**
 * Read once for the module and used by the styles below, which have to come after it.
 */
const { XLargeScreen } = Responsive;

/**
 * The heading starts part of the way down the upper wave: with a wave 200 high, the margin is 140
 * on an extra large screen and 80 on others. The title takes 90% of the width on a screen 350 wide
 * and 70% on one 390 wide. On an extra large screen the actions also keep clear of the bottom safe
 * area, while smaller ones add no margin there.
 */
const styles = StyleSheet.create({
  waveTop: { position: 'absolute', top: 0, right: 0, width: '50%', resizeMode: 'stretch' },
  waveBottom: { position: 'absolute', bottom: 0, left: 0, width: '85%', resizeMode: 'stretch' },
  content: { flexGrow: 1, marginHorizontal: Metrics.SPACING_MEDIUM, marginBottom: Metrics.SPACING_XL },
  heading: { marginTop: waveTop.height * (XLargeScreen ? 0.7 : 0.4), marginBottom: Metrics.SPACING_MEDIUM },
  // A narrow phone would break the line within "Quill's-eye".
  title: { width: Metrics.screenWidth < 360 ? '90%' : '70%', marginBottom: Metrics.SPACING_XS },
  subtitle: { width: '90%', marginBottom: Metrics.SPACING_XXXL },
  gap: { height: Metrics.SPACING_XXXXXL },
  actions: {
    marginTop: XLargeScreen ? 2 * Metrics.SPACING_XXL : Metrics.SPACING_MEDIUM,
    marginBottom: XLargeScreen ? SAFE_AREA_VIEW_DIMENSIONS.bottom : 0,
  },
  skip: { alignItems: 'center', marginBottom: Metrics.SPACING_MEDIUM },
});
