/*
 * Shows the merchant list item with the sample top merchants, renamed from the data's snake case
 * fields to the item's props.
 */
import { VIEW_MERCHANT_DETAILS_LOCATIONS } from '@/constants/cashFlow';
import { SAMPLE_DATA } from '@/constants/sampleData';
import { MerchantListItem } from '@/features/cashFlow/public/MerchantListItem';
import { Samples } from '../Samples';

/**
 * The rank is the place in the sample data, counted from 1, so that data must already be in order.
 */
const SAMPLES = SAMPLE_DATA.TOP_MERCHANTS_STYLESHEET.map(({ canonical_merchant_name, sum_amount }, index) => ({
  merchantName: canonical_merchant_name,
  amount: sum_amount,
  rank: index + 1,
  location: VIEW_MERCHANT_DETAILS_LOCATIONS.TOP_MERCHANTS_TILE,
}));

export const MerchantListItemExample = () => <Samples of={MerchantListItem} samples={SAMPLES} />;
MerchantListItemExample.displayName = 'Merchant List Item';
