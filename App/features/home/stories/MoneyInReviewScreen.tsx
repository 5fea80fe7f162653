/*
 * Shows a fixed set of full-screen stories and leaves the screen when they are closed.
 */
import { StyleSheet, View } from 'react-native';
import { ScreenConfig } from 'shell/navigation';
import { CreditCheckLoadingScreen } from '@/features/tuActivation/public/CreditCheckLoadingScreen';
import { useNavigate } from '@/navigation/useNavigate';
import { type ColorToken, DesignTokens, Metrics } from '@/theme';
import { StoriesController } from './StoriesController';

const { colors } = DesignTokens;

const panel = (color: ColorToken) => <View key={color} style={{ flex: 1, backgroundColor: colors[color] }} />;

/**
 * The nodes are made once, and their different keys make React mount a fresh panel for each story.
 */
const STORIES = [
  <CreditCheckLoadingScreen key="credit-check" />,
  panel('red-lighter'),
  panel('blue-lighter'),
  panel('green-lighter'),
];

export function MoneyInReviewScreen() {
  // A link may push it onto the modal of a flow, which stays.
  const { leave } = useNavigate();
  return (
    <ScreenConfig topBar={{ hidden: true }} drawUnderSystemStatusBar style={styles.screen}>
      <StoriesController ContentNodes={STORIES} onClose={leave} />
    </ScreenConfig>
  );
}

/**
 * The screen is drawn under the system status bar, so this padding keeps the stories clear of it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: Metrics.statusBarHeight, backgroundColor: colors['neutral-darkest'] },
});
