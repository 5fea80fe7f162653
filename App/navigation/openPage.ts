import { Navigation } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { tellFailure } from '@/components/toasts';
import { t } from '@/i18n';
import { redactUrl } from '@/sdk/url';
import { type ShowWebViewOptions, showWebView } from './showWebView';

const logger = createNamedLogger('navigation/openPage');

/** Opens a web page for a press. Nobody waits for it, so the member is told if it fails. */
export const openPage = (containerId: string, url: string, options?: ShowWebViewOptions) => {
  showWebView(containerId, url, options).catch((error) => {
    logger.error(`page "${redactUrl(url)}" failed`, error);
    // Our own site signs the member in first, which takes some time. They may have gone elsewhere.
    if (Navigation.getFrontContainerId() === containerId) tellFailure(error, t('errorMessageRecoverable'));
  });
};
