/*
 * Draws a white box with rounded corners and a thin border around the children it is given, with a
 * shadow made in one of two ways according to the platform.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAndroid } from 'shell/platform';
import { DesignTokens, Metrics } from '@/theme';
import { elevated } from '@/theme/elevated';

const { colors } = DesignTokens;

/** Frames an example. Screen readers leave it out: its figures are nobody's. */
export const FtueCard = ({ children }: { children: ReactNode }) => (
  <View aria-hidden style={styles.card}>
    {children}
  </View>
);

/**
 * The shadow props have no effect on the older Android view system, so Android takes its shadow
 * from `elevated(4)`. The background must stay opaque, as a shadow is otherwise cast by the
 * content and not by the box.
 */
const styles = StyleSheet.create({
  card: {
    gap: Metrics.SPACING_MEDIUM,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_XL,
    borderWidth: Metrics.hairlineBorderWidth,
    borderColor: colors['neutral-lightest'],
    borderRadius: Metrics.standardBorderRadius,
    backgroundColor: colors.white,
    ...(isAndroid
      ? elevated(4)
      : {
          shadowColor: colors['neutral-lighter'],
          shadowOpacity: 0.4,
          shadowRadius: 4,
          shadowOffset: { width: 0, height: 4 },
        }),
  },
});
