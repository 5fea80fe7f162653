/*
 * Keeps a map from profile name to profile data. Replies about the member replace the map or are
 * merged into it, while replies about a single profile write under that profile's name. Optimistic
 * actions write before the server has answered, and their rollbacks put back old data or turn
 * switches back from what the meta holds. A credit report that comes from verification or
 * enrolment is stored together with an active status, so the two agree. The handlers written out
 * here copy the state or return it as it is.
 */
import { readPath } from '@/boot/readPath';
import * as actions from '../actions';
import { forgetAtSignout } from '../auth';
import { createReducer } from '../core';
import { isBureauRefusal } from '../transUnion/isBureauRefusal';
import type { Profiles, TuAuthenticationStatusProfile, TuCreditReportProfile } from '../types';
import { isCreditReport } from './isCreditReport';
import { MEMBER_REPLIES, readMember } from './memberReplies';
import * as linked from './yodleeProfile';

const INITIAL_STATE: Profiles = {};

/** All profiles are as the reply says; those to exclude stay as they are, whatever it says. */
const updateAllProfiles = (state: Profiles, payload: unknown, meta: unknown): Profiles => {
  // An excluded name wins over the reply because it is spread last. With ['a'] excluded and no 'a'
  // in the state, 'a' becomes undefined even if the reply brings one.
  const excluded = (readPath(meta, 'profilesToExclude') ?? []) as readonly string[];
  // The old state isn't spread here, so a reply without profiles empties the map except for the
  // excluded names.
  return {
    ...readMember(payload, meta)?.profiles,
    ...Object.fromEntries(excluded.map((name) => [name, state[name]])),
  };
};

const RENEWAL = actions.signinWithRefreshToken.SUCCESS_TYPE;

/** The member has stayed, and the reply doesn't hold all that is known of them. */
const addProfiles = (state: Profiles, payload: unknown, meta: unknown): Profiles => ({
  ...state,
  ...readMember(payload, meta)?.profiles,
});

type MaybeStatus = TuAuthenticationStatusProfile | null | undefined;

/**
 * Null and undefined both clear the old status. Two success actions below use this as their
 * handler, so their payload is the status itself.
 */
const withStatus = (state: Profiles, status: MaybeStatus): Profiles => ({
  ...state,
  tu_authentication_status_profile: status ?? undefined,
});

/**
 * Other fields of the status are kept. Where there was no status yet, a new one with just these
 * two fields comes about.
 */
const activateCreditReport = (state: Profiles, report: TuCreditReportProfile): Profiles => ({
  ...state,
  tu_credit_report_profile: report,
  tu_authentication_status_profile: {
    ...state.tu_authentication_status_profile,
    status: 'ACTIVE',
    questions: null,
  },
});

/** Turns the switches back that a change had turned. */
const rollbackSubscriptionsData = (state: Profiles, changed: Record<string, unknown>): Profiles => {
  // Values that aren't booleans can't be turned back and are left out: { a: true, b: 7 } sets a to
  // false and doesn't touch b.
  const switches = Object.entries(changed).filter(([, value]) => typeof value === 'boolean');
  return {
    ...state,
    subscription_profile_v3: {
      ...state.subscription_profile_v3,
      ...Object.fromEntries(switches.map(([name, value]) => [name, !value])),
    },
  };
};

/** The member's profiles by name. */
export const profiles = forgetAtSignout(
  createReducer(INITIAL_STATE, (on) => {
    // Renewing the token is the one reply that is merged; for the others, profiles missing from
    // the reply go.
    for (const type of MEMBER_REPLIES) on(type, type === RENEWAL ? addProfiles : updateAllProfiles);
    on(actions.preloadIdentity, (_, payload) => ({ ...payload.IdentityStore?.currentIdentity?.profiles }));

    on(actions.readProfile.success, (state, { profileType, data }) => ({ ...state, [profileType]: data }));
    on(actions.updateProfile.success, (state, { profileType, data }) => ({ ...state, [profileType]: data }));
    // The merge is shallow: a nested object in data replaces the old one whole.
    on(actions.updateProfileOptimistic, (state, { profileType, data }) => ({
      ...state,
      [profileType]: { ...(state[profileType] as object | undefined), ...data },
    }));
    // The profile goes back as a whole, not field by field. Without oldData its name stays in the
    // map with undefined.
    on(actions.updateProfileOptimistic.ROLLBACK_TYPE, (state, _, meta) => {
      const { profileType, oldData } = meta as { profileType: string; oldData?: unknown };
      return { ...state, [profileType]: oldData };
    });
    on(actions.updateSubscriptionsOptimistic, (state, subscriptions) => ({
      ...state,
      subscription_profile_v3: subscriptions,
    }));
    on(actions.updateSubscriptionsOptimistic.ROLLBACK_TYPE, (state, _, meta) =>
      rollbackSubscriptionsData(state, meta as Record<string, unknown>),
    );
    // The entry comes from the meta of the request and goes to the end of the list, which is
    // started here if there is none.
    on(actions.acknowledgeTOS.success, (state, _, { tosEntry }) => {
      const profile = state.terms_of_service_profile;
      const tos_acknowledgements = [...(profile?.tos_acknowledgements ?? []), tosEntry];
      return { ...state, terms_of_service_profile: { ...profile, tos_acknowledgements } };
    });
    on(actions.updateDebtOnboardingProfile.success, (state, { debt_profile, financial_profile }) => ({
      ...state,
      debt_profile,
      financial_profile,
    }));

    // TransUnion

    on(actions.createTUCustomer.success, withStatus);
    // Other failures say nothing about the status, so it stays. A refusal without a status clears
    // it.
    on(actions.createTUCustomer.fail, (state, failure) =>
      isBureauRefusal(failure)
        ? withStatus(state, readPath(failure, 'tu_authentication_status_profile') as MaybeStatus)
        : state,
    );
    // Three outcomes: a report activates, a status replaces the old one, and an empty result
    // leaves the status as it was.
    on(actions.setTUAuthentication.success, (state, result) =>
      isCreditReport(result)
        ? activateCreditReport(state, result)
        : withStatus(state, result ?? state.tu_authentication_status_profile),
    );
    on(actions.enrollTUCustomer.success, (state, report) => (report ? activateCreditReport(state, report) : state));
    // Purging drops the old report as soon as the refresh starts; otherwise it stays until a new
    // one replaces it.
    on(actions.refreshTUCreditProfile.start, (state, _, { shouldPurge }) =>
      shouldPurge ? { ...state, tu_credit_report_profile: undefined } : state,
    );
    on(actions.refreshTUCreditProfile.success, (state, report) =>
      report ? { ...state, tu_credit_report_profile: report } : state,
    );
    on(actions.deactivateTUCustomer.success, withStatus);

    // Linked institutions

    on(actions.readYodleeProfile.success, (state, { data }) => ({ ...state, yodlee_profile: data }));
    on(actions.loginToProvider.success, linked.updateYodleeProviderAccountState);
    on(actions.getProviderAccountStatus.success, linked.updateYodleeProviderAccountState);
    on(actions.attemptProviderMFA.success, linked.updateYodleeProviderAccountState);
    on(actions.refreshProviderAccount.success, linked.updateYodleeProviderAccountState);
    on(actions.refreshProviderAccount.start, (state, _, { providerAccountStateId }) =>
      linked.startYodleeProviderRefreshing(state, providerAccountStateId),
    );
    // Counterpart of the start above, found by the same providerAccountStateId from the meta.
    on(actions.refreshProviderAccount.fail, (state, _, { providerAccountStateId }) =>
      linked.undoYodleeProviderRefreshing(state, providerAccountStateId),
    );
    // Again at the end: a read that came meanwhile may have brought the account as it was.
    on(
      [actions.updateFinancialAccountVisibility.start, actions.updateFinancialAccountVisibility.success],
      (state, _: unknown, { id, qhEnabled }) => linked.updateYodleeAccountVisibility(state, id, qhEnabled),
    );
    on(actions.updateFinancialAccountVisibility.fail, (state, _, { id, qhEnabled }) =>
      linked.updateYodleeAccountVisibility(state, id, !qhEnabled),
    );
    on(actions.setSelfReportedData.success, (state, { account }) =>
      linked.updateYodleeAccountSelfReportedData(state, account),
    );
    // A whole profile in the reply takes precedence; the account is taken out locally only when
    // the reply has none.
    on(actions.deleteProviderAccount.success, (state, { yodlee_profile, deletedPortalId }) =>
      yodlee_profile ? { ...state, yodlee_profile } : linked.removeYodleeProviderAccount(state, deletedPortalId),
    );
  }),
);
