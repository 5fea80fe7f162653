/*
 * Lays a thin line over the bar and a caret under it, both at the given percentage. It is
 * positioned absolutely, so the parent decides the height and what 100 percent means. At 0 only
 * the caret is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { downwardArrow } from '@/Images/globalIcons';
import { DesignTokens } from '@/theme';

const { colors } = DesignTokens;
/**
 * The size also places the marker: it is 8 wide and moved 4 to the left, so its middle meets the
 * percentage, and the caret hangs 5 below the bar.
 */
const CARET = { width: 8, height: 5 };

/** Marks on the month's bar where the income ends. */
export const EstimatedIncomeLine = ({ estimatedIncomePercent }: { estimatedIncomePercent: number }) => (
  <View style={[styles.marker, { left: `${estimatedIncomePercent}%` }]}>
    {estimatedIncomePercent > 0 && <View style={styles.line} />}
    <View style={styles.caret}>
      <QHImage
        automationNodeName="Arrow"
        source={downwardArrow}
        resizeMode="stretch"
        tintColor={colors['neutral-darker']}
        style={CARET}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  marker: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: CARET.width,
    marginLeft: -CARET.width / 2,
    alignItems: 'center',
  },
  line: { flex: 1, width: 1, backgroundColor: colors.white },
  caret: { position: 'absolute', bottom: -CARET.height, transform: [{ rotate: '180deg' }] },
});
