/*
 * Draws a link that leads to the deletion of an asset once the member confirms in an alert. A
 * press runs ask, which reports the start and opens the alert; its destructive button runs
 * confirm, which closes the screen and hands the deletion to onConfirmDelete. Nothing is deleted
 * here.
 */
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { DeleteLink } from '@/components/buttons/DeleteLink';
import { ALERT_TYPE } from '@/constants/alerts';
import { openAlert } from '@/fsm/base';
import type { NetWorthRealAssetTypeEnum } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import { useNavigate } from '@/navigation/useNavigate';
import { NET_WORTH_EVENTS } from '../tracking';
import { getAssetTexts } from './getAssetTexts';

const { DELETE_START, DELETE_CONFIRM } = NET_WORTH_EVENTS.MANUAL_ACCOUNT;

interface Props {
  assetType: NetWorthRealAssetTypeEnum;
  disabled?: boolean;
  /** The screen below deletes: this one closes first. */
  onConfirmDelete?: () => void;
}

export function DeleteAssetLink({ assetType, disabled, onConfirmDelete }: Props) {
  const { close } = useNavigate();
  const confirm = () => {
    trackLegacyAmplitudeEvent(DELETE_CONFIRM);
    trackInteraction({ entity_name: 'confirm_deleting_manual_asset' });
    // Must come before onConfirmDelete, as the deletion belongs to the screen below. Without the
    // callback the screen just closes.
    close();
    onConfirmDelete?.();
  };
  const ask = () => {
    trackInteraction({ entity_name: 'delete_manual_account' });
    trackLegacyAmplitudeEvent(DELETE_START, { assetType });
    openAlert({
      type: ALERT_TYPE.DELETE_MANUAL_ASSET_CONFIRMATION,
      title: t('deleteSelfReportedAssetAlertTitle', { assetType: t(getAssetTexts(assetType).shortName).toLowerCase() }),
      buttons: [
        {
          text: t('noCancel'),
          style: 'cancel',
          // Cancelling is reported and does nothing else, so the screen stays open.
          onPress: () => trackInteraction({ entity_name: 'cancel_deleting_manual_asset' }),
        },
        { text: t('yesDelete'), style: 'destructive', onPress: confirm },
      ],
    });
  };
  return (
    <DeleteLink disabled={disabled} onPress={ask}>
      {t('delete')}
    </DeleteLink>
  );
}
