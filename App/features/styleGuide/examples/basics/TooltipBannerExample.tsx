/*
 * Shows tooltip banners with different arrows, close buttons and ways of lying over their content.
 * BANNERS holds the properties, and each banner wraps the same grey box of text, so that only the
 * banner differs.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Metrics } from '@/theme';
import { TooltipBanner } from '../../components/TooltipBanner';

/**
 * The text doubles as the React key below, so no two banners may share it. Flags that are left out
 * reach TooltipBanner as undefined.
 */
const BANNERS: ComponentProps<typeof TooltipBanner>[] = [
  { displayText: 'Pointing at some random text', showArrow: true, showCloseButton: true, arrowLocation: 15 },
  {
    displayText: '"hovering" over some random text',
    showArrow: true,
    hoverOverChild: true,
    showCloseButton: true,
    arrowLocation: 35,
  },
  { displayText: 'No close button', showArrow: true, hoverOverChild: true, arrowLocation: 35 },
  { displayText: 'No arrow', showCloseButton: true, arrowLocation: 75 },
];

export const TooltipBannerExample = () => (
  <View style={styles.page}>
    {BANNERS.map((banner) => (
      <View key={banner.displayText} style={styles.roomForBanner}>
        <TooltipBanner {...banner}>
          <View style={styles.box}>
            <AppText>Some random text</AppText>
          </View>
        </TooltipBanner>
      </View>
    ))}
  </View>
);
TooltipBannerExample.displayName = 'Tooltip Banner Example';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: DesignTokens.colors.blue },
  roomForBanner: { paddingTop: 100 },
  box: { padding: Metrics.SPACING_MEDIUM, backgroundColor: '#CCCCCC' },
});
