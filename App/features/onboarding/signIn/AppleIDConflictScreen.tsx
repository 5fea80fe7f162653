import { t } from '@/i18n';
import { SSOProblem } from './SSOProblem';

/** The member's Apple ID belongs to another account. */
export const AppleIDConflictScreen = () => <SSOProblem title={t('appleIDConflict')} />;
