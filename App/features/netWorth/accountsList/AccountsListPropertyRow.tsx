/*
 * Draws a real asset of the member as a row of the accounts list and leads to its details when
 * pressed. The place in the list and the analytics names pass through to ListImpression, while the
 * asset itself fills the row's label, name, time and balance.
 */
import type { RealAsset } from 'net-worth/types';
import { formatCurrency, formatLastUpdatedDateRealTime } from '@/formatters';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { getAssetName } from '../assets/getAssetName';
import { RealAssetLogo } from '../assets/RealAssetLogo';
import { getAssetAttributes } from '../tracking';
import { AccountsListRow } from './AccountsListRow';
import { ListImpression, type ListPlace } from './ListImpression';

export function AccountsListPropertyRow({ assetDetails: asset, ...place }: ListPlace & { assetDetails: RealAsset }) {
  const { push } = useNavigate();
  // A self-reported asset is labelled 'manuallyAdded', others 'redfinEstimate'; the same flag
  // picks the entity name of the impression. A hidden asset still hands over its balance, but the
  // row leaves it out.
  const { type, isSelfReported, isHiddenFromNetWorth } = asset;
  return (
    <ListImpression {...place} isSelfReported={isSelfReported} attributes={getAssetAttributes(asset, 'tile')}>
      <AccountsListRow
        IconComponent={<RealAssetLogo type={type} isSelfReported={isSelfReported} isHidden={isHiddenFromNetWorth} />}
        titleLabel={t(isSelfReported ? 'manuallyAdded' : 'redfinEstimate')}
        title={getAssetName(asset)}
        lastSyncedTime={formatLastUpdatedDateRealTime(asset.lastReportedOrSyncedAt)}
        balance={formatCurrency(asset.amount, true)}
        isHidden={isHiddenFromNetWorth}
        onPress={() => push(withProps(ScreenConfigs.NetWorth.RealAssetDetails, { assetId: asset.id }))}
      />
    </ListImpression>
  );
}
