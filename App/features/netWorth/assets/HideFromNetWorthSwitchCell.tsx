/*
 * Draws a switch that hides a real asset from the net worth and saves the choice through a redux
 * action. A toggle goes through `useSave` to `send`, which remembers the wanted value, reports it
 * to analytics and dispatches the update. While the save runs, the switch shows the remembered
 * value; at other times it shows the flag on the asset, so a change that never reaches the asset
 * does not stay on screen.
 */
import { netWorthActions } from 'net-worth';
import type { RealAsset } from 'net-worth/types';
import { useState } from 'react';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { SwitchCell } from '@/components/cells/SwitchCell';
import { useSave } from '@/components/forms';
import { ImpressionWrapper } from '@/components/impressions';
import { NetWorthAccountVisibilityType } from '@/constants/accounts';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { t } from '@/i18n';
import { useAppDispatch } from '@/store/useAppDispatch';

export function HideFromNetWorthSwitchCell({ asset }: { asset: RealAsset }) {
  const dispatch = useAppDispatch();
  // Until the server has answered, the asset is as it was.
  const [choice, setChoice] = useState(false);
  const [toggle, isSaving] = useSave({
    canLeave: true,
    send: (isHidden: boolean) => {
      // Set before the dispatch, because the switch reads `choice` as long as `isSaving` is true.
      // Without it, switching on would show "off" until the save had ended.
      setChoice(isHidden);
      trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.YODLEE.UPDATED_ACCOUNT_VISIBILITY, {
        isHidden,
        accountId: asset.id,
        accountType: asset.type,
        visibilityType: NetWorthAccountVisibilityType.HideFromNetWorthOnly,
        providerName: ('externalInfo' in asset && asset.externalInfo?.source) || '',
        accountName: '',
        accountStatus: '',
        providerAccountStateId: '',
      });
      // Returned so that `useSave` gets hold of the running update.
      return dispatch(
        netWorthActions.updateNetWorthRealAssetIsHiddenFromNetWorth({ id: asset.id, isHiddenFromNetWorth: isHidden }),
      );
    },
  });

  return (
    <ImpressionWrapper
      eventType="element_impression"
      entityName="hide_account_on_net_worth_switch"
      shouldFlexContainer={false}
    >
      <SwitchCell
        label={t('hideFromCalculations')}
        value={isSaving ? choice : asset.isHiddenFromNetWorth}
        onChange={toggle}
        tooltipType={TOOLTIP_TYPES.HOME_DETAILS_HIDE_FROM_NET_WORTH}
        tooltipTitle={t('hideFromCalculations')}
        tooltipText={t('netWorthHomeValueDetailsHideFromCalculationsTooltipBody')}
      />
    </ImpressionWrapper>
  );
}
