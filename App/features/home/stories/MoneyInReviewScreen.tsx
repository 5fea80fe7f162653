import { StyleSheet, View } from 'react-native';
import { Navigation, ScreenConfig, useScreen } from 'shell/navigation';
import { CreditCheckLoadingScreen } from '@/features/tuActivation/public/CreditCheckLoadingScreen';
import { useNavigate } from '@/navigation/useNavigate';
import { type ColorToken, DesignTokens, Metrics } from '@/theme';
import { StoriesController } from './StoriesController';

const { colors } = DesignTokens;

const panel = (color: ColorToken) => <View key={color} style={{ flex: 1, backgroundColor: colors[color] }} />;

const STORIES = [
  <CreditCheckLoadingScreen key="credit-check" />,
  panel('red-lighter'),
  panel('blue-lighter'),
  panel('green-lighter'),
];

export function MoneyInReviewScreen() {
  const { containerId } = useScreen();
  const { close, goBack } = useNavigate();
  // A link pushes it onto a tab, where there is no modal to dismiss.
  const leave = () => (Navigation.isModal(containerId) ? close() : goBack());
  return (
    <ScreenConfig topBar={{ hidden: true }} drawUnderSystemStatusBar style={styles.screen}>
      <StoriesController ContentNodes={STORIES} onClose={leave} />
    </ScreenConfig>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: Metrics.statusBarHeight, backgroundColor: colors['neutral-darkest'] },
});
