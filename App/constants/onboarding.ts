import { t } from '@/i18n';

/** The answers to how much the member spends each month. */
export const CURRENT_SPENDING_PATTERN_MESSAGES = {
  MORE_THAN_I_EARN: t('spendingSelectionMoreThanButton'),
  APPX_WHAT_I_EARN: t('spendingSelectionEqualButton'),
  LESS_THAN_I_EARN: t('spendingSelectionLessThanButton'),
};
