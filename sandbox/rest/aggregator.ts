/*
 * Plays the aggregator's side of linking a bank: search, login form, login, a further question and
 * the status of the connection. A login finds the institution and gets a portal from
 * logInToInstitution; later calls find that portal in the member's money by id. Login, answer and
 * status all pass the portal through toProviderAccountState, so the app reads one shape at each
 * step. The last route shows or hides a single account.
 */
import { findInstitution, institutions, providerIdOf } from '../catalog/institutions';
import { loginFormOf } from '../members/bankForms';
import { answerQuestion, logInToInstitution } from '../members/links';
import type { Member } from '../members/member';
import type { Portal } from '../members/money';
import { toProviderAccountState } from '../members/providerAccounts';
import { ok, type Routes, refuse } from '../router';
import { memberRoutes } from './guards';

const UNKNOWN = refuse(404, 'NotFoundError');

/** By the aggregator's number for the connection, or by our own. */
const findPortal = ({ money }: Member, id: string | undefined): Portal | undefined =>
  money.portals.find((portal) => portal.sourceEntityId === id || portal.id === id);

/**
 * Fields arrive as a list of id and value: [{ id: 'login', value: 'sam' }] read for 'login' gives
 * 'sam'. A missing list, field or value gives empty text, so callers never handle undefined.
 */
const readField = (fields: unknown, id: string): string =>
  String((fields as { id: string; value: string }[] | undefined)?.find((field) => field.id === id)?.value ?? '');

/** Linking through the first aggregator, whose forms the app draws itself. */
export const aggregatorRoutes: Routes = memberRoutes('/identity/api/v1', {
  'GET /providers/search': (_, { query }) => {
    const words = (query.get('query') ?? '').toLowerCase();
    // Both sides are in lower case, so the case typed doesn't matter. Without a query the text is
    // empty, which each name includes, and the whole catalogue comes back.
    const found = institutions.filter(({ name }) => name.toLowerCase().includes(words));
    return ok({ provider: found.map((institution) => ({ id: providerIdOf(institution), name: institution.name })) });
  },
  'GET /providers/details': (_, { query }) => {
    const institution = findInstitution(query.get('provider_id'));
    if (!institution) return UNKNOWN;
    return ok({
      id: providerIdOf(institution),
      name: institution.name,
      login_url: institution.loginUrl,
      login_form: loginFormOf(institution),
      status_code: 'Supported',
      marketplaceInstitutionId: institution.id,
    });
  },
  'POST /providers/login': ({ money }, { body }) => {
    const institution = findInstitution(body.provider_id);
    if (!institution) return UNKNOWN;
    // Only the login field is passed on; it is what logInToInstitution gets to decide the outcome
    // by.
    return ok(toProviderAccountState(logInToInstitution(money, institution, readField(body.fields, 'login'))));
  },
  'POST /provider_accounts/:id/mfa': (member, { params, body }) => {
    const portal = findPortal(member, params.id);
    if (!portal) return UNKNOWN;
    // The first entry of questions is the one being answered. For 'town' the field of that name is
    // read; for anything else, an empty list included, it is 'token'.
    const answer = readField(body.fields, portal.questions[0] === 'town' ? 'town' : 'token');
    return ok(toProviderAccountState(answerQuestion(member.money, portal, answer)));
  },
  'GET /provider_accounts/:id/status': (member, { params }) => {
    const portal = findPortal(member, params.id);
    return portal ? ok(toProviderAccountState(portal)) : UNKNOWN;
  },
  /** What the member entered about a linked account; only its visibility matters elsewhere. */
  'PUT /financial_accounts/:id': ({ money }, { params, body }) => {
    const account = money.accounts.find(({ id }) => id === params.id);
    if (!account) return UNKNOWN;
    // The app speaks of enabled, the account of hidden, hence the negation: qh_enabled false sets
    // isHidden to true. A value that is no boolean leaves the account as it was.
    if (typeof body.qh_enabled === 'boolean') account.isHidden = !body.qh_enabled;
    // The visibility is read back from the account, while extra_data is only echoed and not
    // stored.
    return ok({ id: account.id, qh_enabled: !account.isHidden, extra_data: body.extra_data ?? {} });
  },
});
