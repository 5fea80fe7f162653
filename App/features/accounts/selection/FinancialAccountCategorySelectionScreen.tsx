/*
 * Asks for the account's category, with the present one checked, and hands the answer to its
 * caller. The list, the selection and the rule for the button are those of SelectionPage; this
 * page adds the labels, the tracking and the texts. It reads the shared form data but never writes
 * to them.
 */
import { UserFinancialAccountCategoryLabel } from 'net-worth-cache';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { useOnce } from '@/components/hooks';
import type { UserFinancialAccountCategory } from '@/constants/accounts';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { userFinancialAccountFormDataVar } from '../flows/userFinancialAccountFormDataVar';
import { getFormName } from '../form/getFormName';
import { CATEGORIES } from './accountKinds';
import { SelectionPage } from './SelectionPage';

interface Props {
  isSelfReported: boolean;
  onSubmit: (category: UserFinancialAccountCategory) => void;
}

/** The choice reaches the form only together with a subcategory. */
export function FinancialAccountCategorySelectionScreen({ isSelfReported, onSubmit }: Props) {
  // Calling the variable reads it without subscribing, so a change made elsewhere doesn't move the
  // choice while the page is open.
  const { category: current } = useOnce(() => userFinancialAccountFormDataVar());

  // Sent for each pick, even if the member never goes on. The prefilled flag tells whether the
  // account had a category at first, not whether one was picked here before.
  const trackPick = (category: UserFinancialAccountCategory) =>
    analytics.track('account_category_updated', {
      form_name: getFormName(isSelfReported),
      was_prefilled: !!current,
      value_s: category.toLowerCase(),
    });

  const submit = (category: UserFinancialAccountCategory) => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.NET_WORTH.ACCOUNT_DETAILS.EDIT_ACCOUNT_CATEGORY, {
      accountCategory: category.toLowerCase(),
    });
    // Passed on instead of stored, since a new category beside the old subcategory would make a
    // pair such as LOAN with SAVINGS_ACCOUNT.
    onSubmit(category);
  };

  return (
    <PageImpression entityName={isSelfReported ? 'edit_manual_account_category' : 'edit_account_category'}>
      <SelectionPage
        question={t('financialAccountCategorySelectionTitle')}
        options={CATEGORIES}
        getLabel={(category) => UserFinancialAccountCategoryLabel[category]}
        current={current}
        buttonText={t('next')}
        onPick={trackPick}
        onSubmit={submit}
      />
    </PageImpression>
  );
}
