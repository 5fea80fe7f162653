/*
 * Confirms a manually added asset, which it looks up in the redux store by id; as long as the
 * store does not hold it, the amount is 0 and the name empty.
 */
import { netWorthSelectors } from 'net-worth';
import { useSelector } from 'react-redux';
import { AddAssetConfirmation } from '@/features/accounts/public/AddAssetConfirmation';
import { useNavigate } from '@/navigation/useNavigate';
import { getAssetName } from './getAssetName';

export function ManualSelfReportedAssetConfirmationScreen({ assetId }: { assetId: string }) {
  const { close } = useNavigate();
  const asset = useSelector(netWorthSelectors.getNetWorthRealAssets)?.[assetId];
  return <AddAssetConfirmation amount={asset?.amount ?? 0} name={asset ? getAssetName(asset) : ''} onPress={close} />;
}
