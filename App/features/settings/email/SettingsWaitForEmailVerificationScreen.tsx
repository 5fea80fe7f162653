/*
 * Waits for the member to follow the link in the mail, by giving the shared waiting screen its
 * texts and a way to send again.
 */
import { createNamedLogger } from '@/boot/logging';
import { WaitForEmailVerificationScreen } from '@/features/identityVerification/public/WaitForEmailVerificationScreen';
import { t } from '@/i18n';
import { sendVerificationEmail } from './sendVerificationEmail';

const logger = createNamedLogger('SettingsWaitForEmailVerificationScreen');

/**
 * A failed resend is logged and the promise still resolves, so the waiting screen isn't told of it
 * through a rejection.
 */
const resend = () => sendVerificationEmail().catch((error) => logger.warn('The e-mail was not sent again', error));

export const SettingsWaitForEmailVerificationScreen = ({ hasSavedEmail }: { hasSavedEmail?: boolean }) => (
  <WaitForEmailVerificationScreen
    titleText={t('settingsWaitForEmailVerificationAfterUpdateTitle')}
    iconFooter={hasSavedEmail ? t('settingsWaitForEmailVerificationAfterUpdateIconFooter') : undefined}
    resendVerificationEmail={resend}
  />
);
