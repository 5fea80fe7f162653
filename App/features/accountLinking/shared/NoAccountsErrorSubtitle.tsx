import { t } from '@/i18n';
import { TextEndingInLink } from './TextEndingInLink';

/** The help centre has no article for its link yet. */
export function NoAccountsErrorSubtitle() {
  return <TextEndingInLink text={t('NoAccountsErrorSubtitlePart1')} link={t('NoAccountsErrorSubtitlePart2')} />;
}
