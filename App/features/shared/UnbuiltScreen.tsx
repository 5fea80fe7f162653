/*
 * Shows the component name that the navigation gives for the current screen, above a fixed note,
 * so that one component can stand in for several screens and they can still be told apart.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useScreen } from 'shell/navigation';
import { DesignTokens, Fonts, Metrics } from '@/components/theme';
import { useCloseButton } from '@/navigation/useCloseButton';
import { useMenuButton } from '@/navigation/useMenuButton';

/** Holds the place of a screen that is still to come. */
export function UnbuiltScreen() {
  const { componentName } = useScreen();
  // Both hooks are called for their effect alone; nothing they return is used here.
  useMenuButton();
  useCloseButton();
  return (
    <View style={styles.screen}>
      <View style={styles.card}>
        <Text style={styles.name}>{componentName}</Text>
        <Text style={styles.note}>Not built yet</Text>
      </View>
    </View>
  );
}

/**
 * Has to come before the style sheet, which reads it while the module loads.
 */
const { colors } = DesignTokens;

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: Metrics.SPACING_MEDIUM },
  card: {
    gap: Metrics.SPACING_XXS,
    padding: Metrics.SPACING_XL,
    borderRadius: Metrics.largeBorderRadius,
    backgroundColor: colors['neutral-lightest'],
  },
  name: { ...Fonts.style.titleSmall, color: colors['neutral-darkest'], textAlign: 'center' },
  note: { ...Fonts.style.bodySmall, color: colors['neutral-darker'], textAlign: 'center' },
});
