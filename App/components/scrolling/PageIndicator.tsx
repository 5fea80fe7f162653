/*
 * Draws a centred row of round dots from the props alone: the parent says which page is current,
 * and a change there only moves the colour.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLegacyAutomationLabelProps } from '@/components/automation';
import { DesignTokens } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  totalPages: number;
  /**
   * Counted from zero: with three pages 0 to 2 colour a dot, while 3 leaves them all neutral.
   */
  currentPage: number;
  bulletColor?: string;
  /**
   * The diameter. Half of it is the corner radius, which makes the dot round.
   */
  bulletSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** A dot for each page, with the current one in colour. */
export const PageIndicator = ({ totalPages, currentPage, bulletColor = colors.blue, bulletSize = 6, style }: Props) => (
  <View style={[styles.row, style]}>
    {Array.from({ length: totalPages }, (_, page) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
        key={page}
        {...getLegacyAutomationLabelProps('pageIndicator', page)}
        style={{
          width: bulletSize,
          height: bulletSize,
          borderRadius: bulletSize / 2,
          backgroundColor: page === currentPage ? bulletColor : colors['neutral-lighter'],
        }}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center', gap: 5 } });
