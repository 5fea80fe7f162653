/*
 * Lays out a score summary: the TransUnion logo in the top right corner and the children centred
 * below some padding.
 */
import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { getLegacyAutomationLabelProps } from '@/components/automation';
import { QHImage } from '@/components/images/QHImage';
import { transUnionLogo } from '@/Images/credit';
import { Metrics } from '@/theme';

interface Props {
  transUnionLogoColor?: ColorValue;
  children?: ReactNode;
}

export const CreditScoreReportSummaryWrapper = ({ transUnionLogoColor, children }: Props) => (
  <View>
    <QHImage
      automationNodeName="creditScoreSummaryWrapperTU"
      source={transUnionLogo}
      tintColor={transUnionLogoColor}
      style={styles.logo}
    />
    <View {...getLegacyAutomationLabelProps('scoreGaugeContainer')} style={styles.content}>
      {children}
    </View>
  </View>
);

/**
 * The logo is positioned absolutely and takes no space, so the children are centred on the full
 * width. The top padding is what moves them down from the logo's edge.
 */
const styles = StyleSheet.create({
  logo: { position: 'absolute', top: 0, right: 0 },
  content: { alignItems: 'center', paddingTop: Metrics.SPACING_XL },
});
