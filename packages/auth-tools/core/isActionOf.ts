import type { Action } from './createAction';

/** Where it holds, payload and meta have the types that the creator gives them: `isActionOf(signin.success, action)`. */
export const isActionOf = <Payload, Meta>(
  creator: { (...args: never[]): Action<Payload, Meta>; getType(): string },
  action: Action,
): action is Action<Payload, Meta> & { meta: Meta } => action.type === creator.getType();
