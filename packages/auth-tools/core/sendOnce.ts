import isEqual from 'fast-deep-equal';
import { expectMember } from '@/sdk/session';
import { forOneAttempt } from './inTime';
import { causesOf, outcomeOf } from './outcomeOf';
import type { RequestOptions } from './requestOptions';

type Client = RequestOptions['apolloClient'];
type IsNew = (record: { __typename?: string; id: string }) => boolean;
type Answer<Result> = Promise<Result | null | undefined>;

/** What a form has sent without learning how it ended. */
interface Tries {
  kind: string;
  form?: string;
  values: unknown[];
  /** The records that the app had before. */
  knownIds: Set<string>;
}

const openTries = new WeakMap<Client, Set<Tries>>();

/** The next member may send the same: they get tries of their own, whatever is still to come of the earlier ones. */
const triesOf = (client: Client) => {
  const known = openTries.get(client);
  if (known) return known;
  const ofMember = new Set<Tries>();
  openTries.set(client, ofMember);
  const stopListening = client.onClearStore(async () => {
    openTries.delete(client);
    stopListening();
  });
  return ofMember;
};

interface Sending<Values, Result> {
  /** What is sent, such as "car". */
  kind: string;
  /**
   * Who sends it, such as a form by its `useId`: what it sends next is a correction. From another form only the same
   * values mean the same thing, and only while the app doesn't show it: what members see they add again on purpose.
   */
  form?: string;
  /** They are kept: of what is secret, give a digest. */
  values: Values;
  /** Whether these values mean the same, when equality is too much to ask. */
  isSame?: (tried: Values, values: Values) => boolean;
  /** An answer without a result is a failure. */
  send: () => Answer<Result>;
  /** Finds on the server what tries with these values have done all the same. It has the time for one answer. */
  look: (tried: readonly Values[], isNew: IsNew) => Answer<Result>;
  /** Gives what is there the values of this try. */
  correct?: (found: Result) => Answer<Result>;
  /** Whether all was done, where a part may have been. The rest is left to `correct`. */
  isWhole?: (found: Result) => boolean;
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
  return failure;
};

/**
 * Sends what must not be done twice, however often the member has to try. An answer may get lost after the server has
 * done its work, so it looks there: at once, and again before the next try.
 */
export const sendOnce = async <Values, Result>(
  client: Client,
  { kind, form, values, isSame = isEqual, send, look, correct, isWhole = () => true }: Sending<Values, Result>,
): Promise<Result> => {
  const checkMember = expectMember();
  const open = triesOf(client);
  const isMeant = (one: unknown) => isSame(one as Values, values);

  const ofKind = [...open].filter((one) => one.kind === kind);
  let tries = ofKind.find((one) => form && one.form === form);
  if (!tries) {
    tries = ofKind.find((one) => one.values.some(isMeant)) ?? { kind, values: [], knownIds: new Set() };
    tries.form = form;
    for (const id of Object.keys(client.extract())) tries.knownIds.add(id);
  }
  const { values: tried, knownIds } = tries;

  const findDone = async () => {
    const isAsTried = tried.every(isMeant);
    tried.push(values);
    checkMember();
    const isNew: IsNew = (record) => !knownIds.has(client.cache.identify(record) ?? '');
    const answer = look(tried as Values[], isNew).catch((failure) => {
      throw lookAfter(failure);
    });
    const found = await forOneAttempt(answer);
    if (!found || !correct || (isAsTried && isWhole(found))) return found;
    checkMember();
    return demand(await correct(found));
  };

  if (open.has(tries)) {
    const done = await findDone();
    open.delete(tries);
    if (done) return done;
    checkMember();
  }
  try {
    return demand(await send());
  } catch (failure) {
    if (outcomeOf(failure) !== 'unknown') throw failure;
    lookAfter(failure);
    open.add(tries);
    const done = await findDone().catch((problem) => {
      if (outcomeOf(problem) === 'late') throw problem;
    });
    if (!done) throw failure;
    open.delete(tries);
    return done;
  }
};
