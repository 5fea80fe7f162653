import { isEntering } from 'auth-tools/selectors';
import { useMember } from '@/store/useMember';

/** Until somebody's way in has ended, the others are closed. */
export const useIsEntering = () => useMember(isEntering);
