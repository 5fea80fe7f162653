import { StyleSheet, View } from 'react-native';
import { Navigation, ScreenConfig, useScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { CreditCheckLoadingScreen } from '@/features/tuActivation/public/CreditCheckLoadingScreen';
import { type ColorToken, DesignTokens, Metrics } from '@/theme';
import { StoriesController } from './StoriesController';

const { colors } = DesignTokens;
const logger = createNamedLogger('MoneyInReviewScreen');

const panel = (color: ColorToken) => <View key={color} style={{ flex: 1, backgroundColor: colors[color] }} />;

const STORIES = [
  <CreditCheckLoadingScreen key="credit-check" />,
  panel('red-lighter'),
  panel('blue-lighter'),
  panel('green-lighter'),
];

export function MoneyInReviewScreen() {
  const { containerId } = useScreen();
  // A link may push it onto the modal of a flow, which stays.
  const leave = () => {
    Navigation.back(containerId).catch((error) => logger.error('the stories stay open', error));
  };
  return (
    <ScreenConfig topBar={{ hidden: true }} drawUnderSystemStatusBar style={styles.screen}>
      <StoriesController ContentNodes={STORIES} onClose={leave} />
    </ScreenConfig>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: Metrics.statusBarHeight, backgroundColor: colors['neutral-darkest'] },
});
