import { useEffect } from 'react';
import { analytics } from '@/analytics';
import { CategoryAppliedToRule, type TransactionFormData } from './transactionForm';

/** The category is picked on a screen of its own, so its field never reports a change by itself. */
export const useCategoryUpdatedEvent = (
  { category, categoryAppliedToRule: rule }: TransactionFormData,
  { formName, wasPrefilled }: { formName: string; wasPrefilled: boolean },
) =>
  useEffect(() => {
    if (!category || !rule) return;
    analytics.track('transaction_category_updated', {
      form_name: formName,
      is_valid: true,
      update_type:
        rule === CategoryAppliedToRule.SINGLE ? 'single_transaction_only' : 'all_transactions_from_this_merchant',
      value_s: category,
      was_prefilled: wasPrefilled,
    });
  }, [category, rule, formName, wasPrefilled]);
