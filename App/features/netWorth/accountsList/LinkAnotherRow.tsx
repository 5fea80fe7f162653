/*
 * Draws a row with a plus and a blue text that calls onPress when pressed.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useDebouncedPress } from '@/components/buttons/useDebouncedPress';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { GLOBAL_ICONS } from '@/constants/icons';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { blue } = DesignTokens.colors;

/**
 * useDebouncedPress is a hook called while drawing: it must stay outside conditions, so that it
 * runs on each render. The text takes the room beside the icon, so a long one wraps within it.
 */
export const LinkAnotherRow = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable onPress={useDebouncedPress(onPress)} style={styles.row}>
    <QHImage source={GLOBAL_ICONS.plus} tintColor={blue} />
    <AppText style={styles.text}>{text}</AppText>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_SMALL,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_SMALL,
  },
  text: { ...Fonts.style.bodySmall, flex: 1, color: blue },
});
