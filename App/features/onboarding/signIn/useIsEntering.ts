import { authenticateWithApple, authenticateWithGoogle, register, signin } from 'auth-tools/actions';
import { getHasPendingRequestsForActionNames } from 'auth-tools/selectors';
import { useMember } from '@/store/useMember';

const ENTRANCES = [signin, register, authenticateWithApple, authenticateWithGoogle].map(({ NAME }) => NAME);

/** Somebody is being let in: until that has ended, the other ways in are closed. */
export const useIsEntering = () => useMember(getHasPendingRequestsForActionNames, ENTRANCES);
