import type { Portal } from './money';

/** The login form of every bank of the first aggregator, and what some of them ask on top. */
const formOf = (formType: string, fields: [id: string, label: string, type: string, name: string][]) => ({
  id: formType === 'login' ? 1 : 2,
  formType,
  row: fields.map(([id, label, type, name], index) => ({
    id: `${id}-row`,
    label,
    form: '0001',
    fieldRowChoice: String(index + 1).padStart(4, '0'),
    field: [{ id, name, type, value: '', isOptional: false, valueEditable: true }],
  })),
});

export const LOGIN_FORM = formOf('login', [
  ['login', 'User ID', 'text', 'LOGIN'],
  ['password', 'Password', 'password', 'PASSWORD'],
]);

const MFA_FORM = formOf('token', [['token', 'Code from your text message', 'text', 'OP_OPTIONS']]);

/** The codes by which the first aggregator tells what is wrong with a connection. */
const STATUS_CODES: Record<string, string> = {
  INVALID_CREDENTIALS: '402',
  INSTITUTION_DOWN: '409',
  MFA_REQUIRED: '518',
};

const stateOf = ({ authState, syncingUntil }: Portal) => {
  if (authState === 'ERROR') return 'ERROR';
  if (authState === 'USER_ACTION_REQUIRED') return 'MFA_REQUIRED';
  return syncingUntil > Date.now() ? 'LOGIN_IN_PROGRESS' : 'ACTIVE';
};

/** A connection as the routes for linking describe it. */
export const toProviderAccountState = (portal: Portal) => {
  const { id, name, externalId } = portal.marketplaceInstitution;
  const state = stateOf(portal);
  return {
    id: portal.id,
    provider_account_id: Number(portal.sourceEntityId) || null,
    provider_id: Number(externalId) || externalId,
    provider_name: name,
    state,
    state_set_at: portal.authStateSetAt,
    status_code: STATUS_CODES[portal.errorMessage ?? ''] ?? null,
    status_message: portal.errorMessage,
    primary_source: portal.primarySource,
    is_active_sync: portal.syncingUntil > Date.now(),
    mfa_form: state === 'MFA_REQUIRED' ? MFA_FORM : null,
    provider: { id: Number(externalId) || externalId, name, marketplaceInstitutionId: id },
  };
};

export const toProviderAccount = (portal: Portal) => ({
  provider_account_state: toProviderAccountState(portal),
  accounts: [],
});
