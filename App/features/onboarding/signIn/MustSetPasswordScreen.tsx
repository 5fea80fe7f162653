import { t } from '@/i18n';
import { SSOProblem } from './SSOProblem';

/** The member's account has no password yet with which they could prove that it is theirs. */
export const MustSetPasswordScreen = () => (
  <SSOProblem title={t('mustSetPasswordTitle')} subtitle={t('mustSetPasswordSubtitle')} />
);
