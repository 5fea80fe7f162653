import { isRefusal } from './isRefusal';
import type { RequestOptions } from './requestOptions';

/** By what was to be added: the ids that the cache knew before a try that got no answer. */
const unanswered = new Map<string, ReadonlySet<string>>();

const remember = (client: RequestOptions['apolloClient'], key: string, knownIds: ReadonlySet<string>) => {
  unanswered.set(key, knownIds);
  // The next member may add the same.
  const stopListening = client.onClearStore(async () => {
    unanswered.delete(key);
    stopListening();
  });
};

interface Addition<Added> {
  add: () => Promise<Added>;
  /** Finds on the server what the last try has added all the same. `isNew` says that a record wasn't there before it. */
  findAdded: (isNew: (record: { __typename?: string; id: string }) => boolean) => Promise<Added | undefined>;
}

/**
 * Adds something once, however often the member has to try: an answer may get lost after the server has done its work.
 * `what` tells one addition from another. It is kept, so leave out what is secret.
 */
export const addOnce = async <Added>(
  client: RequestOptions['apolloClient'],
  what: readonly unknown[],
  { add, findAdded }: Addition<Added>,
): Promise<Added> => {
  const key = JSON.stringify(what);
  const known = unanswered.get(key);
  if (known) {
    const added = await findAdded((record) => !known.has(client.cache.identify(record) ?? ''));
    unanswered.delete(key);
    if (added) return added;
  }
  const before = new Set(Object.keys(client.extract()));
  try {
    return await add();
  } catch (failure) {
    if (!isRefusal(failure)) remember(client, key, before);
    throw failure;
  }
};
