/*
 * Shows the three password rules as nested texts, each coloured by its own flag, in a style the
 * caller can extend.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { AppText } from '@/components/AppText';
import type { validatePassword } from '@/components/forms/validators';
import { DesignTokens, Fonts, Metrics } from '@/components/theme';
import { t } from '@/i18n';

/**
 * The flags are whatever `validatePassword` returns, so a result of it can be spread into the
 * props, and a change to its result reaches this view through the types.
 */
interface Props extends ReturnType<typeof validatePassword> {
  style?: StyleProp<TextStyle>;
}

/** The rules for a new password. Each turns green when it is met. */
export function PasswordRequirementsView({
  minCharsSatisfied,
  uppercaseSatisfied,
  specialCharSatisfied,
  style,
}: Props) {
  // A flag that is false yields `false` as the style, which React Native ignores, so the rule
  // keeps the dark colour of `rules`.
  return (
    <AppText style={[styles.rules, style]}>
      <Text style={minCharsSatisfied && styles.met}>{t('pwMinCharsRequirement')}</Text>
      <Text style={uppercaseSatisfied && styles.met}>{t('pwUppercaseRequirement')}</Text>
      <Text style={specialCharSatisfied && styles.met}>{t('pwSpecialCharRequirement')}</Text>
    </AppText>
  );
}

const { colors } = DesignTokens;

const styles = StyleSheet.create({
  rules: { ...Fonts.style.bodyXs, marginHorizontal: Metrics.SPACING_MEDIUM, color: colors['neutral-dark'] },
  met: { color: colors['green-light'] },
});
