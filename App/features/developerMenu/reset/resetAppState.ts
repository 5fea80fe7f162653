import { cookies } from 'shell/cookies';
import { endApp } from 'shell/endApp';
import { Navigation } from 'shell/navigation';
import { isAndroid } from 'shell/platform';
import { createNamedLogger } from '@/boot/logging';
import { ALERT_TYPE } from '@/constants/alerts';
import { openAlert } from '@/fsm/base/openAlert';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { purgePersistedStore } from './purgePersistedStore';

const logger = createNamedLogger('resetAppState');

/** Makes the next launch that of a fresh installation, and asks for it. */
export const resetAppState = async () => {
  try {
    await Promise.all([purgePersistedStore(), cookies.clearAll()]);
  } catch (error) {
    logger.error('The state was not reset', error);
    openAlert({
      type: ALERT_TYPE.DEV_MENU_RESET_APP_STATE_FAILURE,
      title: '',
      message: t('errorMessageNonrecoverable'),
    });
    return;
  }

  // Only Android lets an app end itself. Elsewhere nothing is left to do but to restart it by hand.
  if (!isAndroid) await Navigation.setSingleRoot([ScreenConfigs.Shared.GlobalLoader]);
  const finish = isAndroid ? endApp : undefined;
  openAlert({
    type: ALERT_TYPE.DEV_MENU_RESET_APP_STATE_SUCCESS,
    title: t('devMenuActionsResetSucceededTitle'),
    message: t(isAndroid ? 'devMenuActionsResetSuccessAndroid' : 'devMenuActionsResetSuccessIos'),
    buttons: [{ text: t('ok'), onPress: finish }],
    options: { onDismiss: finish },
  });
};
