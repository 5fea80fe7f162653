/*
 * Asks before the app's saved state is wiped, and starts the reset only from the destructive
 * button; the cancel button has no handler.
 */
import { getStore } from '@/boot/getStore';
import { createNamedLogger } from '@/boot/logging';
import { ALERT_TYPE } from '@/constants/alerts';
import { CLIENT_CSRF_INITIALIZED } from '@/constants/graphql';
import { openAlert } from '@/fsm/base/openAlert';
import { t } from '@/i18n';
import { removeLocalData } from '@/store/actions';
import { resetAppState } from '../reset/resetAppState';

const logger = createNamedLogger('DeveloperMenuScreen');

/**
 * Does not wait for resetAppState: the local value is removed as soon as the reset is under way. A
 * failure is caught and logged here, since no caller gets the promise.
 */
const reset = () => {
  resetAppState().catch((error) => logger.error('The reset was not finished', error));
  getStore().dispatch(removeLocalData(CLIENT_CSRF_INITIALIZED));
};

/** Everything that the app keeps on this device is about to go. */
export const confirmReset = () =>
  openAlert({
    type: ALERT_TYPE.DEV_MENU_RESET_APP_STATE_CONFIRMATION,
    title: t('devMenuActionsResetConfirmTitle'),
    message: t('devMenuActionsResetConfirmMessage'),
    buttons: [
      { text: t('devMenuActionsResetConfirmYes'), style: 'destructive', onPress: reset },
      { text: t('cancel'), style: 'cancel' },
    ],
  });
