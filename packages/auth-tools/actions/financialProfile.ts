/*
 * Turns answers about money and onboarding into profile updates. Calls pass from the one-field
 * creators through `fieldUpdate` and `update` to `updateProfile`, which does the request;
 * whole-profile creators join further down that path. The debt update stands apart, with an SDK of
 * its own and an identity id given by the caller.
 */
import type { ServerRequest } from '@/sdk/http';
import { createAsyncActionFactory, JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE, type RequestOptions } from '../core';
import type { FinancialProfile } from '../types';
import { updateProfile } from './profiles';

type Profile = 'financial_profile' | 'onboarding_profile';

/** With `showMessages`, the member is told when it failed; `updating` chooses the text. */
const update = (profileType: Profile, updating: string, data: Record<string, unknown>, showMessages = false) =>
  updateProfile({ profileType, data, showMessages, meta: { updating } });

/**
 * Takes the profile and field first, the value later. `updateFinancialAnnualIncome(5)` thus sends
 * `{ annual_income: 5 }` to `financial_profile`, with `updating` set to 'annual_income'.
 */
const fieldUpdate =
  <Value>(profileType: Profile, field: string) =>
  (value: Value, showMessages?: boolean) =>
    update(profileType, field, { [field]: value }, showMessages);

/**
 * Ties the type of the value to the field, so a misspelt field or a value of another type doesn't
 * compile.
 */
const financial = <Field extends keyof FinancialProfile>(field: Field) =>
  fieldUpdate<FinancialProfile[Field]>('financial_profile', field);

export const updateFinancialSavingPattern = financial('current_saving_pattern');
export const updateFinancialSpendingPattern = financial('current_spending_pattern');
export const updateFinancialAmountOwed = financial('amount_owed');
export const updateFinancialDebtTypes = financial('debt_types');
export const updateFinancialCreditScoreRange = financial('credit_score_range');
export const updateFinancialAnnualIncome = financial('annual_income');
export const updateOnboardingFinancialProfile = (data: FinancialProfile, showMessages?: boolean) =>
  update('financial_profile', 'financial_profile', { ...data }, showMessages);

/**
 * Goes past `update`, which can put nothing but `updating` into `meta`, while `card` is needed
 * there too. Messages are shown whatever the caller wants.
 */
export const updateFinancialProfile = (data: FinancialProfile) =>
  updateProfile({
    profileType: 'financial_profile',
    data: { ...data },
    showMessages: true,
    meta: { updating: 'accounts', card: data },
  });

/**
 * `null` is a value like any other here and is sent as the field's new content.
 */
export const updateOnboardingType = fieldUpdate<string | null>('onboarding_profile', 'onboarding_type');
export const updateOnboardingInterest = fieldUpdate<string | null>('onboarding_profile', 'onboarding_interest');
export const updateOnboardingProfile = (data: Record<string, unknown>, showMessages?: boolean) =>
  update('onboarding_profile', 'onboarding_profile', data, showMessages);

interface DebtSDK {
  updateOnboardingProfile(
    identityId: string,
    profile: object,
    serverRequest?: ServerRequest,
  ): Promise<{ debt_profile?: object; financial_profile?: FinancialProfile }>;
}

interface DebtOnboarding {
  identityId: string;
  updatedProfile: object;
  serverRequest?: ServerRequest;
}

/** For hosts with a debt service; the app has none. */
export const updateDebtOnboardingProfile = createAsyncActionFactory<RequestOptions & { DebtSDK: DebtSDK }>(
  JS_AUTH_TOOLS_ASYNC_MIDDLEWARE_TYPE,
)('updateDebtOnboardingProfile', ({ identityId, updatedProfile, serverRequest }: DebtOnboarding) => ({
  // The state isn't consulted, so `identityId` has to be the right one already.
  makeRequest: (_state, { DebtSDK }) => DebtSDK.updateOnboardingProfile(identityId, updatedProfile, serverRequest),
}));
