/*
 * Draws the head of a card, with the title and an optional subtitle on one side and an optional
 * count badge on the other.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { getLegacyAutomationLabelProps } from '@/components/automation';
import { AppText } from '@/components/text/AppText';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';

const { colors } = DesignTokens;

interface Props {
  title: string;
  subtitle?: string;
  /**
   * Zero hides the badge just as a missing count does. The ternary matters here, as && would leave
   * a bare 0 inside the View.
   */
  badgeCount?: number;
  /**
   * Has no effect without a count, since it only recolours the badge.
   */
  badgeIsUrgent?: boolean;
  /**
   * Comes after the base style in the array, so its values win.
   */
  titleTextStyle?: StyleProp<TextStyle>;
}

export const CardHeader = ({ title, subtitle, badgeCount, badgeIsUrgent = false, titleTextStyle }: Props) => (
  <View style={styles.header}>
    <View style={ApplicationStyles.flex1}>
      <AppText
        {...getLegacyAutomationLabelProps('creditScoreCardTitle')}
        accessibilityRole="header"
        style={[creditStyles.subtitle, titleTextStyle]}
      >
        {title}
      </AppText>
      {subtitle ? (
        <AppText {...getLegacyAutomationLabelProps('creditScoreCardSubtitle')} style={creditStyles.note}>
          {subtitle}
        </AppText>
      ) : null}
    </View>
    {badgeCount ? <AppText style={[styles.badge, badgeIsUrgent && styles.urgent]}>{badgeCount}</AppText> : null}
  </View>
);

/**
 * Serves as line height and minimum width, with half of it as radius: one digit sits in a circle,
 * and a longer count widens it to a pill.
 */
const BADGE_SIZE = Metrics.icons.small;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: Metrics.SPACING_MEDIUM,
    paddingTop: Metrics.SPACING_XL,
  },
  badge: {
    ...Fonts.style.bodyXs,
    minWidth: BADGE_SIZE,
    lineHeight: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    overflow: 'hidden',
    textAlign: 'center',
    color: colors.blue,
    backgroundColor: colors['neutral-lightest'],
  },
  urgent: { color: colors.white, backgroundColor: colors.red },
});
