/*
 * Tells from the store whether a credit bureau deactivation is still pending.
 */
import { isDeactivateTUCustomerRequestPending } from 'auth-tools/selectors';
import type { RootState } from '@/store/state';

export const getIsDeletingTU = ({ identity }: RootState) => isDeactivateTUCustomerRequestPending(identity);
