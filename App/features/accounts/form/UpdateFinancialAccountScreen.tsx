/*
 * Shows the form of an account and saves it, as a new account or as a change to one. Name and
 * balance are typed and live in the form's own data, while category, subcategory and card product
 * are chosen on other screens and arrive through useAccountChoices. Saving joins the two halves
 * and hands them to addAccount or editAccount. The snapshot serves three ends: it fills the form
 * at first, shows whether a choice has changed, and is the first state the server is known to
 * hold.
 */
import { UserFinancialAccountCategoryLabel, UserSubcategoryToFdpMapping } from 'net-worth-cache';
import { useEffect, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { DeleteLink } from '@/components/buttons/DeleteLink';
import { ButtonFormSubmit, type FieldAnalyticsOf, QHTextInputV2FormField, useForm, useSave } from '@/components/forms';
import { validatePresence } from '@/components/forms/validators';
import { useLatest } from '@/components/hooks';
import { ALERT_TYPE } from '@/constants/alerts';
import { FeatureFlagNames } from '@/constants/featureFlags';
import { openAlert } from '@/fsm/base';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { getKeyboardIsVisible } from '@/store/selectors/navigation';
import { Metrics } from '@/theme';
import type { AccountFormData } from '../flows/userFinancialAccountFormDataVar';
import { AccountFormLogo } from './AccountFormLogo';
import { BalanceField } from './BalanceField';
import { getFormName } from './getFormName';
import { SelectCategoryCell } from './SelectCategoryCell';
import { addAccount, editAccount } from './saveAccount';
import { useAccountChoices } from './useAccountChoices';

const { MANUAL_ACCOUNT, ACCOUNT_DETAILS } = LEGACY_AMPLITUDE_EVENT_CONFIGS.NET_WORTH;

/**
 * Just the typed fields. The chosen ones are not inputs of the form and reach the save through
 * choices.
 */
const FIELD_ORDER = ['name', 'balance'] as const;

/**
 * The event for the name depends on who keeps the account. For the balance, 1234.56 is reported as
 * 4, and an empty or unreadable value counts as 0 and is reported as 1.
 */
const getFieldAnalytics = (isSelfReported: boolean): FieldAnalyticsOf<AccountFormData> => ({
  name: {
    eventType: isSelfReported ? 'manual_financial_asset_description_updated' : 'account_name_updated',
    payload: ({ value }) => ({ value_s: value }),
  },
  balance: {
    eventType: 'manual_asset_value_updated',
    // Only how many digits it has.
    payload: ({ value }) => ({ value_i: String(Math.floor(Number(value) || 0)).length }),
  },
});

/** A linked account had a name: its lack is a mistake, not something still to come. */
const validatePresenceWithMessage = (name?: string) => ({
  isValid: validatePresence(name).isValid,
  errorMessage: t('updateFinancialAccountEmptyNameError'),
});

/**
 * Nothing is deleted by opening the alert; onDelete runs from the destructive button alone.
 */
const askToDelete = (onDelete: () => void) =>
  openAlert({
    type: ALERT_TYPE.DELETE_FINANCIAL_ACCOUNT,
    title: t('deleteSelfReportedAssetAlertTitle', { assetType: t('account').toLowerCase() }),
    buttons: [
      { text: t('noGoBack'), style: 'cancel' },
      { text: t('yesDelete'), style: 'destructive', onPress: () => onDelete() },
    ],
  });

interface Props {
  /**
   * Without it a save adds an account, even in edit mode.
   */
  financialAccountId?: string;
  isEditMode: boolean;
  isSelfReported?: boolean;
  onPressCategory: () => void;
  onPressSubcategory: () => void;
  onPressWalletCard: () => void;
  /** Hears of the first change only. */
  onFormChange: () => void;
  /**
   * Gets the balance as the member sees it, so a debt is negative here, unlike in the form.
   */
  onAddSubmit: (account: { name: string; balance: number }) => void;
  onEditSubmit: () => void;
  /**
   * Without it the delete link is left out.
   */
  onDelete?: () => void;
}

/** Adds an account by hand, or changes one. The balance of a linked account is its bank's business. */
export function UpdateFinancialAccountScreen({
  financialAccountId,
  isEditMode,
  isSelfReported = true,
  onPressCategory,
  onPressSubcategory,
  onPressWalletCard,
  onFormChange,
  onAddSubmit,
  onEditSubmit,
  onDelete,
}: Props) {
  const [{ Form, FormScrollView }, { formData, formMeta }] = useForm<AccountFormData>();
  const { snapshot, choices } = useAccountChoices();
  const { category, subcategory, walletCardOffer } = choices;
  const isKeyboardVisible = useSelector(getKeyboardIsVisible);
  const hasWallet = useIsFeatureFlagEnabled(FeatureFlagNames.MyWalletNetWorth);

  // Once set it stays set: typing the old name back still counts as a change.
  const [hasTyped, setTyped] = useState(false);
  // The choices are compared by identity, so a new object counts as a change even if its values
  // are the same.
  const hasChanged = hasTyped || choices !== snapshot;
  // The ref holds the newest callback, so the effect depends on hasChanged and not on a function
  // that may be new at each render. It therefore reports when the form first becomes changed, and
  // not at each keystroke.
  const reportChange = useLatest(onFormChange);
  useEffect(() => {
    if (hasChanged) reportChange.current();
  }, [hasChanged, reportChange]);

  // Stays the same while the screen is mounted, so repeated tries to add are recognised as coming
  // from one form.
  const formId = useId();
  // A try that failed may have been saved all the same.
  const [known, setKnown] = useState([snapshot]);
  // An add resolves to the new account and an edit to undefined, and onSaved tells them apart by
  // that.
  const [save, isSaving] = useSave({
    send: async () => {
      trackLegacyAmplitudeEvent(isSelfReported ? MANUAL_ACCOUNT.SAVE_ACCOUNT : ACCOUNT_DETAILS.CONFIRM_CHANGES);
      // A valid form has no gaps.
      const account = { ...choices, ...(formData as AccountFormData) };
      if (!isEditMode || !financialAccountId) return addAccount(formId, account);
      // Noted before the request goes out, so a try that fails is remembered as well. If the name
      // goes from A to B, that save fails and the member types A again, the next save compares
      // with both and sends A; compared with the snapshot alone, it would send no name.
      setKnown([...known, account]);
      await editAccount(financialAccountId, known, account);
    },
    onSaved: (added) => (added ? onAddSubmit(added) : onEditSubmit()),
  });

  // While a save runs, the choosing cells and the delete link are disabled. Adding needs a
  // subcategory before the button is enabled, but editing does not, so an account that came
  // without one can still be renamed. The card product is offered in edit mode alone, for a credit
  // card and with the feature flag on. The delete link and the submit button make way for the
  // keyboard.
  return (
    <PageImpression entityName={isSelfReported ? 'edit_or_add_manual_asset' : 'edit_account_details'}>
      <Form
        formName={getFormName(isSelfReported)}
        initialFormData={{ name: snapshot.name, balance: snapshot.balance }}
        fieldOrder={FIELD_ORDER}
        fieldAnalytics={getFieldAnalytics(isSelfReported)}
        onFormChange={() => setTyped(true)}
      >
        <FormScrollView>
          <AccountFormLogo {...{ financialAccountId, isSelfReported, category, walletCardOffer }} />
          <View style={styles.fields}>
            <QHTextInputV2FormField<AccountFormData>
              field="name"
              validator={isSelfReported ? validatePresence : validatePresenceWithMessage}
              label={t('name')}
              placeholder={t('financialAccountNamePlaceholder')}
            />
            <SelectCategoryCell
              field="category"
              label={t('category')}
              value={category && UserFinancialAccountCategoryLabel[category]}
              disabled={isSaving}
              onPress={onPressCategory}
            />
            <SelectCategoryCell
              field="subcategory"
              label={t('subcategory')}
              value={subcategory && UserSubcategoryToFdpMapping[subcategory].label}
              disabled={!category || isSaving}
              onPress={onPressSubcategory}
            />
            {isSelfReported && <BalanceField balance={formData.balance} category={category} />}
            {hasWallet && isEditMode && category === 'CREDIT_CARD' && (
              <SelectCategoryCell
                field="walletCardOffer"
                label={t('cardType')}
                value={walletCardOffer?.displayName}
                disabled={isSaving}
                onPress={onPressWalletCard}
              />
            )}
          </View>
        </FormScrollView>
        {!isKeyboardVisible && isEditMode && isSelfReported && onDelete && (
          <DeleteLink disabled={isSaving} onPress={() => askToDelete(onDelete)}>
            {t('delete')}
          </DeleteLink>
        )}
        {!isKeyboardVisible && (
          <ButtonFormSubmit
            enabled={formMeta.isFormValid && hasChanged && (isEditMode || !!subcategory)}
            isLoading={isSaving}
            onPress={save}
          >
            {t(isEditMode ? 'save' : 'add')}
          </ButtonFormSubmit>
        )}
      </Form>
    </PageImpression>
  );
}

const styles = StyleSheet.create({
  fields: { marginHorizontal: Metrics.SPACING_MEDIUM },
});
