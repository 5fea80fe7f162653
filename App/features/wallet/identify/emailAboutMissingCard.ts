/*
 * Hands support's address and a translated subject to sendEmail, without a body text.
 */
import { sendEmail } from '@/features/marketplace/public/contact';
import { t } from '@/i18n';
import { QH_SUPPORT_EMAILS } from '@/sdk/links';

export const emailAboutMissingCard = () =>
  sendEmail({ to: QH_SUPPORT_EMAILS.SUPPORT, subject: t('myWalletCouldNotFindEmailSubject') });
