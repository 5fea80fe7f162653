/*
 * Shows a card with a picture, a title made from the screen's component name, and a line saying
 * that it isn't built. The name comes from the navigation's own context, so one component can
 * serve under many names without any properties.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreen } from 'shell/navigation';
import { QHImage } from '@/components/images/QHImage';
import { Body } from '@/components/text/Body';
import { Title } from '@/components/text/Title';
import { draft } from '@/Images/states';
import { useCloseButton } from '@/navigation/useCloseButton';
import { useMenuButton } from '@/navigation/useMenuButton';
import { DesignTokens, Metrics } from '@/theme';

/** "NetWorthScreen" reads "Net worth". */
const toTitle = (componentName: string) => {
  // "CashFlowSetupScreen" loses its ending, then "hF" becomes "h f" and "wS" becomes "w s", which
  // gives "Cash flow setup". Capitals in a row stay joined, as a break needs a small letter before
  // the capital.
  const words = componentName
    .replace(/Screen$/, '')
    .replace(/([a-z])([A-Z])/g, (_, end, start) => `${end} ${start.toLowerCase()}`);
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/** Holds the place of a screen that is still to come. */
export function UnbuiltScreen() {
  const { componentName } = useScreen();
  // Some draw under their bars: the card stands in the middle between them on all.
  const { top, bottom } = useSafeAreaInsets();
  useMenuButton();
  useCloseButton();
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <View style={styles.card}>
        <QHImage source={draft} style={styles.picture} />
        <Title size="LG" color="neutral-darkest" style={styles.text}>
          {toTitle(componentName)}
        </Title>
        <Body color="neutral-darker" style={styles.text}>
          Not built yet
        </Body>
      </View>
    </View>
  );
}

/**
 * Centring the card's children places their boxes only; a title that wraps needs textAlign as well
 * to have its lines centred.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center' },
  card: {
    alignItems: 'center',
    gap: Metrics.SPACING_XXS,
    margin: Metrics.SPACING_MEDIUM,
    padding: Metrics.SPACING_XL,
    borderWidth: Metrics.standardBorderWidth,
    borderColor: DesignTokens.colors['neutral-lighter'],
    borderRadius: Metrics.largeBorderRadius,
  },
  picture: { marginBottom: Metrics.SPACING_MEDIUM },
  text: { textAlign: 'center' },
});
