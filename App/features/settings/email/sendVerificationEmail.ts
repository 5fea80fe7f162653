import { resendSweepVerificationEmail } from 'auth-tools/actions';
import { getStore } from '@/boot/getStore';
import { showInfoToast } from '@/components/toasts';
import { t } from '@/i18n';

/** Tells the member when the e-mail is on its way; a failed request tells them itself. */
export const sendVerificationEmail = async () => {
  await getStore().dispatch(resendSweepVerificationEmail());
  showInfoToast(t('verifyContactInfoEmailVerificationLinkNotification'), {
    requestName: resendSweepVerificationEmail.NAME,
  });
};
