/*
 * Renders the balance input, with a warning under it when the sign is unusual for the category.
 * The form keeps a debt as a positive number while the member reads and types it as a negative
 * one, so debt categories add a conversion in both directions. The warning goes by the form's
 * number, not by the one displayed.
 */
import { StyleSheet } from 'react-native';
import { QHCurrencyInputFormField } from '@/components/forms';
import { validatePresence } from '@/components/forms/validators';
import { Body } from '@/components/text/Body';
import type { UserFinancialAccountCategory } from '@/constants/accounts';
import { getIsDebtAccountType } from '@/features/accountLinking/public/accountDisplay';
import { t } from '@/i18n';
import { Metrics } from '@/theme';
import type { AccountFormData } from '../flows/userFinancialAccountFormDataVar';

/** Nothing stays nothing, and 0 doesn't become -0. */
const negate = (amount?: number | null) => amount && -amount;

/**
 * One function serves both ways, as negating twice gives the number back: 250 owed is shown as
 * -250, and a typed -250 is stored as 250.
 */
const AS_DEBT = { shouldPrefillNegative: true, transformFormToInputValue: negate, transformInputToFormValue: negate };

interface Props {
  /** As the form holds it: what is owed is positive. The member sees it negative. */
  balance?: number | null;
  category?: UserFinancialAccountCategory;
}

export function BalanceField({ balance, category }: Props) {
  const isDebt = getIsDebtAccountType(category);
  // Below 0 in the form is odd for either kind: -50 on a debt is shown as 50, and -50 on an asset
  // is shown as -50. Without a category no sign is unusual, so there is no warning.
  const isUnusual = !!category && (balance ?? 0) < 0;
  return (
    <>
      <QHCurrencyInputFormField<AccountFormData>
        field="balance"
        validator={validatePresence}
        label={t('balance')}
        placeholder={t(isDebt ? 'currencyInputPlaceholderNegative' : 'currencyInputPlaceholder')}
        includeCents
        allowNegative
        {...(isDebt && AS_DEBT)}
      />
      {isUnusual && (
        <Body size="SM" color="neutral-darker" role="alert" style={styles.warning}>
          {t(
            isDebt
              ? 'selfReportedFinancialAccountPositiveBalanceWarning'
              : 'selfReportedFinancialAccountNegativeBalanceWarning',
          )}
        </Body>
      )}
    </>
  );
}

const styles = StyleSheet.create({ warning: { marginBottom: Metrics.SPACING_MEDIUM } });
