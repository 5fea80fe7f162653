import { isDeepStrictEqual } from 'node:util';
import { findMember } from './members/directory';
import type { Member } from './members/member';

/** A failure switched on for the next requests, to see how the app bears it. */
export interface Fault {
  /** Part of the path, or of the name of a GraphQL operation. */
  match?: string;
  /** Hits what changes something that the member with this e-mail address has, whatever its name. */
  changeOf?: string;
  /** How many requests it hits; once when absent. */
  times?: number;
  delayMs?: number;
  /** Drops the connection instead of answering. */
  disconnect?: boolean;
  /** Answers this status, with `body`, or as a service does that refuses (below 500) or fails. */
  status?: number;
  body?: unknown;
  /** Fails this root field of a GraphQL operation, named as in the answer, and answers the others. */
  field?: string;
  /** What was asked for is done; only then is the connection dropped or the status answered. */
  afterwards?: boolean;
}

const active: Fault[] = [];

export const addFault = (fault: Fault) => {
  active.push({ times: 1, ...fault });
};

export const clearFaults = () => {
  active.length = 0;
};

const take = (fault: Fault | undefined): Fault | undefined => {
  if (!fault) return undefined;
  fault.times = (fault.times ?? 1) - 1;
  if (fault.times <= 0) active.splice(active.indexOf(fault), 1);
  return fault;
};

/** The fault that hits this request, used up by one. */
export const takeFault = (...names: string[]): Fault | undefined =>
  take(active.find(({ match }) => match !== undefined && names.some((name) => name.includes(match))));

/** Before a request is carried out. Afterwards the function tells the fault that hits it if it has changed the member. */
export const watchChange = (member: Member | undefined): (() => Fault | undefined) => {
  const fault = member && active.find(({ changeOf }) => changeOf !== undefined && findMember(changeOf) === member);
  if (!fault) return () => undefined;
  const before = structuredClone(member);
  return () => (isDeepStrictEqual(before, member) ? undefined : take(fault));
};
