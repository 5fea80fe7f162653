/*
 * Checks chooseYodleeStep as a table in which each row holds a starting state, the facts that
 * matter there and the expected next state. The test body fills in the facts that a row leaves
 * out. An expected undefined means that the flow stays where it is.
 */
import { chooseYodleeStep } from './chooseYodleeStep';

type Facts = Parameters<typeof chooseYodleeStep>[1];

const institution = { id: 'i1' };
/**
 * Returns a piece of the facts, not a bare portal, so a row can use it alone or spread it next to
 * a connectionState.
 */
const portal = (authState: string, errorMessage?: string) => ({ portal: { id: 'p1', authState, errorMessage } });
/**
 * Moving to Plaid is allowed here unless a row says otherwise, unlike in the defaults of the test
 * body. Called without arguments, it gives a response that has no client action.
 */
const relinked = (primaryClientAction?: 'FIX' | 'LEGACY_FIX' | 'MIGRATE', canMoveToPlaid = true) => ({
  canMoveToPlaid,
  resolution: {
    reinitializeFinancialPortalResponse: {
      reinitializeFinancialPortal: { financialPortal: { id: 'p1', primaryClientAction } },
    },
  } as Facts['resolution'],
});

/**
 * Both states share one branch in the code, so each row that starts with this list has to hold for
 * both.
 */
const FORMS = ['LOGIN_CREDENTIALS', 'MFA_VERIFICATION'];

it.each<[from: string | string[], Partial<Facts>, to: string | undefined]>([
  ['INITIALIZED', {}, 'INSTITUTION_SEARCH'],
  ['INITIALIZED', { institution }, 'LOGIN_CREDENTIALS'],
  ['INITIALIZED', { institution, hasLoginForm: false }, 'FETCHING_PROVIDER_DETAILS'],
  ['INITIALIZED', portal('ERROR'), 'ERROR'],
  ['INITIALIZED', portal('USER_ACTION_REQUIRED', 'INVALID_MFA'), 'ERROR'],
  ['INITIALIZED', portal('USER_ACTION_REQUIRED'), 'MFA_VERIFICATION'],
  ['INITIALIZED', portal('AUTHENTICATED'), undefined],

  ['INSTITUTION_SEARCH', { institution }, 'LOGIN_CREDENTIALS'],
  ['INSTITUTION_SEARCH', portal('AUTHENTICATED', 'OTHER_ERROR'), 'DUPLICATE_PORTAL_IN_ERROR'],
  ['INSTITUTION_SEARCH', portal('AUTHENTICATED'), 'DUPLICATE_AUTHENTICATED_PORTAL'],
  ['INSTITUTION_SEARCH', portal('INIT'), undefined],

  [FORMS, { institution, connectionState: 'ERROR' }, undefined],
  [FORMS, { ...portal('USER_ACTION_REQUIRED', 'INVALID_MFA'), connectionState: 'MFA_REQUIRED' }, 'MFA_VERIFICATION'],
  [FORMS, { ...portal('AUTHENTICATED', 'OTHER_ERROR'), connectionState: 'ERROR' }, 'ERROR'],
  [FORMS, { ...portal('AUTHENTICATED'), connectionState: 'ACTIVE' }, 'AUTHENTICATED'],
  // These portals are from before the form was sent.
  [FORMS, { ...portal('AUTHENTICATED'), connectionState: 'LOGIN_IN_PROGRESS' }, undefined],
  [FORMS, { ...portal('USER_ACTION_REQUIRED'), connectionState: 'LOGIN_IN_PROGRESS' }, undefined],
  [FORMS, { ...portal('ERROR'), connectionState: 'MFA_IN_PROGRESS' }, undefined],

  ['ERROR', { resolution: { isDeleting: true } }, 'DELETING_FINANCIAL_PORTAL'],
  ['ERROR', relinked(), 'LOGIN_CREDENTIALS'],
  ['ERROR', relinked('LEGACY_FIX'), 'LOGIN_CREDENTIALS'],
  ['ERROR', relinked('MIGRATE'), 'MIGRATE_TO_PLAID'],
  ['ERROR', relinked('MIGRATE', false), 'LOGIN_CREDENTIALS'],
  ['ERROR', relinked('FIX'), undefined],
])('leads from %s with %j to %s', (from, facts, to) => {
  // Puts a single state into a list and leaves a list as it is, so both kinds of row take the same
  // loop.
  for (const state of [from].flat()) {
    // The row's facts are spread last and win over the defaults: hasLoginForm: false turns the
    // expected LOGIN_CREDENTIALS into FETCHING_PROVIDER_DETAILS.
    expect(chooseYodleeStep(state, { hasLoginForm: true, canMoveToPlaid: false, ...facts })).toBe(to);
  }
});
