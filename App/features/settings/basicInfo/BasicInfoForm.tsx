/*
 * Edits name and income, and saves them with up to two requests. The typed values live in useForm,
 * while `known` holds the starting values plus each attempted save; comparing the two decides both
 * whether the button is enabled and what is sent. A save records the attempt, tracks it, sends,
 * and waits for the requests to settle before it closes the screen or reports the failure to
 * useSave.
 */
import { updateName, updateProfile } from 'auth-tools/actions';
import { useState } from 'react';
import { Navigation, useScreen } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { type FieldAnalytics, type FormDraft, RaisedButtonFormSubmit, useForm, useSave } from '@/components/forms';
import { isBlank } from '@/components/forms/validators';
import { showInfoToast } from '@/components/toasts';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { t } from '@/i18n';
import { useAppDispatch } from '@/store/useAppDispatch';
import { BasicInfoAuthProviders } from './BasicInfoAuthProviders';
import { BasicInfoContacts } from './BasicInfoContacts';
import { BasicInfoFormFields } from './BasicInfoFormFields';

export interface BasicInfo {
  firstName: string;
  lastName: string;
  /** Whole dollars, as is the pay. */
  annualIncome: number;
  monthlyPay: number;
}

/** @public */
export const BASIC_INFO_FIELD_ORDER = ['firstName', 'lastName', 'annualIncome', 'monthlyPay'] as const;

const amountOf = ({ value }: { value: string | undefined }) => ({ value_i: Number.parseInt(value ?? '', 10) });

/** The names themselves are not sent. @public */
export const BASIC_INFO_FORM_FIELD_ANALYTICS: Record<keyof BasicInfo, FieldAnalytics> = {
  firstName: { eventType: 'member_first_name_updated' },
  lastName: { eventType: 'member_last_name_updated' },
  annualIncome: { eventType: 'annual_income_form_field_updated', payload: amountOf },
  monthlyPay: {
    eventType: 'take_home_pay_updated',
    payload: (field: { value: string | undefined }) => ({
      ...amountOf(field),
      additional_attributes: { take_home_pay_type: 'monthly' },
    }),
  },
};

type Values = FormDraft<BasicInfo>;

/**
 * Leaves blank fields out, so an emptied field and one never filled both read as undefined and
 * count as equal in hasChanged.
 */
const withoutGaps = (values: Values): Values =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => !isBlank(value)));

/** Name and income go to different services: each is only sent when it has changed. */
export function BasicInfoForm({ initialFormData }: { initialFormData: Values }) {
  const dispatch = useAppDispatch();
  const { containerId } = useScreen();
  const showAuthProviders = useIsFeatureFlagEnabled('DevMenu');
  const [{ Form, FormScrollView }, { formData, formMeta }] = useForm<BasicInfo>();
  // What the member has begun with, and each try that failed: some of it may have been saved.
  const [known, setKnown] = useState(() => [withoutGaps(initialFormData)]);
  // Stays the same through failed tries, since those are appended after it. A newer
  // initialFormData doesn't replace it either; getValue reads that prop directly.
  const [initial] = known;
  const current = withoutGaps(formData);
  // Compares with each known entry, not just the first. Begun with 50000, tried with 60000 and
  // failed, then typed back to 50000: that differs from the 60000 which may have been stored, so
  // it counts as changed and is sent again.
  const hasChanged = (field: keyof BasicInfo) => known.some((values) => values[field] !== current[field]);
  // Opened without a network, the form may have begun with what the member has changed elsewhere since.
  const getValue = (field: keyof BasicInfo) => (hasChanged(field) ? current : withoutGaps(initialFormData))[field];

  // A field that was blank at the start may stay blank. One that had a value and is now emptied
  // doesn't pass here, so it needs a pass from its validator.
  const canStay = (field: keyof BasicInfo) => isBlank(formData[field]) && isBlank(initial?.[field]);
  // Needs at least one changed field and none that blocks. A field that isn't in formData yet
  // doesn't block, nor does a valid one or one that canStay lets through.
  const canSave =
    BASIC_INFO_FIELD_ORDER.some(hasChanged) &&
    BASIC_INFO_FIELD_ORDER.every((field) => !(field in formData) || formMeta.fieldValidation[field] || canStay(field));

  const [save, isSaving] = useSave({
    send: async () => {
      // Recorded before sending, so that a try counts even if it fails. The code below still sees
      // this render's `known`, so the new entry doesn't alter what this save sends.
      setKnown([...known, current]);
      trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.SETTINGS.CHANGED_BASIC_INFO, {
        changedFirstName: hasChanged('firstName'),
        changedLastName: hasChanged('lastName'),
        changedAnnualIncome: hasChanged('annualIncome'),
        changedMonthlyNetIncome: hasChanged('monthlyPay'),
      });
      const requests: Promise<unknown>[] = [];
      // One changed name sends both; getValue then takes the unchanged one from the latest
      // initialFormData.
      if (hasChanged('firstName') || hasChanged('lastName')) {
        requests.push(dispatch(updateName({ first_name: getValue('firstName'), last_name: getValue('lastName') })));
      }
      if (hasChanged('annualIncome') || hasChanged('monthlyPay')) {
        const data = { annual_income: getValue('annualIncome'), monthly_net_income: getValue('monthlyPay') };
        requests.push(dispatch(updateProfile({ data, profileType: 'financial_profile' })));
      }
      // The form waits for both, also when one has failed.
      await Promise.allSettled(requests);
      // allSettled doesn't reject, so this second wait is what makes `send` fail when a request
      // did. Nothing is sent twice: the promises have already settled.
      await Promise.all(requests);
    },
    onSaved: async () => {
      await Navigation.dismiss(containerId);
      showInfoToast(t('basicInfoSuccessMessage'));
    },
  });

  return (
    <Form
      formName="personal_information"
      fieldOrder={BASIC_INFO_FIELD_ORDER}
      initialFormData={initial}
      fieldAnalytics={BASIC_INFO_FORM_FIELD_ANALYTICS}
    >
      <FormScrollView>
        {showAuthProviders && <BasicInfoAuthProviders />}
        <BasicInfoFormFields />
        <BasicInfoContacts disabled={isSaving} />
      </FormScrollView>
      <RaisedButtonFormSubmit enabled={canSave} isLoading={isSaving} onPress={save}>
        {t('save')}
      </RaisedButtonFormSubmit>
    </Form>
  );
}
