import type { Action } from './createAction';

/** Anything that names an action type and knows the payload and meta that come with it. */
interface Typed<Payload, Meta> {
  (...args: never[]): Action<Payload, Meta>;
  getType(): string;
}

interface On<State> {
  <Payload, Meta>(
    creator: Typed<Payload, Meta> | readonly Typed<Payload, Meta>[],
    handler: (state: State, payload: Payload, meta: Meta) => State,
  ): void;
  (type: string, handler: (state: State, payload: unknown, meta: unknown) => State): void;
}

export type Reducer<State> = (state: State | undefined, action: Action) => State;

/**
 * Builds a reducer out of one handler per action:
 * `createReducer(INITIAL_STATE, (on) => { on(clearDeeplink, () => INITIAL_STATE); })`.
 * Actions without a handler leave the state as it is.
 */
export function createReducer<State>(initialState: State, build: (on: On<State>) => void): Reducer<State> {
  const handlers = new Map<string, (state: State, payload: never, meta: never) => State>();
  const on = (
    source: string | Typed<unknown, unknown> | readonly Typed<unknown, unknown>[],
    handler: (state: State, payload: never, meta: never) => State,
  ) => {
    for (const one of Array.isArray(source) ? source : [source]) {
      const type = typeof one === 'string' ? one : one.getType();
      if (handlers.has(type)) throw new Error(`Two handlers for "${type}" in one reducer`);
      handlers.set(type, handler);
    }
  };
  build(on as On<State>);

  return (state = initialState, action) => {
    const handler = handlers.get(action.type);
    return handler ? handler(state, action.payload as never, action.meta as never) : state;
  };
}
