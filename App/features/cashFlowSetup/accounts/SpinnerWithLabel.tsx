/*
 * Centres a spinning image above a label and an optional footer. It keeps no state: the caller
 * changes the label and footer as the wait goes on.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SpinningImage } from '@/components/images/SpinningImage';
import { AppText } from '@/components/text/AppText';
import { LIVE_REGION } from '@/components/text/liveRegion';
import { spinner } from '@/Images/globalIcons';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  label: string;
  /**
   * Sits inside the live region together with the label, so that a footer appearing later falls
   * under the same announcements for screen readers.
   */
  LabelFooter?: ReactNode;
}

/** Fills a screen on which the member waits. */
export const SpinnerWithLabel = ({ label, LabelFooter }: Props) => (
  <View style={styles.screen}>
    <SpinningImage image={spinner} loopDuration={600} style={styles.spinner} />
    <View {...LIVE_REGION} style={styles.texts}>
      <AppText automationNodeName="Label" style={styles.label}>
        {label}
      </AppText>
      {LabelFooter}
    </View>
  </View>
);

/**
 * The content is centred vertically, so a change in the height of the texts would shift the
 * spinner too. The minimum height absorbs this for texts up to 120 high; anything taller moves it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Metrics.SPACING_XXXL },
  spinner: { width: Metrics.icons.large, height: Metrics.icons.large, tintColor: colors.green },
  // Room for the longest message: the spinner stays where it is.
  texts: { gap: Metrics.SPACING_XL, minHeight: 120, marginTop: Metrics.SPACING_XXXL },
  label: { ...Fonts.style.body, textAlign: 'center', color: colors['neutral-darkest'] },
});
