/*
 * Turns a portal into the snake_case shape that the linking routes return. An outcome still
 * awaited decides the state first, then the stored authState, then the clock, and the error and
 * question fields are filled in only when that state calls for them.
 */
import { providerIdOf } from '../catalog/institutions';
import { QUESTIONS } from './bankForms';
import { awaitedOf, type Portal } from './money';

/** The codes by which the first aggregator tells what is wrong with a connection. */
const STATUS_CODES: Record<string, string> = {
  INVALID_CREDENTIALS: '402',
  INSTITUTION_DOWN: '409',
  INVALID_MFA: '523',
};

const stateOf = ({ authState, syncingUntil }: Portal) => {
  // The stored error and the request for action go first, so a sync time still in the future
  // cannot hide them.
  if (authState === 'ERROR') return 'ERROR';
  if (authState === 'USER_ACTION_REQUIRED') return 'MFA_REQUIRED';
  return syncingUntil > Date.now() ? 'LOGIN_IN_PROGRESS' : 'ACTIVE';
};

/** A connection as the routes for linking describe it. */
export const toProviderAccountState = (portal: Portal) => {
  const { id, name } = portal.marketplaceInstitution;
  const providerId = providerIdOf(portal.marketplaceInstitution);
  // Only null or undefined from awaitedOf falls through to the stored state.
  const state = awaitedOf(portal) ?? stateOf(portal);
  // A message left on the portal is withheld in other states, which leaves status_code null as
  // well.
  const errorMessage = state === 'ERROR' ? portal.errorMessage : null;
  return {
    id: portal.id,
    provider_account_id: Number(portal.sourceEntityId) || null,
    provider_id: providerId,
    provider_name: name,
    state,
    state_set_at: portal.authStateSetAt,
    status_code: STATUS_CODES[errorMessage ?? ''] ?? null,
    status_message: errorMessage,
    primary_source: portal.primarySource,
    is_active_sync: portal.syncingUntil > Date.now(),
    mfa_form: state === 'MFA_REQUIRED' ? QUESTIONS[portal.questions[0] ?? 'code'] : null,
    provider: { id: providerId, name, marketplaceInstitutionId: id },
  };
};

export const toProviderAccount = (portal: Portal) => ({
  provider_account_state: toProviderAccountState(portal),
  accounts: [],
});
