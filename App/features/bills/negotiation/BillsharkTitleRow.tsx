/*
 * Draws a title with the partner's logo beside it, and marks the title as a header for screen
 * readers.
 */
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { BILLSHARK_IMAGES } from './billsharkImages';

/** The heading of a negotiation's screens, with the partner's logo. */
export const BillsharkTitleRow = ({ title }: { title: string }) => (
  <View style={styles.row}>
    <AppText accessibilityRole="header" style={styles.title}>
      {title}
    </AppText>
    <QHImage source={BILLSHARK_IMAGES.logo} resizeMode="contain" style={styles.logo} />
  </View>
);

/**
 * The title's width is a fixed share of the screen, 273 on one 390 wide, so a long title wraps and
 * leaves the logo its place.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    margin: Metrics.SPACING_MEDIUM,
    marginBottom: Metrics.SPACING_XL,
  },
  title: { ...Fonts.style.title, width: 0.7 * Metrics.screenWidth, color: DesignTokens.colors['neutral-darkest'] },
  logo: { width: Metrics.images.large, height: Metrics.images.large },
});
