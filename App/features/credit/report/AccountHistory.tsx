/*
 * Draws a table of payment codes, with a row for each month and a column for each of three years.
 * AccountHistory lays out the grid and picks the code for each place, and PayBadge turns it into a
 * blank, a check mark or a badge to press. A press goes back up with the raw code, so the caller
 * decides what to show.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Ionicons } from '@/components/images/Ionicons';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';
import { MONTH_NAMES } from '../shared/monthNames';
import { PAYMENT_CODE_TEXTS } from './PaymentCodeModal';
import { PAYMENT_CODES, PAYMENT_CODES_MAPPING } from './paymentCodes';

const { colors } = DesignTokens;

/** Of the texts: four columns have to fit. */
const MAX_SCALE = 1.4;

interface Props {
  /** The codes of twelve months for this year and the two before it, this year last. */
  history: readonly (readonly (string | null)[])[];
  /**
   * Gets the code as it stands in `history`, not the text on the badge.
   */
  onBadgePress: (code: string) => void;
}

export function AccountHistory({ history, onBadgePress }: Props) {
  // The columns follow the device's clock and `history` is matched to them by position alone. In
  // 2025 they are 2023, 2024 and 2025, and `history[2][0]` fills the first month of 2025. A year
  // or month that the list lacks stays blank.
  const thisYear = new Date().getFullYear();
  const years = [thisYear - 2, thisYear - 1, thisYear];
  return (
    <View style={styles.history}>
      <AppText accessibilityRole="header" style={[creditStyles.subtitle, styles.title]}>
        {t('accountHistoryTitle')}
      </AppText>
      <View style={styles.row}>
        <View style={styles.slot} />
        {years.map((year) => (
          <AppText
            key={year}
            maxFontSizeMultiplier={MAX_SCALE}
            style={[creditStyles.note, creditStyles.centered, styles.slot]}
          >
            {year}
          </AppText>
        ))}
      </View>
      {MONTH_NAMES.map((month, monthIndex) => (
        <View key={month} style={styles.row}>
          <AppText maxFontSizeMultiplier={MAX_SCALE} style={[creditStyles.note, styles.slot]}>
            {month}
          </AppText>
          {years.map((year, yearIndex) => (
            <PayBadge
              key={year}
              status={history[yearIndex]?.[monthIndex]}
              when={`${month} ${year}`}
              onPress={onBadgePress}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

interface BadgeProps {
  status?: string | null;
  /** For screen readers. */
  when: string;
  onPress: (code: string) => void;
}

/**
 * Only a code other than the current one can be pressed; a check mark has nothing more to explain.
 */
function PayBadge({ status, when, onPress }: BadgeProps) {
  // The blank keeps its width, or the badges after it would slide into the wrong year.
  if (!status) return <View style={styles.slot} />;
  if (status === PAYMENT_CODES.CURRENT) {
    return (
      <View
        accessible
        role="img"
        accessibilityLabel={`${when}: ${t('current')}`}
        style={[styles.slot, styles.badge, styles.current]}
      >
        <Ionicons name="checkmark" size={Metrics.icons.smaller} color={colors.white} />
      </View>
    );
  }
  // A code without a mapping is shown as it is. If it has no title either, `filter` drops the gap,
  // so the spoken label doesn't end in a stray comma.
  const badge = PAYMENT_CODES_MAPPING[status] ?? status;
  return (
    <Touchable
      accessibilityLabel={[`${when}: ${badge}`, PAYMENT_CODE_TEXTS[status]?.title].filter(Boolean).join(', ')}
      backgroundColor={status === PAYMENT_CODES.UNKNOWN_PAYMENT_HISTORY ? colors['neutral-darker'] : colors.red}
      style={[styles.slot, styles.badge]}
      onPress={() => onPress(status)}
    >
      <AppText maxFontSizeMultiplier={MAX_SCALE} style={styles.code}>
        {badge}
      </AppText>
    </Touchable>
  );
}

/**
 * The same `slot` width in the month names, the empty corner, the years and the badges keeps the
 * columns in line. Four slots take 4 × 54 = 216, and `space-between` shares out the rest of the
 * row.
 */
const styles = StyleSheet.create({
  history: { paddingVertical: Metrics.SPACING_LARGE, gap: Metrics.SPACING_XXS },
  title: { marginBottom: Metrics.SPACING_XS },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  slot: { width: 54 },
  badge: { height: 24, borderRadius: 3, alignItems: 'center', justifyContent: 'center' },
  current: { backgroundColor: colors['green-light'] },
  code: { ...Fonts.style.bodyXs, fontWeight: Fonts.weight.bold, color: colors.white },
});
