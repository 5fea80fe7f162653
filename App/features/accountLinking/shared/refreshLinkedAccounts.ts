import { readYodleeProfile } from 'auth-tools/actions';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';

const logger = createNamedLogger('accountLinking/refresh');

/** For after a change that the server has made: the change stands, so a failed read must not look like its failure. */
export const refreshLinkedAccounts = async () => {
  try {
    await getStore().dispatch(readYodleeProfile());
  } catch (error) {
    logger.warn('the linked accounts were not read again', error);
  }
};
