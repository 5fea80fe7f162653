import { CREDIT_SCORE_CATEGORIES } from '@/constants/credit';
import { t } from '@/i18n';

const { excellent, good, average } = CREDIT_SCORE_CATEGORIES;

/** The word beside a score. Unlike the categories it has no gaps and no outer bounds. */
export const getCreditScoreStatus = (score: number) => {
  if (score >= excellent.min) return t('creditScoreStatusExcellent');
  if (score >= good.min) return t('creditScoreStatusGood');
  return t(score >= average.min ? 'creditScoreStatusAverage' : 'creditScoreStatusPoor');
};
