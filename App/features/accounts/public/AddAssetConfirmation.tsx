/*
 * Fills the screen with a check mark, the signed amount and a message that names the asset, above
 * a button to close it. The sign is written apart from the number, which is formatted from its
 * absolute value: -1200 gives a minus, a space and then 1200 as currency, so no second minus can
 * appear. Zero counts as a gain and gets a plus.
 */
import { StyleSheet, View } from 'react-native';
import { readerStart } from 'shell/navigation';
import { Button } from '@/components/buttons/Button';
import { ButtonTypes } from '@/components/buttons/ButtonTypes';
import { QHImage } from '@/components/images/QHImage';
import { AppText } from '@/components/text/AppText';
import { GLOBAL_ICONS } from '@/constants/icons';
import { formatCurrency } from '@/formatters';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  /** Dollars; a debt is negative. */
  amount: number;
  /**
   * Put into the translated message, so it should read well within a sentence.
   */
  name: string;
  /**
   * Called without arguments, so a handler with optional parameters doesn't receive the press
   * event by mistake.
   */
  onPress: () => void;
}

/** Says by how much the net worth has just moved, and why. */
export const AddAssetConfirmation = ({ amount, name, onPress }: Props) => (
  <View style={styles.screen}>
    <View style={styles.content}>
      <QHImage source={GLOBAL_ICONS.check} style={styles.check} />
      <AppText ref={readerStart} accessible accessibilityRole="header" style={styles.amount}>
        {`${amount < 0 ? '-' : '+'} ${formatCurrency(Math.abs(amount))}`}
      </AppText>
      <AppText style={styles.message}>{t('addAssetConfirmationMessage', { name })}</AppText>
    </View>
    <Button type={ButtonTypes.Light} onPress={() => onPress()}>
      {t('close')}
    </Button>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['green-dark'] },
  content: { flex: 1, alignItems: 'center', marginTop: 100, marginHorizontal: 2 * Metrics.SPACING_MEDIUM },
  check: { width: Metrics.icons.large, height: Metrics.icons.large, tintColor: colors.white },
  amount: {
    ...Fonts.style.titleXl,
    color: colors.white,
    marginTop: Metrics.SPACING_MEDIUM,
    marginBottom: Metrics.SPACING_XXL,
  },
  message: { ...Fonts.style.title, color: colors.white, textAlign: 'center' },
});
