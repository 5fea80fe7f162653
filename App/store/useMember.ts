import type { IdentityState } from 'auth-tools/reducers';
import { useSelector } from 'react-redux';
import type { RootState } from './state';

/** What is known of the member, by the selectors of `auth-tools/selectors`: `useMember(getFirstName)`. */
export const useMember = <Args extends unknown[], Result>(
  selector: (identity: IdentityState, ...args: Args) => Result,
  ...args: Args
) => useSelector(({ identity }: RootState) => selector(identity, ...args));
