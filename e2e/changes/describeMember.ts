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
  const lines: string[] = [];
  const describe = (path: string, value: unknown) => {
    const accountName = typeof value === 'string' && accountNames.get(value);
    if (accountName) {
      if (!path.endsWith('.id')) lines.push(`${path} "${accountName}"`);
    } else if (value instanceof Set) for (const one of value) describe(path, one);
    else if (Array.isArray(value)) for (const one of value) describe(`${path} "${nameOf(one) ?? ''}"`, one);
    else if (value && typeof value === 'object') describeAll(value, `${path}.`);
    else if (!OWN_KEYS.test(path) && !OWN_VALUE.test(String(value))) lines.push(`${path} ${JSON.stringify(value)}`);
  };
  const describeAll = (record: object, path = '') => {
    for (const [key, value] of Object.entries(record)) describe(path + key, value);
  };
  describeAll(member);
  return lines;
};
