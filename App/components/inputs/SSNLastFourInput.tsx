/*
 * Asks for the last digits of the number behind a lock and a row of x's that stand for the digits
 * not asked for. The label is drawn here, with an optional tooltip beside it, and reaches the text
 * field only as its `aria-label`. The caller's props go over the defaults such as keyboard and
 * length, but `secureTextEntry` comes after them and cannot be switched off.
 */
import { StyleSheet, View } from 'react-native';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { lock } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { SSNLength3 } from '../forms/validators';
import { QHImage } from '../images/QHImage';
import { LabelInlineToolTip } from '../overlays/LabelInlineToolTip';
import { AppText } from '../text/AppText';
import { QHTextInputV2, type QHTextInputV2Props } from './QHTextInputV2';

interface Props extends Omit<QHTextInputV2Props, 'label' | 'onChangeText'> {
  /**
   * Required, because the text field then shows `value` and not its own text: the owner must give
   * back what it hears.
   */
  onChangeText: (digits: string) => void;
  /** Why we ask. */
  tooltipText?: string;
}

/** The end of a social security number. Nobody can read it over the member's shoulder. */
export const SSNLastFourInput = ({ tooltipText, ...inputProps }: Props) => (
  <View>
    <View style={[styles.row, styles.labelRow]}>
      <AppText style={styles.label}>{t('shortSSNLabel')}</AppText>
      {tooltipText ? (
        <LabelInlineToolTip title={t('shortSSNLabel')} tooltipText={tooltipText} type={TOOLTIP_TYPES.SSN_LAST_FOUR} />
      ) : null}
    </View>
    <View style={[styles.row, styles.underLabel]}>
      <QHImage source={lock} style={styles.lock} />
      {/* Large digits need its room. */}
      <AppText aria-hidden allowFontScaling={false} style={styles.hiddenDigits}>
        x x x - x x -
      </AppText>
      <View style={styles.box}>
        <QHTextInputV2
          aria-label={t('shortSSNLabel')}
          accessibilityLabel="shortSSNInput"
          keyboardType={ApplicationStyles.numericKeyboardType}
          autoComplete="off"
          maxLength={SSNLength3}
          {...inputProps}
          secureTextEntry
        />
      </View>
    </View>
  </View>
);

/**
 * The negative margin pulls the input up under the label row. `zIndex` keeps the tooltip above it,
 * and `box-none` lets touches beside the label and tooltip through to the input. The lock's
 * negative start margin cancels its padding, so the picture lines up with the label's left edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // The input reaches up to it.
  labelRow: { zIndex: 1, pointerEvents: 'box-none' },
  label: { ...Fonts.style.bodySmall, color: DesignTokens.colors['neutral-darkest'] },
  underLabel: { marginTop: -Metrics.SPACING_SMALL },
  lock: {
    width: 48,
    height: 48,
    padding: Metrics.SPACING_SMALL,
    marginStart: -Metrics.SPACING_SMALL,
    marginBottom: Metrics.SPACING_XS,
  },
  hiddenDigits: { ...Fonts.style.body, marginBottom: Metrics.SPACING_XS, color: DesignTokens.colors['neutral-darker'] },
  box: { flex: 1, marginStart: Metrics.SPACING_XS },
});
