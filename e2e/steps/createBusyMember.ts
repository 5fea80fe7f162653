import { randomUUID } from 'node:crypto';
import { findMember } from '../../sandbox/members/directory';

/** A member whose history has so many transactions. Brings the address to sign in with. */
export const createBusyMember = (rows: number) => {
  const email = `sam+${rows}rows@quillhaven.test`;
  const transactions = findMember(email)?.money.transactions;
  if (!transactions) throw new Error(`The sandbox has no ${email}`);
  const known = transactions.filter(({ isPending }) => !isPending);
  for (let years = 1; transactions.length < rows; years += 1) {
    const toEarlier = (date: string) => `${Number(date.slice(0, 4)) - years}${date.slice(4)}`;
    transactions.push(...known.map((one) => ({ ...one, id: randomUUID(), date: toEarlier(one.date) })));
  }
  transactions.splice(rows);
  return email;
};
