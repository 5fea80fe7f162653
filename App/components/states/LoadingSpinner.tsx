/*
 * Draws a turning icon with an optional text beside it and another under it, and presents them to
 * screen readers as one progress bar. What is read out is the text beside the icon, else the one
 * under it, else a general word for loading, so a spinner without texts still has a name.
 */
import { memo } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { spinner } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { SpinningImage } from '../images/SpinningImage';
import { AppText } from '../text/AppText';

const { colors } = DesignTokens;

interface Props {
  /** Under the spinner. It takes no room of its own. */
  label?: string;
  /** Beside the spinner. */
  inlineLabel?: string;
  /**
   * Comes after the spinner's own style, so it can replace the green tint.
   */
  iconStyle?: StyleProp<ImageStyle>;
}

/** Something is on its way. Stands in the middle of the room that it gets. */
export const LoadingSpinner = memo(function LoadingSpinner({ label, inlineLabel, iconStyle }: Props) {
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={inlineLabel ?? label ?? t('loading')}
      style={styles.container}
    >
      <View style={styles.row}>
        <SpinningImage image={spinner} loopDuration={600} style={[styles.icon, iconStyle]} />
        {inlineLabel ? <AppText style={styles.inlineLabel}>{inlineLabel}</AppText> : null}
        {label ? <AppText style={styles.label}>{label}</AppText> : null}
      </View>
    </View>
  );
});

/**
 * The label's top of 100% is measured from the row, so it hangs just below it. As it is positioned
 * absolutely, the spinner stands at the same height with or without it.
 */
const styles = StyleSheet.create({
  container: { flex: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { tintColor: colors.green },
  inlineLabel: { ...Fonts.style.body, color: colors.green, marginStart: Metrics.SPACING_MEDIUM },
  label: {
    ...Fonts.style.body,
    position: 'absolute',
    top: '100%',
    width: '100%',
    marginTop: Metrics.SPACING_MEDIUM,
    textAlign: 'center',
    color: colors['neutral-darker'],
  },
});
