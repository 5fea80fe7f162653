/*
 * Draws the result of `validatePassword` as three rules inside one text; the checking itself
 * happens elsewhere.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import type { validatePassword } from '@/components/forms/validators';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

/**
 * Tied to the return type of the validator, so a flag renamed there becomes a type error here.
 */
interface Props extends ReturnType<typeof validatePassword> {
  style?: StyleProp<TextStyle>;
}

/** The rules for a new password. Each turns green when it is met, with a tick for whom colours say little. */
export function PasswordRequirementsView({
  minCharsSatisfied,
  uppercaseSatisfied,
  specialCharSatisfied,
  style,
}: Props) {
  // JSX drops the line breaks between the rules, so any gap between them has to come from the
  // translated strings.
  return (
    <AppText style={[styles.rules, style]}>
      <Rule isMet={minCharsSatisfied}>{t('pwMinCharsRequirement')}</Rule>
      <Rule isMet={uppercaseSatisfied}>{t('pwUppercaseRequirement')}</Rule>
      <Rule isMet={specialCharSatisfied}>{t('pwSpecialCharRequirement')}</Rule>
    </AppText>
  );
}

/**
 * An unmet rule gets no style and inherits the colour of the outer text. The no-break space keeps
 * the tick on one line with the first word.
 */
const Rule = ({ isMet, children }: { isMet: boolean; children: string }) => (
  <Text style={isMet && styles.met}>{isMet ? `✓\u00a0${children}` : children}</Text>
);

const { colors } = DesignTokens;

const styles = StyleSheet.create({
  rules: { ...Fonts.style.bodyXs, marginHorizontal: Metrics.SPACING_MEDIUM, color: colors['neutral-darker'] },
  met: { color: colors.green },
});
