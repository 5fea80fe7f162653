import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Change, changes } from './change';

const TABLE = join(__dirname, 'table');
for (const name of readdirSync(TABLE)) require(join(TABLE, name));

/** `only` is a part of a name. */
export const findChanges = (only = '') => changes.filter(({ name }) => name.includes(only));

/** Neighbours in the table are about the same things, and would get in each other's way. */
const GROUPS = 8;

/** Those that one account can make one after the other. */
export const groupChanges = (only?: string): Change[][] => {
  const groups = new Map<string, Change[]>();
  for (const [index, change] of findChanges(only).entries()) {
    const key = `${change.member} ${index % GROUPS}`;
    groups.set(key, [...(groups.get(key) ?? []), change]);
  }
  return [...groups.values()];
};
