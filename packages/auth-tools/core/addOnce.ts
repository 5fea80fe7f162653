import type { StoreObject } from '@apollo/client';
import isEqual from 'fast-deep-equal';
import { outcomeOf } from './outcomeOf';
import type { RequestOptions } from './requestOptions';

type Client = RequestOptions['apolloClient'];

interface Try {
  values: unknown;
  form?: string;
  /** The ids that the cache knew before it. */
  knownIds: ReadonlySet<string>;
}

type Tries = Map<string, Try>;

const unanswered = new WeakMap<Client, Tries>();

/**
 * The last try that got no answer, by the kind of what was to be added. The next member may add the same: they get tries of
 * their own, whatever is still to come of the earlier ones.
 */
const triesOf = (client: Client): Tries => {
  const known = unanswered.get(client);
  if (known) return known;
  const tries: Tries = new Map();
  unanswered.set(client, tries);
  const stopListening = client.onClearStore(async () => {
    unanswered.delete(client);
    stopListening();
  });
  return tries;
};

type Answer<Added> = Promise<Added | null | undefined>;

interface Addition<Values, Added> {
  kind: string;
  /** They are kept, so leave out what is secret. */
  values: Values;
  /** The form that holds them: there, other values correct those of the last try. Elsewhere they mean another thing. */
  form?: string;
  /** An answer without what was added is a failure. */
  add: () => Answer<Added>;
  /** Finds on the server what the last try has added all the same. `isNew` says that a record wasn't there before it. */
  findAdded: (tried: Values, isNew: (record: { __typename?: string; id: string }) => boolean) => Answer<Added>;
  /** Gives it the values of this try. */
  correct?: (added: Added) => Answer<Added>;
}

const demand = <Added>(added: Added | null | undefined): Added => {
  if (!added) throw new Error('The server does not say what it has added');
  return added;
};

/** Adds something once, however often the member has to try: an answer may get lost after the server has done its work. */
export const addOnce = async <Values, Added>(
  client: Client,
  { kind, values, form, add, findAdded, correct }: Addition<Values, Added>,
): Promise<Added> => {
  const tries = triesOf(client);
  const last = tries.get(kind);
  const isSame = isEqual(last?.values, values);
  if (last && (isSame || (correct && last.form === form))) {
    const isNew = (record: StoreObject) => !last.knownIds.has(client.cache.identify(record) ?? '');
    const added = await findAdded(last.values as Values, isNew);
    const result = added && !isSame ? demand(await correct?.(added)) : added;
    tries.delete(kind);
    if (result) return result;
  }
  const knownIds = new Set(Object.keys(client.extract()));
  try {
    return demand(await add());
  } catch (failure) {
    if (outcomeOf(failure) !== 'refused') tries.set(kind, { values, form, knownIds });
    throw failure;
  }
};
