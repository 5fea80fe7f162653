import { useSelector } from 'react-redux';
import { isAnyRequestPending } from './selectors/requests';
import type { RootState } from './state';

/** Is one of these requests under way? They go by the names of their actions: `useIsRequestPending(fetchMyBills.NAME)`. */
export const useIsRequestPending = (...names: string[]) =>
  useSelector((state: RootState) => isAnyRequestPending(state, names));
