import { UserPreferredIncomeEstimateSources } from 'auth-tools/constants';
import { EDIT_INCOME_CTA_LOCATIONS } from '@/constants/cashFlow';
import { event, optional, required } from '../defineEvent';

/** What the member tells about their money. */
export const FINANCIAL_PROFILE = {
  ESTIMATED_INCOME: {
    EDIT_MONTHLY_INCOME: event('Changed the monthly income', {
      isProjectionAvailable: required('boolean'),
      location: optional(EDIT_INCOME_CTA_LOCATIONS),
      source: optional(UserPreferredIncomeEstimateSources),
    }),
  },
};
