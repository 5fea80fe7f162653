import { Navigation } from 'shell/navigation';
import { t } from '@/i18n';
import { parseErrorDetails } from './errorDetails';

/**
 * Ends a promise chain: shows a toast unless the network alone is to blame (the member knows that already), and passes
 * the failure on.
 * @public
 */
export const handleNetworkError = (
  failure: unknown,
  makeText: (failure: unknown) => string = () => t('errorMessageNonrecoverable'),
): Promise<never> => {
  const { systemErrorCode, httpStatusCode } = parseErrorDetails(failure);
  if (systemErrorCode !== 'ETIMEDOUT' && httpStatusCode !== 0) {
    Navigation.toast.enqueue({ messageText: makeText(failure), visibleInModals: true });
  }
  return Promise.reject(failure);
};
