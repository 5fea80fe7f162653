/*
 * Draws a link that leads to the unlinking of a home after an alert has asked for confirmation. A
 * press runs ask, and the alert's destructive button runs confirm, which reports the event and
 * leaves the unlinking to onConfirmDelete.
 */
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { DeleteLink } from '@/components/buttons/DeleteLink';
import type { PressEvent } from '@/components/buttons/Touchable';
import { ImpressionWrapper } from '@/components/impressions';
import { ALERT_TYPE } from '@/constants/alerts';
import { openAlert } from '@/fsm/base';
import { t } from '@/i18n';
import { NET_WORTH_EVENTS } from '../tracking';

const { UNLINK_START, UNLINK_CONFIRM } = NET_WORTH_EVENTS.HOME_VALUE;

interface Props {
  shortFormAddress: string;
  onConfirmDelete: () => void;
}

export function DeleteHomeLink({ shortFormAddress, onConfirmDelete }: Props) {
  // No screen is closed here; that is up to whoever passes onConfirmDelete.
  const confirm = () => {
    trackLegacyAmplitudeEvent(UNLINK_CONFIRM);
    onConfirmDelete();
  };
  // The impression id that comes with the press goes into the interaction below, which ties the
  // two together in analytics.
  const ask = ({ navigationSourceImpressionId }: PressEvent) => {
    openAlert({
      type: ALERT_TYPE.UNLINK_HOME,
      title: t('netWorthUnlinkHomeAlertTitle', { address: shortFormAddress }),
      message: t('netWorthUnlinkHomeAlertDescription'),
      buttons: [
        { text: t('cancel'), style: 'cancel' },
        { text: t('netWorthUnlinkHomeAlertConfirm'), style: 'destructive', onPress: confirm },
      ],
    });
    // Reported when the alert opens, UNLINK_CONFIRM when the member agrees: the difference tells
    // how many turned back.
    trackLegacyAmplitudeEvent(UNLINK_START);
    trackInteraction({ impression_id: navigationSourceImpressionId });
  };

  return (
    <ImpressionWrapper eventType="element_impression" entityName="net_worth_unlink_home" shouldFlexContainer={false}>
      <DeleteLink onPress={ask}>{t('unlinkHome')}</DeleteLink>
    </ImpressionWrapper>
  );
}
