import { createPassword, updateEmail } from 'auth-tools/actions';
import { Keyboard } from 'react-native';
import { Navigation, useScreen } from 'shell/navigation';
import { createPasswordError, INTERNAL_MESSAGE } from '@/boot/errors';
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { readText } from '@/boot/readPath';
import { useBusyPress, useLatest } from '@/components/hooks';
import { showErrorToast } from '@/components/toasts';
import { getAntiFraudConfig, getIsAntiFraudError } from '@/fsm/antiFraud/antiFraud';
import { modalPush } from '@/fsm/base';
import { t } from '@/i18n';
import { getTopmostScreenId } from '@/store/selectors/navigation';
import { useAppDispatch } from '@/store/useAppDispatch';
import { SettingsEmailVerificationFSM } from '../flows/SettingsEmailVerificationFSM';
import { UpdateEmailAntiFraudVerificationFSM } from '../flows/UpdateEmailAntiFraudVerificationFSM';

const logger = createNamedLogger('useUpdateEmail');

const explain = (failure: unknown) => {
  if (readText(failure, INTERNAL_MESSAGE) === 'invalid password') return t('incorrectPassword');
  const isTaken = readText(failure, 'data.error.data.fields.email.0.internal_message') === 'must be unique';
  return t(isTaken ? 'duplicateEmailError' : 'updateEmailError');
};

interface Change {
  newEmail: string;
  password: string;
  /** The password is the member's first. */
  isCreating: boolean;
}

/** Saves a new address, through whatever the fraud check asks for, and goes on to its verification. */
export const useUpdateEmail = (change: Change) => {
  const dispatch = useAppDispatch();
  const { containerId, screenId } = useScreen();
  const latest = useLatest(change);

  /** Fails only for the fraud check; any other failure is its result. */
  const resumableRequest = async () => {
    const { password, newEmail } = latest.current;
    try {
      return await dispatch(updateEmail(password, newEmail, getAntiFraudConfig('updateEmail')));
    } catch (failure) {
      if (getIsAntiFraudError(failure)) throw failure;
      return failure;
    }
  };

  const callback = async (result: unknown) => {
    if (result === true) {
      const Verification = modalPush(SettingsEmailVerificationFSM, { allowBack: false, closeOnInactive: true });
      Verification.create({ containerId, hasSavedEmail: true }).$sendEmail();
      return;
    }
    showErrorToast(explain(result));
    // After a phone check the form, where the member can put it right, lies under the code's screen.
    if (getTopmostScreenId(getStore().getState()) !== screenId) await Navigation.popTo(containerId, { screenId });
  };

  const createFirstPassword = async () => {
    try {
      await dispatch(createPassword(change.password));
      return true;
    } catch (failure) {
      showErrorToast(createPasswordError(failure), { requestName: createPassword.NAME });
      return false;
    }
  };

  const changeAddress = async () => {
    try {
      const flow = UpdateEmailAntiFraudVerificationFSM.create({ containerId, resumableRequest, callback });
      await flow.$attemptAntiFraudVerification();
      if ((await flow.whileActive()) === flow.getStates().ERROR) showErrorToast(t('updateEmailError'));
    } catch (error) {
      logger.error('The address was not changed', error);
      showErrorToast(t('updateEmailError'));
    }
  };

  const [save, isLoading] = useBusyPress(async () => {
    Keyboard.dismiss();
    if (!change.isCreating || (await createFirstPassword())) await changeAddress();
  });
  return { save, isLoading };
};
