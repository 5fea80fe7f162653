/** What the store carries: `type` is a readable sentence, unique in the system. */
export interface Action<Payload = unknown, Meta = unknown> {
  type: string;
  payload: Payload;
  meta?: Meta;
}

export interface ActionCreator<Args extends unknown[] = never[], Payload = unknown> {
  (...args: Args): Action<Payload, undefined>;
  getType(): string;
}

/** The payload is the first argument: `createAction<string>('Device token received')`. */
export function createAction<Payload = undefined>(
  description: string,
): ActionCreator<[Payload] extends [undefined] ? [] : [payload: Payload], Payload>;
/** The payload is built from the arguments: `createAction('Set deeplink', (uri: string) => ({ uri }))`. */
export function createAction<Args extends unknown[], Payload>(
  description: string,
  createPayload: (...args: Args) => Payload,
): ActionCreator<Args, Payload>;
export function createAction(description: string, createPayload = (...args: unknown[]): unknown => args[0]) {
  const creator = (...args: unknown[]) => ({ type: description, payload: createPayload(...args) });
  return Object.assign(creator, { getType: () => description });
}
