import { createPassword, updateEmail } from 'auth-tools/actions';
import { outcomeOf } from 'auth-tools/core';
import { Navigation, useScreen } from 'shell/navigation';
import { createPasswordError, updateEmailError } from '@/boot/errors';
import { getStore } from '@/boot/getStore';
import { useSave } from '@/components/forms';
import { useLatest } from '@/components/hooks';
import { getAntiFraudConfig, getIsAntiFraudError } from '@/fsm/antiFraud/antiFraud';
import { modalPush } from '@/fsm/base';
import { t } from '@/i18n';
import { getTopmostScreenId } from '@/store/selectors/navigation';
import { useAppDispatch } from '@/store/useAppDispatch';
import { SettingsEmailVerificationFSM } from '../flows/SettingsEmailVerificationFSM';
import { UpdateEmailAntiFraudVerificationFSM } from '../flows/UpdateEmailAntiFraudVerificationFSM';

interface Change {
  newEmail: string;
  password: string;
  /** The password is the member's first. */
  isCreating: boolean;
}

/** Saves a new address, through whatever the fraud check asks for, and goes on to its verification. */
export const useUpdateEmail = (change: Change) => {
  const { containerId, screenId } = useScreen();
  const latest = useLatest(change);
  const dispatch = useAppDispatch();

  const changeAddress = async () => {
    let failure: unknown;

    /** Fails only for the fraud check, which may have it made again. */
    const resumableRequest = async () => {
      const { password, newEmail } = latest.current;
      const request = updateEmail(password, newEmail, getAntiFraudConfig('updateEmail'));
      failure = await dispatch(request).then(
        () => undefined,
        (error) => error,
      );
      if (getIsAntiFraudError(failure)) throw failure;
    };

    const callback = async () => {
      if (!failure) {
        const Verification = modalPush(SettingsEmailVerificationFSM, { allowBack: false, closeOnInactive: true });
        Verification.create({ containerId, hasSavedEmail: true }).$sendEmail();
      } else if (getTopmostScreenId(getStore().getState()) !== screenId) {
        // After a phone check the form, where the member can put it right, lies under the code's screen.
        await Navigation.popTo(containerId, { screenId });
      }
    };

    const flow = UpdateEmailAntiFraudVerificationFSM.create({ containerId, resumableRequest, callback });
    await flow.$attemptAntiFraudVerification();
    const end = await flow.whileActive();
    // Who left the check knows, and a denial has a page of its own.
    const { COMPLETE, ERROR } = flow.getStates();
    if (failure && (end === COMPLETE || end === ERROR)) throw failure;
  };

  return useSave({
    send: async () => {
      if (change.isCreating) await dispatch(createPassword(change.password));
      await changeAddress();
    },
    explain: (failure) => {
      // The app knows of no password yet: it has not sent the address.
      if (latest.current.isCreating) return createPasswordError(failure);
      return outcomeOf(failure) === 'refused' ? updateEmailError(failure) : t('emailUnanswered');
    },
  });
};
