/*
 * Shows a picture, a title and a message when there are no articles to list. It takes no props and
 * offers no action, so the owner decides when it fits and must handle a failed fetch separately.
 */
import { StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { LIVE_REGION } from '@/components/text/liveRegion';
import { noArticles } from '@/Images/articles';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

export const NoArticles = () => (
  <View {...LIVE_REGION} style={styles.container}>
    <QHImage automationNodeName="ErrorImage" source={noArticles} style={styles.picture} />
    <AppText automationNodeName="ErrorTitleText" accessibilityRole="header" style={styles.title}>
      {t('contentSearchScreenErrorTitle')}
    </AppText>
    <AppText automationNodeName="ErrorDescriptionText" style={styles.text}>
      {t('contentSearchScreenErrorMessage')}
    </AppText>
  </View>
);

/**
 * The container takes the height left under the search field and centres its content there. The
 * padding keeps longer translations off the screen's edges.
 */
const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: Metrics.SPACING_XL },
  picture: { marginBottom: Metrics.SPACING_XL },
  title: { ...Fonts.style.title, textAlign: 'center', color: colors['neutral-darkest'] },
  text: {
    ...Fonts.style.bodySmall,
    marginTop: Metrics.SPACING_XS,
    textAlign: 'center',
    color: colors['neutral-darker'],
  },
});
