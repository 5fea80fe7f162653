import './table/accounts';
import './table/banks';
import './table/bills';
import './table/cashFlow';
import './table/property';
import './table/settings';
import './table/transactions';
import './table/wallet';
import { type Change, changes } from './change';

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
