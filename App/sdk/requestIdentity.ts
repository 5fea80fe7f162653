import * as session from 'auth-tools/actions/session';
import { PROFILES } from './identity';
import { identityProfilesToExclude } from './identityProfiles';

/** Reloads the signed-in identity, when dispatched, and leaves alone what the service's answer doesn't hold. */
export const requestIdentity = () =>
  session.requestIdentity(undefined, [...identityProfilesToExclude, PROFILES.SUBSCRIPTION_PROFILE_V3]);
