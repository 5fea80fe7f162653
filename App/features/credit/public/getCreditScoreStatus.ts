import { getCreditScoreStatus as getGrade } from 'auth-tools/transUnion';
import { t } from '@/i18n';

/** The word beside a score, as members read it. */
export const getCreditScoreStatus = (score: number) => t(`creditScoreStatus${getGrade(score)}`);
