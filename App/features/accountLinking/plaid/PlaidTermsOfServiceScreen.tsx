/*
 * Shows the consent text with its links, and lets the member go on only once the box is ticked.
 * The tick is local state that enables the button; the button then runs the caller's onConfirm, or
 * leaves the screen if none was given. The links open through the app's navigation and don't
 * depend on the tick.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSave } from '@/components/forms';
import { Checkbox } from '@/components/forms/Checkbox';
import { RaisedButton } from '@/components/forms/RaisedButton';
import { AppText } from '@/components/text/AppText';
import { TitleSubtitleView } from '@/components/text/TitleSubtitleView';
import { t } from '@/i18n';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useNavigate } from '@/navigation/useNavigate';
import { ExternalLinks } from '@/sdk/links';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

/** The member's consent, before their first link through Plaid. */
export function PlaidTermsOfServiceScreen({ onConfirm }: { onConfirm?: () => Promise<unknown> }) {
  const leave = useLeaveScreen();
  // The tick is lost when the screen unmounts. The caller learns of the consent only through
  // onConfirm.
  const [isSelected, setSelected] = useState(false);
  // The async wrapper gives useSave a promise in both cases, even if leaving returns nothing, and
  // turns a throw into a rejection.
  const [confirm, isLoading] = useSave({ send: async () => (onConfirm ?? leave)(), canLeave: true });

  return (
    <View style={ApplicationStyles.screen.mainContainer}>
      <ScrollView contentContainerStyle={styles.content}>
        <TitleSubtitleView title={t('plaidOAuthConsentTitle')} subtitle={t('plaidOAuthConsentSubtitle')} />
        <Checkbox
          automationNodeName="PlaidOAuthConsentCheckbox"
          label={t('plaidOAuthConsentCheckbox')}
          isSelected={isSelected}
          onPress={setSelected}
          style={styles.checkbox}
        />
        <Terms />
      </ScrollView>
      <RaisedButton
        automationNodeName="OAuthConsentButton"
        enabled={isSelected}
        isLoading={isLoading}
        onPress={() => confirm()}
      >
        {t('continue')}
      </RaisedButton>
    </View>
  );
}

function Terms() {
  const { openPage } = useNavigate();
  const link = (text: string, url: string) => (
    <AppText accessibilityRole="link" onPress={() => openPage(url)} style={styles.link}>
      {text}
    </AppText>
  );
  // JSX keeps a space written between two expressions on one line but drops the line breaks. The
  // text that follows a link on the next line therefore stands directly against it, and a gap
  // there has to come from the translation.
  return (
    <AppText style={styles.terms}>
      {t('plaidOAuthConsentTermsPart1').trim()} {link(t('plaidOAuthConsentTermsPart2'), ExternalLinks.TERMS_URL)}
      {t('plaidOAuthConsentTermsPart3')} {link(t('plaidOAuthConsentTermsPart4'), ExternalLinks.PRIVACY_URL)}
      {t('plaidOAuthConsentTermsPart5').trim()} {link(t('plaidOAuthConsentTermsPart6'), ExternalLinks.TERMS_URL)}
      {t('plaidOAuthConsentTermsPart7')} {link(t('plaidOAuthConsentTermsPart8'), ExternalLinks.PRIVACY_URL)}
      {t('plaidOAuthConsentTermsPart9')}
    </AppText>
  );
}

/**
 * This has to stand above the styles, which read it while the module loads. The components use the
 * styles only when they render, so they can come first.
 */
const { colors } = DesignTokens;

const styles = StyleSheet.create({
  content: { padding: Metrics.SPACING_MEDIUM },
  checkbox: { marginTop: Metrics.SPACING_XL, marginBottom: Metrics.SPACING_MEDIUM },
  terms: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
  link: { color: colors.blue, textDecorationLine: 'underline' },
});
