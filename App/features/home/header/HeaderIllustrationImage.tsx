import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import {
  HEADER_HEIGHT,
  HOME_SKY,
  memberHomeHeaderIllustration,
  memberHomeHeaderIllustrationTablet,
} from '@/Images/memberHome';
import type { Picture } from '@/Images/picture';
import { Metrics, Responsive } from '@/theme';

interface IllustrationConfig {
  imageSource: Picture;
  /** Goes on above the picture, where a list that is pulled down shows it. */
  backgroundColor: string;
}

const HOME_ILLUSTRATION: IllustrationConfig = {
  imageSource: Responsive.tabletScreen ? memberHomeHeaderIllustrationTablet : memberHomeHeaderIllustration,
  backgroundColor: HOME_SKY,
};

/** Lies behind the top of its parent, which begins at the top of the screen. The picture begins with the top bar. */
export const HeaderIllustrationImage = ({
  illustrationConfig = HOME_ILLUSTRATION,
}: {
  illustrationConfig?: IllustrationConfig;
}) => (
  <View style={styles.block}>
    <View style={[styles.sky, { backgroundColor: illustrationConfig.backgroundColor }]} />
    <QHImage
      automationNodeName="BackgroundImage"
      source={illustrationConfig.imageSource}
      resizeMode="stretch"
      style={styles.picture}
    />
  </View>
);

const styles = StyleSheet.create({
  block: {
    position: 'absolute',
    top: Metrics.statusBarHeight - Metrics.screenHeight,
    left: 0,
    right: 0,
    pointerEvents: 'none',
  },
  sky: { height: Metrics.screenHeight },
  picture: { width: '100%', height: HEADER_HEIGHT },
});
