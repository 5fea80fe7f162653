/*
 * Draws a green banner with a text and an arrow and reports its impression; activeOpacity 1 keeps
 * it from fading under a finger, which would suggest that the press did something.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Ionicons } from '@/components/images/Ionicons';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

/** There is no screen of saving recommendations, so a press leads nowhere. */
export const NetWorthGrowYourMoneyCell = () => (
  <ImpressionWrapper
    eventType="element_impression"
    entityName="grow_your_money"
    payload={{ section_name: 'banner' }}
    shouldFlexContainer={false}
  >
    <Touchable activeOpacity={1} style={styles.banner}>
      <AppText style={styles.text}>{t('netWorthGrowYourMoneyCellText')}</AppText>
      <Ionicons automationNodeName="Arrow" name="chevron-forward" size={Metrics.icons.smaller} color={colors.white} />
    </Touchable>
  </ImpressionWrapper>
);

/**
 * With flex 1 the text takes the width that the arrow leaves, so a long translation wraps and
 * doesn't push the arrow off the row.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_SMALL,
    backgroundColor: colors.green,
  },
  text: { ...Fonts.style.bodySmall, flex: 1, color: colors.white },
});
