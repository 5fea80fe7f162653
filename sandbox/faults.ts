/** A failure switched on for the next requests, to see how the app bears it. */
export interface Fault {
  /** Part of the path, or the name of a GraphQL operation. */
  match: string;
  /** How many requests it hits; once when absent. */
  times?: number;
  delayMs?: number;
  /** Drops the connection instead of answering; with "afterwards" only when all is done that was asked for. */
  disconnect?: boolean | 'afterwards';
  /** Answers this status, with `body` or an empty record. */
  status?: number;
  body?: unknown;
  /** Fails this root field of a GraphQL operation, named as in the answer, and answers the others. */
  field?: string;
}

const active: Fault[] = [];

export const addFault = (fault: Fault) => {
  active.push({ times: 1, ...fault });
};

export const clearFaults = () => {
  active.length = 0;
};

/** The fault that hits this request, used up by one. */
export const takeFault = (...names: string[]): Fault | undefined => {
  const fault = active.find(({ match }) => names.some((name) => name.includes(match)));
  if (!fault) return undefined;
  fault.times = (fault.times ?? 1) - 1;
  if (fault.times <= 0) active.splice(active.indexOf(fault), 1);
  return fault;
};
