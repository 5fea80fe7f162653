/*
 * Tells the member that the bank wasn't found and offers to request it by mail. When migrating,
 * the wording differs and the link moves to the end of the sentence; otherwise the link comes
 * first, and a button to go on may follow.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineLink } from '@/components/text/TextWithInlineLink';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { requestBankByMail } from './requestBankByMail';

interface Props {
  isMigrate?: boolean;
  onSkipAccountLinking?: () => void;
}

export function NoSearchResults({ isMigrate, onSkipAccountLinking }: Props) {
  // The key is needed because the link is placed in an array of text pieces.
  const link = (text: string) => (
    <Link key="mail" onPress={requestBankByMail} style={Fonts.style.bodySmall}>
      {text}
    </Link>
  );
  // The same words serve both cases: as the link after the migration text, or as plain text after
  // the link.
  const ending = t('financialAccountSearchNoResultsDescriptionPart2');
  const body = isMigrate
    ? [t('migrateYodleeToPlaidNoSearchResultsBodyPart1'), link(ending)]
    : [link(t('financialAccountSearchNoResultsDescriptionPart1')), ending];

  // The rules above and below the message and the button are left out when migrating, even if a
  // skip handler was passed. The handler is called through an arrow function so that it gets no
  // press argument.
  return (
    <>
      <View style={[styles.message, !isMigrate && styles.ruled]}>
        <AppText automationNodeName="ResultTitle" accessibilityRole="header" style={styles.title}>
          {t('cantFindYourBank')}
        </AppText>
        <TextWithInlineLink stringAndLinkArray={body} textStyle={styles.text} customStyles={styles.centered} />
      </View>
      {!isMigrate && onSkipAccountLinking && <Button onPress={() => onSkipAccountLinking()} />}
    </>
  );
}

const { colors } = DesignTokens;

const styles = StyleSheet.create({
  message: { gap: Metrics.SPACING_XS, padding: Metrics.SPACING_XL },
  ruled: { ...ApplicationStyles.screen.borderTop, ...ApplicationStyles.screen.borderBottom },
  title: { ...Fonts.style.titleSmall, color: colors['neutral-darkest'], textAlign: 'center' },
  text: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
  centered: { justifyContent: 'center' },
});
