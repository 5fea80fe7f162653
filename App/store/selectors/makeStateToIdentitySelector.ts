import type { IdentityState } from 'auth-tools/reducers';
import type { RootState } from '../state';

/** Turns a selector over the identity slice into one over the whole state. */
export const makeStateToIdentitySelector =
  <Args extends unknown[], Result>(selector: (identity: IdentityState, ...args: Args) => Result) =>
  (state: RootState, ...args: Args) =>
    selector(state.identity, ...args);
