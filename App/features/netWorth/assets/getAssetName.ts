/*
 * Derives the texts that name a real asset and its town from whichever fields its kind has; the
 * `in` checks are there because not each kind has an address or a nickname.
 */
import type { RealAsset } from 'net-worth/types';
import { getShortFormAddress } from '../public/getShortFormAddress';

export const getAssetAddress = (asset: RealAsset) => ('address' in asset ? asset.address : undefined);

/**
 * Empty parts are dropped before joining, so an address without a zip code gives "Portland, OR"
 * with no stray space or comma.
 */
const join = (parts: (string | null | undefined)[], separator: string) => parts.filter(Boolean).join(separator);

/** What the member calls it, or where it stands. */
export const getAssetName = (asset: RealAsset) =>
  ('nickname' in asset && asset.nickname) || getShortFormAddress(getAssetAddress(asset));

/** "Portland, OR 97205" */
export const formatTown = (address: ReturnType<typeof getAssetAddress>) =>
  address && join([address.city, join([address.state, address.zipCode], ' ')], ', ');
