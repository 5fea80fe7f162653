/*
 * Asks for the kind of account within one category and stores the answer together with that
 * category in the shared form data. The category comes from the page before, or from the account
 * if that page was skipped. Storing comes before the call to onSubmit, so whatever opens next
 * already finds the new pair.
 */
import { type UserFinancialAccountSubcategory, UserSubcategoryToFdpMapping } from 'net-worth-cache';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { useOnce } from '@/components/hooks';
import type { UserFinancialAccountCategory } from '@/constants/accounts';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { userFinancialAccountFormDataVar } from '../flows/userFinancialAccountFormDataVar';
import { getFormName } from '../form/getFormName';
import { SUBCATEGORIES } from './accountKinds';
import { SelectionPage } from './SelectionPage';

/**
 * The question is put together from three parts, of which the middle one depends on the category:
 * for a loan its key ends in .1.LOAN.
 */
const TITLE = 'financialAccountSubcategorySelectionTitleArray';

interface Props {
  /** What the member chose last; without it the account's category holds. */
  selectedCategory?: UserFinancialAccountCategory;
  isSelfReported: boolean;
  /**
   * Changes nothing but the text of the button.
   */
  isEditMode: boolean;
  onSubmit: () => void;
}

export function FinancialAccountSubcategorySelectionScreen({
  selectedCategory,
  isSelfReported,
  isEditMode,
  onSubmit,
}: Props) {
  const formData = useOnce(() => userFinancialAccountFormDataVar());
  // The newly chosen category must win, because the form data still hold the old one at this
  // point.
  const category = selectedCategory ?? formData.category;
  if (!category) return null;
  // The old subcategory counts only within its own category. For a savings account, CASH begins
  // with SAVINGS_ACCOUNT checked, while LOAN begins with nothing checked.
  const current = category === formData.category ? formData.subcategory : undefined;

  const trackPick = (subcategory: UserFinancialAccountSubcategory) =>
    analytics.track('account_subcategory_updated', {
      form_name: getFormName(isSelfReported),
      was_prefilled: !!current,
      value_s: subcategory.toLowerCase(),
    });

  const submit = (subcategory: UserFinancialAccountSubcategory) => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.NET_WORTH.ACCOUNT_DETAILS.EDIT_ACCOUNT_SUBCATEGORY, {
      accountSubcategory: subcategory.toLowerCase(),
    });
    // The spread keeps the other fields, among them the owner by which useAccountChoices knows
    // whose data these are.
    userFinancialAccountFormDataVar({ ...formData, category, subcategory });
    onSubmit();
  };

  return (
    <PageImpression entityName={isSelfReported ? 'edit_manual_account_subcategory' : 'edit_account_subcategory'}>
      <SelectionPage
        question={t(`${TITLE}.0`) + t(`${TITLE}.1.${category}`) + t(`${TITLE}.2`)}
        options={SUBCATEGORIES[category]}
        getLabel={(subcategory) => UserSubcategoryToFdpMapping[subcategory].label}
        current={current}
        buttonText={t(isEditMode ? 'reviewChanges' : 'next')}
        onPick={trackPick}
        onSubmit={submit}
      />
    </PageImpression>
  );
}
