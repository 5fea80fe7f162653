import { type Handler, type Json, ok, type Routes, refuse } from '../router';

const API = '/member-data/member-data/v1/identities/me';

const write: Handler = ({ member, params, body }) => {
  if (!member) return refuse(401, 'AuthenticationError', { user_is_logged_out: true });
  const name = params.name ?? '';
  const item = { ...member.profiles[name], ...body };
  member.profiles[name] = item;
  return ok({ item });
};

/** Profiles that the user data platform keeps, as the member's own records. */
export const memberDataRoutes: Routes = {
  [`GET ${API}/profiles`]: ({ member, query }) => {
    const names = JSON.parse(query.get('include_profiles') ?? '[]') as string[];
    const found = names.filter((name) => member?.profiles[name]);
    return ok(Object.fromEntries(found.map((name) => [name, member?.profiles[name] as Json])));
  },
  [`GET ${API}/:name`]: ({ member, params }) => {
    const item = member?.profiles[params.name ?? ''];
    return item ? ok({ item }) : refuse(404, 'NotFoundError');
  },
  [`POST ${API}/:name`]: write,
  [`PATCH ${API}/:name`]: write,
};
