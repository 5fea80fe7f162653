import { linking } from 'shell/linking';
import { createNamedLogger } from '@/boot/logging';
import { t } from '@/i18n';
import { addParamsToUrl } from '@/sdk/url';

const logger = createNamedLogger('accountLinking/search');

/** Begins a mail in which the member tells us of a bank that we lack. */
export const requestBankByMail = () => {
  const address = addParamsToUrl(`mailto:${t('bankRequestEmail')}`, { subject: t('bankRequestEmailSubject') });
  linking.openURL(address).catch((error) => logger.warn('no app took the mail', error));
};
