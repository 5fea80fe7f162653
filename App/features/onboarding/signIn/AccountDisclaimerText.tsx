/*
 * Builds the sentence of consent with its inline links. DisclaimerText puts the pieces in order
 * and leaves the presses to its caller, while AccountDisclaimerText hands its props on and adds
 * presses that open the external pages. Neither keeps state.
 */
import { StyleSheet } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { TextWithInlineLink } from '@/components/text/TextWithInlineLink';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { ExternalLinks } from '@/sdk/links';
import { DesignTokens, Fonts, Metrics } from '@/theme';

interface Texts {
  disclaimerPreface: string;
  /**
   * The translated default applies only to undefined; an empty string is kept and gives a link
   * without words.
   */
  termsOfUseText?: string;
  /** Without it the sentence names the terms alone. */
  privacyPolicyText?: string;
  termsOfUseAndPrivacyPolicySeparator?: string;
  disclaimerSuffix?: string;
  disabledLinks?: boolean;
}

interface Props extends Texts {
  onPressTerms: () => void;
  onPressPrivacy: () => void;
}

/** To what a member agrees. @public */
export function DisclaimerText({
  disclaimerPreface,
  termsOfUseText = t('termsOfUse'),
  privacyPolicyText,
  termsOfUseAndPrivacyPolicySeparator = t('termsOfUseAndPrivacyPolicySeparator'),
  disclaimerSuffix,
  disabledLinks,
  onPressTerms,
  onPressPrivacy,
}: Props) {
  // Both links read disabledLinks here, so they are switched off together.
  const link = (automationNodeName: string, text: string, onPress: () => void) => (
    <Link automationNodeName={automationNodeName} disabled={disabledLinks} style={styles.text} onPress={onPress}>
      {text}
    </Link>
  );
  // The array is read in order. With a policy text it holds preface, terms link, separator and
  // policy link; without one the separator goes too, so it is never left without a second link. An
  // empty policy or suffix counts as absent.
  return (
    <TextWithInlineLink
      textStyle={[styles.text, styles.words]}
      customStyles={styles.paragraph}
      stringAndLinkArray={[
        disclaimerPreface,
        link('TermsOfUseText', termsOfUseText, onPressTerms),
        ...(privacyPolicyText
          ? [` ${termsOfUseAndPrivacyPolicySeparator}`, link('PrivacyPolicyText', privacyPolicyText, onPressPrivacy)]
          : []),
        ...(disclaimerSuffix ? [` ${disclaimerSuffix}`] : []),
      ]}
    />
  );
}

/** The same with links that open our terms and our privacy policy. */
export function AccountDisclaimerText(props: Texts) {
  const { openPage } = useNavigate();
  // The presses follow the spread, so props can't replace them.
  return (
    <DisclaimerText
      {...props}
      onPressTerms={() => openPage(ExternalLinks.TERMS_URL)}
      onPressPrivacy={() => openPage(ExternalLinks.PRIVACY_URL)}
    />
  );
}

const styles = StyleSheet.create({
  paragraph: {
    justifyContent: 'center',
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginBottom: Metrics.SPACING_MEDIUM,
  },
  text: Fonts.style.bodyXs,
  words: { color: DesignTokens.colors['neutral-darker'] },
});
