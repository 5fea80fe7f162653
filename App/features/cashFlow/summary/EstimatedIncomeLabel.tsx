/*
 * Sets the text for the estimated income beneath the bar, relative to the mark at the same
 * percentage. Below 50 the text starts at the mark and runs to the right; from 50 on it sits in a
 * box as wide as the percentage and ends at the box's right edge. With an edit handler the text
 * becomes a button with an icon, otherwise it is plain text.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { formatCurrency } from '@/formatters';
import { edit } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;
/**
 * Sets the icon's size and also how far it is moved past the mark, so the two stay in step.
 */
const ICON_SIZE = 18;

interface Props {
  /**
   * A share of the bar's width from 0 to 100, used directly as a margin or a width.
   */
  estimatedIncomePercent: number;
  estimatedIncome: number;
  hideEstimatedIncomeValue?: boolean;
  onPressEdit?: () => void;
}

/** Names the income under its mark on the bar, on the side that has more room. */
export function EstimatedIncomeLabel({
  estimatedIncomePercent: percent,
  estimatedIncome,
  hideEstimatedIncomeValue = false,
  onPressEdit,
}: Props) {
  const text = hideEstimatedIncomeValue
    ? t('estimatedIncomeShortLabelNoNumber')
    : t('estimatedIncomeShortLabel', { income: formatCurrency(estimatedIncome) });
  const label = (
    <AppText automationNodeName="EstimatedIncome" numberOfLines={1} style={styles.text}>
      {text}
    </AppText>
  );
  // At 70 percent the text should end at the mark, so a negative margin pushes the icon beyond it.
  // At 100 the bar ends there and has no room to the right, so the icon stays inside.
  const isLeftSided = percent >= 50 && percent < 100;

  return (
    <View style={[styles.row, { marginTop: percent < 100 ? Metrics.SPACING_SMALL : Metrics.SPACING_XS }]}>
      <View
        style={
          percent < 50
            ? { marginLeft: `${percent}%` }
            : { width: `${percent}%`, flexDirection: 'row', justifyContent: 'flex-end' }
        }
      >
        {onPressEdit ? (
          <Touchable
            hitSlop={Metrics.defaultHitSlop}
            onPress={() => onPressEdit()}
            style={[styles.button, isLeftSided && styles.iconPastMark]}
          >
            {label}
            <QHImage automationNodeName="EditIcon" source={edit} tintColor={colors.blue} style={styles.icon} />
          </Touchable>
        ) : (
          label
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XXS },
  iconPastMark: { marginRight: -(ICON_SIZE + Metrics.SPACING_XXXS) },
  text: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
});
