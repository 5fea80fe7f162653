/*
 * Lays out one explainer screen: a centred title, an optional arrow, the example passed as
 * children, and below them a feedback link and a submit button. The link and the button are
 * siblings of the scroll view, so they stay in place while a long example scrolls. Pressing the
 * button hands control back to the caller through onSubmit; the link is handled here and leaves
 * the caller uninvolved.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { QHSupport } from 'shell/modules/QHSupport';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import type { BILLS_FEEDBACK_LOCATIONS } from '@/constants/bills';
import type { ValueOf } from '@/constants/ValueOf';
import { explainerArrowDown } from '@/Images/bills';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

export interface ExplainerProps {
  /**
   * Called without arguments: the press event is dropped on the way, so a handler with optional
   * parameters can be passed as it is.
   */
  onSubmit: () => void;
}

interface Props extends ExplainerProps {
  title: string;
  /**
   * Sent as the origin of the feedback event, so that reports can tell the explainer screens
   * apart.
   */
  feedbackLocation: ValueOf<typeof BILLS_FEEDBACK_LOCATIONS>;
  /** Points from the title at the example. */
  hasArrow?: boolean;
  /**
   * When left out, the translated "next" is looked up during the render, not once at import.
   */
  buttonText?: string;
  /** The example. */
  children: ReactNode;
}

/** What the three explainer screens share. */
export function ExplainerPage({
  title,
  feedbackLocation,
  hasArrow,
  buttonText = t('next'),
  onSubmit,
  children,
}: Props) {
  const launchFeedback = () => {
    QHSupport.openMessageCenter();
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.BILLS.SEND_FEEDBACK, { from: feedbackLocation });
  };

  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <AppText automationNodeName="Title" accessibilityRole="header" style={styles.title}>
          {title}
        </AppText>
        {hasArrow && <QHImage automationNodeName="ArrowIcon" source={explainerArrowDown} style={styles.arrow} />}
        {children}
      </ScrollView>
      <Link onPress={launchFeedback}>{t('haveAQuestionOrComment')}</Link>
      <Button onPress={() => onSubmit()}>{buttonText}</Button>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    ...Fonts.style.title,
    margin: Metrics.SPACING_XL,
    marginTop: Metrics.SPACING_XXXXL,
    textAlign: 'center',
    color: DesignTokens.colors['neutral-darkest'],
  },
  arrow: { alignSelf: 'center', marginBottom: Metrics.SPACING_MEDIUM },
});
