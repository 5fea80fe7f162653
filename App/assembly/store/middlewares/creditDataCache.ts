/*
 * Adjusts the Apollo cache after credit requests, so that readers do not keep figures from before.
 * The outcome decides what is touched: the verification flag, the score and offers, the stored
 * figures, or the status profile. Whether a report is new is told by comparing its pulled-at time
 * before and after the action.
 */
import {
  createTUCustomer,
  deactivateTUCustomer,
  refreshTUCreditProfile,
  requestIdentity,
  setTUAuthentication,
} from 'auth-tools/actions';
import { watchActions } from 'auth-tools/core';
import { getTuCreditReportPulledAt, needsSMSVerification } from 'auth-tools/selectors';
import { isRecord } from '@/boot/readPath';
import { cache } from '@/graphql/cache';
import { evictFigures } from '@/graphql/client/evictFigures';
import {
  IsTuSmsVerificationRequiredQueryDocument,
  RefetchRawIdentityProfileDocument,
} from '@/graphql/generated/operations';
import { tuSMSVerificationRequired } from '@/store/actions/plain';

/**
 * Names one cached entry, as query variables and as `evict` arguments; both must be equal for the
 * same entry to be hit.
 */
const STATUS_PROFILE = { profileType: 'tu_authentication_status_profile' };

/** The score, and the offers whose approval odds are made of it. A row of offers is read anew with the score. */
const SCORE_AND_ODDS = [
  'tuCreditReportIdentityProfile',
  'creditScoreActivationStatus',
  'bccPage',
  'marketplaceEntityV2',
];

const clearStatus = () =>
  cache.updateQuery({ query: RefetchRawIdentityProfileDocument, variables: STATUS_PROFILE }, (stored) => {
    // Nothing stored, or data that is no record, gives undefined, which leaves the cache as it is.
    // The spreads make copies, as cached results must not be changed in place.
    const profile = stored?.rawIdentityProfile;
    return profile && isRecord(profile.data)
      ? { rawIdentityProfile: { ...profile, data: { ...profile.data, status: null } } }
      : undefined;
  });

/** Keeps what GraphQL brought about the member's credit in step with the requests to TransUnion. */
export const creditDataCacheMiddleware = watchActions(
  ({ action, before: { identity: before }, after: { identity: after }, dispatch }) => {
    switch (action.type) {
      case createTUCustomer.FAIL_TYPE:
        // Other failures leave store and cache alone.
        if (!needsSMSVerification(after)) break;
        dispatch(tuSMSVerificationRequired());
        cache.writeQuery({
          query: IsTuSmsVerificationRequiredQueryDocument,
          data: { _isTuSmsVerificationRequired: true },
        });
        break;
      case deactivateTUCustomer.SUCCESS_TYPE:
        clearStatus();
        for (const fieldName of SCORE_AND_ODDS) cache.evict({ fieldName });
        // `evict` removes the fields; `gc` then drops objects that nothing refers to any more.
        cache.gc();
        break;
      case refreshTUCreditProfile.SUCCESS_TYPE:
        if (getTuCreditReportPulledAt(after) !== getTuCreditReportPulledAt(before)) evictFigures();
        break;
      case requestIdentity.SUCCESS_TYPE: {
        // A launch begins without any, and keeps what is saved.
        const known = getTuCreditReportPulledAt(before);
        // A time that vanishes differs too, and evicts.
        if (known && getTuCreditReportPulledAt(after) !== known) evictFigures();
        break;
      }
      case setTUAuthentication.SUCCESS_TYPE:
      case setTUAuthentication.FAIL_TYPE:
        // Success and failure alike make the stored status outdated; with `args`, entries for
        // other profile types stay.
        cache.evict({ fieldName: 'rawIdentityProfile', args: STATUS_PROFILE });
        cache.gc();
        break;
    }
  },
);
