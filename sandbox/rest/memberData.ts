import { readProfile, writeProfile } from '../members/profiles';
import { ok, refuse } from '../router';
import { type MemberHandler, memberRoutes } from './guards';

const write: MemberHandler = (member, { params, body }) => ok({ item: writeProfile(member, params.name ?? '', body) });

const KNOWN_PROFILE = refuse(422, 'InvalidInputError', { internal_message: 'record already exists' });

/** The first version of the service asks for a list of names, the second for a record with a key for each. */
const namesOf = (text: string | null): string[] => {
  const asked = JSON.parse(text ?? '[]') as string[] | Record<string, null>;
  return Array.isArray(asked) ? asked : Object.keys(asked);
};

/** Profiles that the user data platform keeps, as the member's own records. */
export const memberDataRoutes = memberRoutes('/member-data/member-data/:version/identities/me', {
  'GET /profiles': (member, { query }) => {
    const found = namesOf(query.get('include_profiles')).map((name) => [name, readProfile(member, name)] as const);
    return ok(Object.fromEntries(found.filter(([, profile]) => profile)));
  },
  'GET /:name': (member, { params }) => {
    const item = readProfile(member, params.name ?? '');
    return item ? ok({ item }) : refuse(404, 'NotFoundError');
  },
  'POST /:name': (member, request) =>
    member.profiles[request.params.name ?? ''] ? KNOWN_PROFILE : write(member, request),
  'PATCH /:name': write,
});
