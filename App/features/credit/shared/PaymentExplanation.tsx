import { StyleSheet } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { type TextKey, t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { ExternalLinks } from '@/sdk/links';
import { Metrics } from '@/theme';
import { creditStyles } from './creditStyles';
import { SentenceWithLink } from './SentenceWithLink';

/** What a month's mark means. */
export interface Explanation {
  title: string;
  text: string;
  /** The text ends with this link. */
  link?: { linkText: string; url: string };
  isDisputable?: boolean;
}

/** For a mark that the bureau may have wrong. */
export const disputable = (title: TextKey, text: TextKey): Explanation => ({
  title: t(title),
  text: t(text),
  isDisputable: true,
});

interface Props extends Omit<Explanation, 'title'> {
  automationNodeName?: string;
}

/** The inside of the dialogs of the calendar and the report. */
export function PaymentExplanation({ text, link, isDisputable, automationNodeName }: Props) {
  const { openPage } = useNavigate();
  if (link) return <SentenceWithLink text={text} {...link} />;
  return (
    <>
      <AppText automationNodeName={automationNodeName} style={creditStyles.body}>
        {text}
      </AppText>
      {isDisputable && (
        <Link style={styles.link} onPress={() => openPage(ExternalLinks.TRANSUNION_DISPUTE_URL)}>
          {t('errorDisputeIt')}
        </Link>
      )}
    </>
  );
}

const styles = StyleSheet.create({ link: { marginTop: Metrics.SPACING_MEDIUM, textAlign: 'left' } });
