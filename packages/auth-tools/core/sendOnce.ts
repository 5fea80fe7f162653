import isEqual from 'fast-deep-equal';
import { forOneAttempt } from './forOneAttempt';
import { causesOf, outcomeOf } from './outcomeOf';
import type { RequestOptions } from './requestOptions';

type Client = RequestOptions['apolloClient'];
type IsNew = (record: { __typename?: string; id: string }) => boolean;
type Answer<Result> = Promise<Result | null | undefined>;

/** One whose end nobody knows. */
interface Try {
  values: unknown;
  /** Says of a record that the app didn't know it then. */
  isNew: IsNew;
}

const tries = new WeakMap<Client, Map<string, Try>>();

/** The next member may send the same: they get tries of their own, whatever is still to come of the earlier ones. */
const triesOf = (client: Client) => {
  const known = tries.get(client);
  if (known) return known;
  const ofMember = new Map<string, Try>();
  tries.set(client, ofMember);
  const stopListening = client.onClearStore(async () => {
    tries.delete(client);
    stopListening();
  });
  return ofMember;
};

interface Sending<Values, Result> {
  /** What it is about. A form whose later values correct the earlier ones puts its own name into it. */
  subject: string;
  /** They are kept: of what is secret, give a digest. */
  values: Values;
  /** An answer without a result is a failure. */
  send: () => Answer<Result>;
  /** Finds on the server what a try with these values has done all the same. */
  look: (tried: Values, isNew: IsNew) => Answer<Result>;
  /** Gives what is there the values of this try. Without it, other values mean another thing. */
  correct?: (found: Result) => Answer<Result>;
}

const demand = <Result>(result: Result | null | undefined): Result => {
  if (!result) throw new Error('The server does not say what it has done');
  return result;
};

const lookedAfter = new WeakSet<object>();

/** Whoever sent it looks whether it was done, and tells the member if it wasn't. */
export const isLookedAfter = (failure: unknown) => causesOf(failure).some((cause) => lookedAfter.has(cause));

const lookAfter = (failure: unknown) => {
  for (const cause of causesOf(failure)) lookedAfter.add(cause);
  return undefined;
};

/**
 * Sends what must not be done twice, however often the member has to try. An answer may get lost after the server has
 * done its work, so it looks there: at once, and again before the next try.
 */
export const sendOnce = async <Values, Result>(
  client: Client,
  { subject, values, send, look, correct }: Sending<Values, Result>,
): Promise<Result> => {
  const ofMember = triesOf(client);
  const last = ofMember.get(subject);
  const isSame = isEqual(last?.values, values);
  if (last && (isSame || correct)) {
    const found = await forOneAttempt(look(last.values as Values, last.isNew));
    const result = found && !isSame && correct ? demand(await correct(found)) : found;
    ofMember.delete(subject);
    if (result) return result;
  }

  const knownIds = new Set(Object.keys(client.extract()));
  const isNew: IsNew = (record) => !knownIds.has(client.cache.identify(record) ?? '');
  try {
    return demand(await send());
  } catch (failure) {
    if (outcomeOf(failure) !== 'unknown') throw failure;
    lookAfter(failure);
    ofMember.set(subject, { values, isNew });
    const found = await forOneAttempt(look(values, isNew).catch(lookAfter)).catch(() => undefined);
    if (!found) throw failure;
    ofMember.delete(subject);
    return found;
  }
};
