/*
 * Shows the large total of a tile with a subtitle beneath it. Both the breakdown tiles and the net
 * worth tile use it, which keeps their totals alike.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { formatValue } from '../public/formatValue';

interface Props {
  total?: number | null;
  subtitle: string;
  /**
   * Debts come in as positive amounts, so the caller has to ask for the minus sign here.
   */
  shouldAddNegativeSignToTotal?: boolean;
  /**
   * Lets the net worth tile give its total a node name of its own.
   */
  totalNodeName?: string;
}

export const AccountTypeBreakdownHeader = ({
  total,
  subtitle,
  shouldAddNegativeSignToTotal,
  totalNodeName = 'TotalValue',
}: Props) => (
  <View style={styles.header}>
    <AppText automationNodeName={totalNodeName} style={Fonts.style.titleLarge}>
      {formatValue(total, shouldAddNegativeSignToTotal)}
    </AppText>
    <AppText automationNodeName="Subtitle" style={styles.subtitle}>
      {subtitle}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  header: { marginBottom: Metrics.SPACING_MEDIUM },
  subtitle: { ...Fonts.style.bodySmall, color: DesignTokens.colors['neutral-darker'] },
});
