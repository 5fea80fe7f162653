import type { IdentityState } from 'auth-tools/reducers';
import { getLatestAccountRefreshTime } from 'auth-tools/selectors';

type Accounts = readonly { id: string }[];

const lacksSome = (list: Accounts, of: Accounts) => of.some(({ id }) => !list.some((account) => account.id === id));

/** An account has come or gone. */
export const getHaveAccountsChanged = (before: Accounts, after: Accounts) =>
  lacksSome(after, before) || lacksSome(before, after);

/** One of these lists has other accounts now, or the banks have reported since. */
export const getHasProfileChanged = (
  before: IdentityState,
  after: IdentityState,
  lists: readonly ((identity: IdentityState) => Accounts)[],
) =>
  lists.some((getList) => getHaveAccountsChanged(getList(before), getList(after))) ||
  getLatestAccountRefreshTime(before)?.valueOf() !== getLatestAccountRefreshTime(after)?.valueOf();
