/*
 * Watches the actions that pass through the store and reports them to two trackers supplied by the
 * app. For each action the middleware takes the identity before and after the reducers have run
 * and hands both, with the action, to a fixed list of small trackers; each decides for itself
 * whether the step concerns it. Form events go through one function that adds the tracking
 * parameters from the store and drops empty values, while enrollment events go to `track`
 * directly. The first action also puts the middleware's own parameters into the store.
 */
import dayjs from 'dayjs';
import { readPath, readText } from '@/boot/readPath';
import type { AppMiddleware, RootState } from '@/store/state';
import { addTempData, createBillsharkAccount, setTransactionsFilter, updateTrackingParams } from './actions';
import type { Action } from './core';
import { getAllProviderAccounts, getBillData, getSavingsEstimate, getTrackingState } from './selectors';
import type { ProviderAccount } from './types';

type Properties = Record<string, unknown>;

/** Parameters that go with every event; `amplitudeOnlyTrk` only to the product's own analytics. */
type TrackingParameters = Parameters<typeof updateTrackingParams>[0];

/** The two trackers come from the app: this package knows nothing of its analytics. */
export interface MetricsOptions extends TrackingParameters {
  formInputChanged(properties: Properties): void;
  track(eventType: string, payload: Properties): void;
}

/** What is empty or zero is left out. @public */
export const trackFormInput = (
  formInputChanged: MetricsOptions['formInputChanged'],
  eventName: string,
  { appName, trk, amplitudeOnlyTrk }: TrackingParameters = {},
  properties: Properties = {},
  flowName?: string,
) => {
  // A flow name replaces a `trk_flow` that `trk` may already have.
  const parameters = flowName ? { ...trk, trk_flow: flowName } : trk;
  // Later spreads win, so tracking parameters override properties of the same name.
  // `additionalData` repeats the properties and parameters but not `amplitudeOnlyTrk`.
  const all = {
    formName: eventName,
    fieldName: eventName,
    appName,
    ...properties,
    ...amplitudeOnlyTrk,
    ...parameters,
    additionalData: JSON.stringify({ ...properties, ...parameters }),
  };
  // False goes as well as zero and empty text. `additionalData` was made before this, so a
  // `search_hit` of false is missing as a property but can still be read there.
  formInputChanged(Object.fromEntries(Object.entries(all).filter(([, value]) => value)));
};

type Tracker = (step: {
  before: RootState['identity'];
  after: RootState['identity'];
  action: Action;
  trackForm(eventName: string, properties?: Properties): void;
  track: MetricsOptions['track'];
}) => void;

/**
 * Without an estimate the three sums are 0, which trackFormInput leaves out as properties.
 */
const trackBillsharkSteps: Tracker = ({ after, action, trackForm }) => {
  const { one_time_fee = 0, annual_savings = 0, annual_savings_after_fee = 0 } = getSavingsEstimate(after) ?? {};
  const savings = {
    oneTimeFee: one_time_fee,
    annualSavings: annual_savings,
    annualSavingsAfterFee: annual_savings_after_fee,
  };
  const trackStep = (step: string, bill: unknown, more?: Properties) =>
    trackForm(`billshark-setup:${step}-step:complete`, {
      biller: readPath(bill, 'selectedBiller') ?? readPath(bill, 'biller'),
      billAmount: readPath(bill, 'billAmount'),
      ...savings,
      ...more,
    });

  // These two steps have no request of their own; they show only as flags in the temporary data.
  // If both flags are set, the first one is reported.
  if (action.type === addTempData.getType()) {
    const bill = readPath(action.payload, 'bills');
    if (readPath(bill, 'isHowItWorksStepComplete')) trackStep('how-it-works', bill);
    else if (readPath(bill, 'isExpectedSavingsStepComplete')) trackStep('expected-savings', bill);
  }
  // The last step counts once the account has been created. The bill comes from the state after
  // the action, the address from the action's meta.
  if (action.type === createBillsharkAccount.SUCCESS_TYPE) {
    trackStep('bill-info', getBillData(after), {
      city: readPath(action.meta, 'city'),
      addressState: readPath(action.meta, 'addressState'),
      postalCode: readPath(action.meta, 'postalCode'),
    });
  }
};

const ACTIONS_WITH_ROLES = [
  'requestIdentity',
  'signin',
  'register',
  'authenticateWithGoogle',
  'authenticateWithApple',
  'setSecurityQuestion',
];

/**
 * JSON.stringify throws on circular structures, and an error that cannot be written down must not
 * stop the action's report. For undefined it returns undefined.
 */
const stringify = (error: unknown) => {
  try {
    return JSON.stringify(error);
  } catch {
    return 'Error';
  }
};

const trackRequests: Tracker = ({ after, action: { meta, payload }, trackForm }) => {
  const actionName = readText(meta, 'actionName');
  const outcome = readText(meta, 'asyncType');
  // Only a request that has ended is reported. Actions without these two meta fields, such as
  // plain ones, stop here.
  if (!actionName || (outcome !== 'success' && outcome !== 'fail')) return;

  const resp = readPath(meta, 'resp');
  const providers = readPath(payload, 'provider');
  // The spreads below add their properties only under their condition, since spreading false adds
  // nothing.
  trackForm(`request:${actionName}:${outcome}`, {
    status_code: readPath(resp, 'resp.statusCode'),
    updatingProfileType: readPath(meta, 'profileType'),
    ...(ACTIONS_WITH_ROLES.includes(actionName) && { roles: after.current.roles ?? 'No roles' }),
    ...(outcome === 'fail' && { error: stringify(readPath(resp, 'data.error') ?? readPath(resp, 'error')) }),
    ...(actionName === 'searchProviders' &&
      outcome === 'success' && {
        query: readPath(meta, 'query'),
        search_hit: Array.isArray(providers) && providers.length > 0,
      }),
    ...(actionName === 'authenticateWithGoogle' &&
      resp !== undefined && {
        googleAuthType: readPath(resp, 'auto_registered') ? 'register' : 'signin',
        usingExistingToken: readPath(meta, 'usingExistingToken'),
      }),
  });
};

const trackShownMessages: Tracker = ({ action, trackForm }) => {
  if (action.type !== '@ReduxToastr/toastr/ADD') return;
  trackForm('message:shown', { message: readPath(action.payload, 'title') });
};

// biome-ignore format: a list of words
const TRACKED_FIELDS = [
  'id', 'identity_id', 'is_active_sync', 'previous_state', 'primary_source', 'provider_account_id', 'provider_id',
  'provider_name', 'state', 'status_code', 'status_message',
] as const;

const trackProviderAccounts: Tracker = ({ before, after, trackForm, track }) => {
  const [olds, news] = [getAllProviderAccounts(before), getAllProviderAccounts(after)];
  // Only a shortcut for the many actions that leave the accounts alone. The comparison below works
  // account by account.
  if (olds === news) return;

  const trackEnrollment = (change: string, { provider_account_state: connection }: ProviderAccount, count: number) =>
    track('financial_account_aggregation_enrollment_changed', {
      enrollment_change_type: change,
      feature_name: 'financial_account_aggregation',
      additional_attributes: {
        financial_portal_id: connection.id,
        financial_institution_id: connection.provider?.marketplaceInstitutionId,
        num_financial_portals: count,
        primary_source: connection.primary_source,
      },
    });

  for (const { provider_account_state: now } of news) {
    const old = olds.find((one) => one.provider_account_state.id === now.id);
    const was = old?.provider_account_state;
    // An account not seen before counts only while it is logging in. Accounts that arrive already
    // linked, as when the list is first loaded, are therefore not reported as changes.
    const hasChanged = was
      ? was.state !== now.state || was.status_code !== now.status_code
      : now.state === 'LOGIN_IN_PROGRESS';
    if (!hasChanged) continue;

    // The duration is the time spent in the previous state, in whole seconds. A new account has
    // none, and the null is dropped later.
    trackForm('provider-account:state-change', {
      ...Object.fromEntries(TRACKED_FIELDS.map((field) => [field, now[field]])),
      previousStateDuration: was ? dayjs(now.state_set_at).diff(was.state_set_at, 'second') : null,
    });
    const wasLinking = was?.state === 'LOGIN_IN_PROGRESS' || was?.state === 'MFA_IN_PROGRESS';
    // Enrollment is the step from linking to linked, not the first appearance. The account is
    // already in `olds` while it links, so a length of 1 means it is the only one: 'enroll'. With
    // 2 or more it is 'increase_enrollment'.
    if (old && wasLinking && (now.state === 'AUTHENTICATED' || now.state === 'ACTIVE')) {
      trackEnrollment(olds.length > 1 ? 'increase_enrollment' : 'enroll', old, olds.length);
    }
  }

  // From here on it is about accounts that are gone, looked for only when the list got shorter.
  if (news.length >= olds.length) return;
  const left = new Set(news.map((one) => one.provider_account_state.id));
  for (const old of olds.filter((one) => !left.has(one.provider_account_state.id))) {
    // The count is what remains. Going from 3 to 2 reports 'decrease_enrollment' with 2, going
    // from 1 to 0 'unenroll' with 0. The details come from the old entry, the only one left to
    // ask.
    trackEnrollment(news.length ? 'decrease_enrollment' : 'unenroll', old, news.length);
  }
};

const trackTransactionsFilter: Tracker = ({ action, trackForm }) => {
  if (action.type !== setTransactionsFilter.getType()) return;
  // The filter's own keys become the properties of the event.
  trackForm('Transactions.ChangeViewFilter', readPath(action.payload, 'filter') as Properties);
};

const TRACKERS = [
  trackBillsharkSteps,
  trackRequests,
  trackShownMessages,
  trackProviderAccounts,
  trackTransactionsFilter,
];

/** Reports what members do, on web pages that have the web tracker. */
export const createMetricsMiddleware = ({ formInputChanged, track, ...parameters }: MetricsOptions): AppMiddleware => {
  // Lives as long as the middleware, so the parameters are stored once and not with each action.
  let areParametersStored = false;
  return ({ dispatch, getState }) =>
    (next) =>
    (action) => {
      // On a server there is nobody to watch; the action just passes.
      if (typeof window === 'undefined') return next(action);
      if (!areParametersStored) {
        // Set before the dispatch, which in Redux comes back through this middleware. The other
        // way round it would never end.
        areParametersStored = true;
        dispatch(updateTrackingParams(parameters));
      }
      // Read after the parameters are stored, so that this change is not taken for an effect of
      // the action.
      const before = getState().identity;
      // The reducers run here, between the two snapshots. The result is kept because the caller
      // gets it back once the trackers are done.
      const result = next(action);
      const after = getState().identity;
      const trackForm = (eventName: string, properties?: Properties) =>
        trackFormInput(formInputChanged, eventName, getTrackingState(after), properties);
      for (const tracker of TRACKERS) tracker({ before, after, action, trackForm, track });
      return result;
    };
};
