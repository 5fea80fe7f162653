import { Navigation } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { showInfoToast, tellFailure } from '@/components/toasts';
import { TOAST_DURATION } from '@/constants/toasts';
import { t } from '@/i18n';
import { redactUrl } from '@/sdk/url';
import { type ShowWebViewOptions, showWebView } from './showWebView';

const logger = createNamedLogger('navigation/openPage');

const PATIENCE_MS = 1000;

/** Opens a web page for a press. Nobody waits for it, so the member is told if it takes long or fails. */
export const openPage = (containerId: string, url: string, options?: ShowWebViewOptions) => {
  const sign = t('loading');
  const timer = setTimeout(showInfoToast, PATIENCE_MS, sign, { duration: TOAST_DURATION.INDEFINITE });
  showWebView(containerId, url, options)
    .finally(() => {
      clearTimeout(timer);
      return Navigation.toast.dismissBy(({ messageText }) => messageText === sign);
    })
    .catch((error) => {
      logger.error(`page "${redactUrl(url)}" failed`, error);
      // Our own site signs the member in first, which takes some time. They may have gone elsewhere.
      if (Navigation.getFrontContainerId() === containerId) tellFailure(error, t('errorMessageRecoverable'));
    });
};
