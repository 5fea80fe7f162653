/*
 * Lays out the page that the outcome screens share: image, texts, button, an optional skip link
 * and whatever the caller adds below. Callers pass text keys, and the page translates them when it
 * renders. One busy state governs both the button and the link.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { useBusyPress } from '@/components/hooks';
import { QHImage } from '@/components/images/QHImage';
import { TitleAndSubtitle } from '@/components/text/TitleAndSubtitle';
import { yellowWaveHeader } from '@/Images/tuActivation';
import { type TextKey, t } from '@/i18n';
import { ApplicationStyles, Metrics, Responsive } from '@/theme';
import { OnboardingStyles } from '../OnboardingStyles';

/**
 * Keys and not finished texts, so constants outside a component can hold them and translation
 * waits until rendering.
 */
export interface OutcomeTexts {
  title: TextKey;
  subtitle: TextKey;
  button: TextKey;
}

interface Props {
  texts: OutcomeTexts;
  /** The button waits for it. */
  onPress: () => unknown;
  /** With it, the member may skip what the button leads to. */
  onSkip?: () => void;
  /** Stand under the button. */
  children?: ReactNode;
}

/** Tells the member that there is no score yet, and how it goes on. */
export function OutcomePage({ texts, onPress, onSkip, children }: Props) {
  // While the press is being handled, `isBusy` shows the button as loading and disables the skip
  // link, so the member can't set off both ways at once. The arrow function calls `onPress`
  // without arguments, which keeps the press event from reaching it.
  const [goOn, isBusy] = useBusyPress(() => onPress());
  return (
    <ScrollView
      style={OnboardingStyles.container}
      contentContainerStyle={ApplicationStyles.flexGrow1}
      alwaysBounceVertical={false}
    >
      <QHImage source={yellowWaveHeader} style={TuStyles.infoWaveImageTop} />
      <View style={OnboardingStyles.contentContainer}>
        <TitleAndSubtitle
          isUsedInOnboarding
          title={t(texts.title)}
          subtitle={t(texts.subtitle)}
          containerStyle={TuStyles.infoTitleSubtitleContainer}
          subtitleStyle={TuStyles.infoSubtitle}
        />
      </View>
      <Button isLoading={isBusy} onPress={() => goOn()}>
        {t(texts.button)}
      </Button>
      {onSkip && (
        <View style={TuStyles.skip}>
          <Link disabled={isBusy} onPress={() => onSkip()}>
            {t('skipForNow')}
          </Link>
        </View>
      )}
      {children}
    </ScrollView>
  );
}

/**
 * The space above the title is three times as large on extra large screens and stays single on the
 * others.
 */
const TuStyles = StyleSheet.create({
  infoWaveImageTop: { width: '100%', resizeMode: 'stretch' },
  infoTitleSubtitleContainer: {
    marginTop: Metrics.SPACING_XXXXXL * (Responsive.XLargeScreen ? 3 : 1),
    marginBottom: Metrics.SPACING_MEDIUM,
  },
  infoSubtitle: { marginTop: Metrics.SPACING_MEDIUM },
  skip: { alignItems: 'center', marginTop: Metrics.SPACING_SMALL, marginBottom: Metrics.SPACING_XL },
});
