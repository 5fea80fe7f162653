/*
 * Turns a factor's raw metric into the texts of its row. A table gives each known factor a title
 * key and a function that words its value. The lookup fills in empty strings for whatever is
 * missing, so callers need no null checks.
 */
import { CREDIT_FACTORS } from '@/constants/credit';
import { formatCurrencyString } from '@/formatters';
import { type TextKey, t } from '@/i18n';
import type { CoreMetric } from '../shared/factorRecords';

/** "4.10" is four years and ten months, so it can't be read as a number. */
const describeAge = (value: string) => {
  // The parts are read separately: "4.10" gives 4 and 10, where a number would be 4.1, the same as
  // for "4.1". The default covers a missing part, so "6" has 0 months.
  const [years = 0, months = 0] = value.split('.').map(Number);
  // The years end in a space to join the months, and it stays when there are none: "6" becomes "6
  // yrs ".
  const yearsPart = years > 0 ? `${years} ${years === 1 ? 'yr' : 'yrs'} ` : '';
  return months > 0 ? `${yearsPart}${months} mnths` : yearsPart;
};

const FACTORS: Partial<Record<string, { title: TextKey; describe: (value: string, outOf?: string | null) => string }>> =
  {
    [CREDIT_FACTORS.AGE_AND_MIX_OF_ACCOUNTS]: { title: 'ageAndMixOfAccountsTitle', describe: describeAge },
    [CREDIT_FACTORS.BALANCES]: {
      title: 'balancesTitle',
      // Amounts up to the minimum are written out, as in $241,748. Above it they are shortened
      // without decimals, so 1200000 reads $1M.
      describe: (value) =>
        formatCurrencyString(Number(value), { minimum: 999_999, numDecimalPlacesForAbbreviatedValues: 0 }),
    },
    [CREDIT_FACTORS.CREDIT_UTILIZATION]: { title: 'creditUtilizationTitle', describe: (value) => `${value}%` },
    [CREDIT_FACTORS.PAYMENT_HISTORY]: {
      title: 'paymentHistoryTitle',
      describe: (value, outOf) => (outOf ? `${value} out of ${outOf}` : value),
    },
    [CREDIT_FACTORS.RECENT_INQUIRIES]: { title: 'recentInquiriesTitle', describe: (value) => value },
  };

/** The two texts of a factor's row: its name and its figure. */
export const getCreditFactorsConfig = (creditFactor: string, coreMetric?: CoreMetric | null) => {
  // An unknown factor gives two empty texts; a known one without a value keeps its title.
  const factor = FACTORS[creditFactor];
  return {
    displayName: factor ? t(factor.title) : '',
    ctaName: factor && coreMetric?.value ? factor.describe(coreMetric.value, coreMetric.secondaryValue) : '',
  };
};
