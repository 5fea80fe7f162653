import { PAGE_STATES } from '@/constants/screens';
import type { RootState } from '@/store/state';

/** Whether screens about accounts have something to show. */
export const getPageState = ({ identity }: RootState) =>
  identity.profiles.yodlee_profile?.provider_accounts?.length ? PAGE_STATES.CONNECTED : PAGE_STATES.EMPTY;

export const getCashFlowViewEventProps = (state: RootState) => ({ pageState: getPageState(state) });
