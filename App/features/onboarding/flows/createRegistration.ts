import { outcomeOf } from 'auth-tools/core';
import { isAddressTaken } from 'auth-tools/messages';
import { getStore } from '@/boot/getStore';
import { register } from '@/store/actions';
import { getIdentityRegistrationProfiles } from './getIdentityRegistrationProfiles';

/**
 * Makes an account once, however often the member has to try until they are signed in to it. Without an answer it may be
 * there all the same; with another password the service says so.
 */
export const createRegistration = () => {
  let last: { email: string; password: string; isAnswered: boolean } | undefined;

  return async (email: string, password: string, pageImpressionId?: string) => {
    const isRepeated = email === last?.email && password === last.password;
    if (isRepeated && last?.isAnswered) return;
    try {
      await getStore().dispatch(register(email, password, getIdentityRegistrationProfiles(pageImpressionId)));
      last = { email, password, isAnswered: true };
    } catch (failure) {
      // The sign-in that follows takes back what the member reads of it.
      if (isRepeated && isAddressTaken(failure)) return;
      last = outcomeOf(failure) === 'refused' ? undefined : { email, password, isAnswered: false };
      throw failure;
    }
  };
};
