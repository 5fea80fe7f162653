import { isRequestPending } from '@/store/selectors/identity';
import type { RootState } from '@/store/state';

export const getIsDeletingTU = ({ identity }: RootState) => isRequestPending(identity, 'deactivateTUCustomer');
