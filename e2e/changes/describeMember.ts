import type { Member } from '../../sandbox/members/member';

/** What differs between two members who did the same: times, and what the sandbox draws lots for. */
const OWN_KEYS = /(At|_at|[uU]ntil|\.sourceEntityId)$/;
const OWN_VALUE = /^[\da-f]{8}-[\da-f-]{27}$/;

interface Named {
  name?: string;
  merchantName?: string;
  nickname?: string;
  marketplaceInstitution?: Named;
  type?: string;
}

const nameOf = ({ name, merchantName, nickname, marketplaceInstitution, type }: Named): string | undefined =>
  name ?? merchantName ?? nickname ?? (marketplaceInstitution ? nameOf(marketplaceInstitution) : type);

/** What the server holds of a member, a line for each value. Records go by their names. */
export const describeMember = (member: Member): string[] => {
  const accountNames = new Map(member.money.accounts.map(({ id, name }) => [id, name]));
  const describe = (path: string, value: unknown): string[] => {
    const accountName = typeof value === 'string' && accountNames.get(value);
    if (accountName) return path.endsWith('.id') ? [] : [`${path} "${accountName}"`];
    if (value instanceof Set) return [...value].flatMap((one) => describe(path, one));
    if (Array.isArray(value)) return value.flatMap((one) => describe(`${path} "${nameOf(one) ?? ''}"`, one));
    if (!value || typeof value !== 'object') {
      return OWN_KEYS.test(path) || OWN_VALUE.test(String(value)) ? [] : [`${path} ${JSON.stringify(value)}`];
    }
    return Object.entries(value).flatMap(([key, inner]) => describe(`${path}.${key}`, inner));
  };
  return Object.entries(member).flatMap(([key, value]) => describe(key, value));
};
