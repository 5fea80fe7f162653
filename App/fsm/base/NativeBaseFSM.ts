import type { DocumentNode, OperationVariables } from '@apollo/client';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { getApolloClient } from '@/graphql/client';
import { BaseFSM, type FsmPart } from '../core';

/** Keeps a field of the data equal to what a query finds in the cache. */
export interface DataWatch {
  query: DocumentNode;
  variables?: OperationVariables;
  /** Makes the field's value of the query's data, of which there may be none. */
  transform(data: unknown): unknown;
}

const logger = createNamedLogger('fsm/base');

/** A flow that knows the app's store and its GraphQL cache. */
export class NativeBaseFSM extends BaseFSM {
  private readonly mappings: NonNullable<FsmPart['mapStateToData']>[] = [];
  private readonly watches = new Map<string, { unsubscribe(): void }>();

  /** The flow's own data and what `mapStateToData` reads from the store, as both are now. */
  override get data(): this['_data'] & this['_storeData'] {
    return { ...this._data, ...this._storeData };
  }

  get _storeData(): object {
    const state = this._getReduxState();
    return Object.assign({}, ...this.mappings.map((mapStateToData) => mapStateToData(state, this._data as never)));
  }

  get dispatch() {
    return getStore().dispatch;
  }

  _getReduxState() {
    return getStore().getState();
  }

  /** One watch per field: a new one ends the one before. What the cache knows is in the data at once. */
  watchData(watches: Record<string, DataWatch>) {
    for (const [key, { query, variables, transform }] of Object.entries(watches)) {
      this.cancelWatchData(key);
      const store = (data: unknown) => Object.assign(this._data, { [key]: transform(data) });
      const result = getApolloClient().watchQuery<unknown>({ query, variables });
      const known = result.getCurrentResult();
      if (known.data && !known.partial) store(known.data);
      const watch = result.subscribe({
        next: ({ data }) => store(data),
        error: (error) => logger.warn(`the watch of ${key} ended`, error),
      });
      this.watches.set(key, watch);
      this.whileActive().then(() => watch.unsubscribe());
    }
  }

  /** The field keeps its value. */
  cancelWatchData(key: string) {
    this.watches.get(key)?.unsubscribe();
    this.watches.delete(key);
  }

  override _extend(part: FsmPart) {
    super._extend(part);
    if (part.mapStateToData) this.mappings.push(part.mapStateToData);
  }
}
