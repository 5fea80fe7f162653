/*
 * Tells the member that the wallet is empty, with a picture above a title and subtitle.
 */
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { myWalletEmptyState } from '@/Images/wallet';
import { t } from '@/i18n';
import { Metrics } from '@/theme';

export const MyWalletEmptyState = () => (
  <View style={styles.container}>
    <QHImage automationNodeName="myWalletEmptyStateImage" source={myWalletEmptyState} style={styles.picture} />
    <TitleSubtitleView title={t('myWalletEmptyStateTitle')} subtitle={t('myWalletEmptyStateSubtitle')} />
  </View>
);

/**
 * Sizes come from the screen as measured when the module loads. On one of 400 by 800 the picture
 * is 200 square and starts 80 down.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', gap: Metrics.SPACING_XXXXXL, marginTop: Metrics.screenHeight / 10 },
  picture: { width: Metrics.screenWidth / 2, height: Metrics.screenWidth / 2 },
});
