import { cacheSlot } from '@apollo/client/cache';
import {
  type Cache,
  gql,
  InMemoryCache,
  type InMemoryCacheConfig,
  makeReference,
  makeVar,
  type NormalizedCacheObject,
  type OperationVariables,
  type ReactiveVar,
  type Reference,
  type StoreObject,
} from '@apollo/client/core';
import { serverPartOf } from './documents';
import { findRecords, isEntity, isObject, makeEntityId } from './findRecords';
import {
  type CachedRecord,
  type InvalidationPolicies,
  InvalidationPolicyEvent,
  RenewalPolicy,
} from './invalidationPolicy';

/** The cache's content as it is saved: records by id, and when those with a time-to-live were written. */
export interface SavedCache extends NormalizedCacheObject {
  __META?: { extraRootIds: string[]; writeTimes?: Record<string, number> };
}

const ROOT_QUERY = 'ROOT_QUERY';
/** A cache that nobody watches doesn't hear when a variable changes, and would go on with what it read before. */
const ATTENTION: Cache.WatchOptions = { query: gql`{ __typename }`, optimistic: true, callback: () => {} };
const { Write, Evict, Read } = InvalidationPolicyEvent;

const RENEWED_BY: Readonly<Record<RenewalPolicy, readonly InvalidationPolicyEvent[]>> = {
  [RenewalPolicy.AccessOnly]: [Read],
  [RenewalPolicy.AccessAndWrite]: [Read, Write],
  [RenewalPolicy.WriteOnly]: [Write],
  [RenewalPolicy.None]: [],
};

/**
 * The client's cache with rules per type: records grow too old, and writing or evicting one can change others. It also
 * knows the entities of each type.
 */
export class InvalidationPolicyCache extends InMemoryCache {
  private readonly rules: InvalidationPolicies;
  private readonly writeTimes = new Map<string, number>();
  /** By type name. An id may outlive its entity. */
  private readonly entityIds = new Map<string, ReactiveVar<ReadonlySet<string>>>();
  /** What each answer holds that can grow too old. Screens read the same answer again at every render. */
  private readonly agingRecords = new WeakMap<object, readonly CachedRecord[]>();

  /** Goes up when something that had grown too old has come anew. Whoever was told that it is outdated looks again. */
  private readonly renewals = makeVar(0);

  /** Called after every change, also one that watchers don't hear of. */
  afterChange?: () => void;
  /** Called after everything was thrown away. */
  afterReset?: () => void;
  /** Tells whoever waits for something whether everything was thrown away meanwhile. */
  resetCount = 0;

  constructor({
    invalidationPolicies = {},
    ...config
  }: InMemoryCacheConfig & { invalidationPolicies?: InvalidationPolicies }) {
    super(config);
    this.rules = invalidationPolicies;
    this.watch(ATTENTION);
  }

  override write(options: Cache.WriteOptions) {
    const rootId = options.dataId ?? this.identify(options.result) ?? ROOT_QUERY;
    const records = findRecords(this, { ...options, rootId });
    // An expired record is as good as gone: nothing of it is merged into what arrives now.
    const expired = records.filter((record) => this.isExpired(record));
    for (const { id, value = {} } of expired) {
      super.modify({
        id,
        broadcast: false,
        fields: (stored, { fieldName, DELETE }) => (fieldName in value ? DELETE : stored),
      });
    }
    const ref = super.write(options);

    this.addEntities(records);
    for (const record of records) this.renew(record, Write);
    if (expired.length > 0) this.renewals(this.renewals() + 1);
    for (const record of records) this.runActions(Write, record);
    return ref;
  }

  override modify<Entity extends Record<string, unknown>>(options: Cache.ModifyOptions<Entity>) {
    const isModified = super.modify(options);
    if (isModified) this.afterChange?.();
    return isModified;
  }

  override evict(options: Cache.EvictOptions) {
    const typenames = Object.keys(this.rules).filter((typename) => this.rules[typename].onEvict);
    const listRecords = () => typenames.flatMap((typename) => this.recordsOf(typename));
    const before = listRecords();
    const isEvicted = super.evict(options);
    const left = new Set(listRecords().map(({ id }) => id));
    for (const record of before) if (!left.has(record.id)) this.runActions(Evict, record);
    return isEvicted;
  }

  evictWhere({
    __typename,
    filter,
  }: {
    __typename: string;
    filter: (entity: Reference, readField: InvalidationPolicyCache['readField']) => boolean;
  }) {
    const readField = this.readField.bind(this);
    const matching = this.entitiesOf(__typename).filter((entity) => filter(entity, readField));
    for (const { __ref: id } of matching) this.evict({ id });
  }

  override read<T>(options: Cache.ReadOptions): T | null {
    const result = super.read<T>(options);
    const isAnswer = options.returnPartialData || !this.isOutdated({ ...options, id: options.rootId }, result);
    return isAnswer ? result : null;
  }

  override diff<TData, TVariables extends OperationVariables = OperationVariables>(
    options: Cache.DiffOptions<TData, TVariables>,
  ): Cache.DiffResult<TData> {
    const diff = super.diff<TData, TVariables>(options);
    if (!diff.complete || !this.isOutdated(options, diff.result)) return diff;
    // Read on this cache's behalf, the variable reaches its watchers when it changes.
    cacheSlot.withValue(this, this.renewals);
    // Watchers only hear of results that differ, and what comes anew may be the same.
    return { ...diff, result: { ...diff.result, isOutdated: true } as TData, complete: false };
  }

  override extract(isOptimistic = false): SavedCache {
    const records = super.extract(isOptimistic);
    const extraRootIds = records.__META?.extraRootIds ?? [];
    return { ...records, __META: { extraRootIds, writeTimes: Object.fromEntries(this.writeTimes) } };
  }

  override restore({ __META, ...records }: SavedCache) {
    this.writeTimes.clear();
    super.restore({ __META, ...records });
    this.addEntities(Object.entries(records).map(([id, record]) => ({ id, typename: record?.__typename ?? '' })));
    for (const [id, time] of Object.entries(__META?.writeTimes ?? {})) this.writeTimes.set(id, time);
    return this;
  }

  /** Adds what an earlier run saved. What has arrived since this start is newer and wins. */
  restoreUnderneath(saved: SavedCache) {
    const present = this.extract();
    const merged: SavedCache = { ...saved };
    for (const id of Object.keys(present)) merged[id] = { ...saved[id], ...present[id] };
    merged.__META = {
      extraRootIds: [...new Set([saved, present].flatMap(({ __META }) => __META?.extraRootIds ?? []))],
      writeTimes: { ...saved.__META?.writeTimes, ...present.__META?.writeTimes },
    };
    this.restore(merged);
    this.broadcastWatches();
  }

  override reset(options?: Cache.ResetOptions) {
    this.resetCount += 1;
    this.writeTimes.clear();
    const done = super.reset(options);
    this.watch(ATTENTION);
    // They keep every answer that they were read for until they change.
    for (const ids of this.entityIds.values()) ids(new Set());
    this.afterReset?.();
    return done;
  }

  /** A field of a cached record as queries see it, read functions included. */
  readField<Value>(field: string | { fieldName: string; args?: Record<string, unknown> }, from: Reference) {
    let value: Value | undefined;
    // The only way in from outside; it changes nothing.
    super.modify({
      id: from.__ref,
      optimistic: true,
      broadcast: false,
      fields: {
        __typename(typename, { readField }) {
          value = readField<Value>(typeof field === 'string' ? { fieldName: field, from } : { ...field, from });
          return typename;
        },
      },
    });
    return value;
  }

  /** A read function that asks for these ids runs again when an entity of the type is added. */
  idsOf(typename: string): ReactiveVar<ReadonlySet<string>> {
    const ids = this.entityIds.get(typename) ?? makeVar<ReadonlySet<string>>(new Set());
    this.entityIds.set(typename, ids);
    return ids;
  }

  protected override broadcastWatches(options?: Parameters<InMemoryCache['broadcastWatches']>[0]) {
    super.broadcastWatches(options);
    this.afterChange?.();
  }

  private entitiesOf(typename: string) {
    return [...this.idsOf(typename)()].map(makeReference).filter((entity) => this.readField('__typename', entity));
  }

  /** Entities, and what the fields of the root query hold themselves. */
  private recordsOf(typename: string): CachedRecord[] {
    const records: CachedRecord[] = this.entitiesOf(typename).map((ref) => ({
      typename,
      id: ref.__ref,
      origin: { ref },
    }));
    super.modify({
      id: ROOT_QUERY,
      optimistic: true,
      broadcast: false,
      fields(value, { fieldName, storeFieldName }) {
        if (isObject(value) && value.__typename === typename) {
          const origin = { ref: makeReference(ROOT_QUERY), fieldName, storeFieldName };
          records.push({ typename, id: makeEntityId(ROOT_QUERY, storeFieldName), origin });
        }
        return value;
      },
    });
    return records;
  }

  private addEntities(records: readonly Pick<CachedRecord, 'typename' | 'id'>[]) {
    const added = new Map<string, Set<string>>();
    for (const { typename, id } of records.filter(isEntity)) {
      const known = this.idsOf(typename)();
      if (!known.has(id)) added.set(typename, (added.get(typename) ?? new Set(known)).add(id));
    }
    for (const [typename, ids] of added) this.idsOf(typename)(ids);
  }

  private runActions(event: typeof Write | typeof Evict, cause: CachedRecord) {
    const actions = this.rules[cause.typename]?.[`on${event}`];
    if (typeof actions === 'function') return actions(this, cause, cause);
    for (const [typename, action] of Object.entries(actions ?? {})) {
      for (const record of this.recordsOf(typename)) action(this, record, cause);
    }
  }

  private isExpired({ typename, id }: CachedRecord) {
    const { timeToLive = Number.POSITIVE_INFINITY } = this.rules[typename] ?? {};
    return Date.now() - (this.writeTimes.get(id) ?? Date.now()) > timeToLive;
  }

  private renew(record: CachedRecord, event: InvalidationPolicyEvent) {
    const { timeToLive, renewalPolicy = RenewalPolicy.WriteOnly } = this.rules[record.typename] ?? {};
    if (timeToLive === undefined) return;
    const isNew = !this.writeTimes.has(record.id) || this.isExpired(record);
    if (isNew || RENEWED_BY[renewalPolicy].includes(event)) this.writeTimes.set(record.id, Date.now());
  }

  /** Whether a server has to be asked again. What the device answers alone stays: nobody would bring anything newer. */
  private isOutdated(options: Cache.DiffOptions, result: unknown) {
    const query = serverPartOf(options.query);
    if (!query || !isObject(result)) return false;
    const answer = query === options.query ? result : super.diff<StoreObject>({ ...options, query }).result;
    if (!answer) return false;
    let records = this.agingRecords.get(answer);
    if (!records) {
      const hasTimeToLive = (typename: string) => this.rules[typename]?.timeToLive !== undefined;
      records = findRecords(
        this,
        { ...options, query, result: answer, rootId: options.id ?? ROOT_QUERY },
        hasTimeToLive,
      );
      this.agingRecords.set(answer, records);
    }
    if (records.some((record) => this.isExpired(record))) return true;
    for (const record of records) this.renew(record, Read);
    return false;
  }
}
