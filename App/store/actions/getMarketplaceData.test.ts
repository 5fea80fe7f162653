/*
 * Opens the app on a screen, dispatches `getMarketplaceData` for a named card query and checks
 * what the store then holds: a category's first entry must lead to a product in the flat shape.
 */
import { getStore } from '@/boot/getStore';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { takeApp } from '@/testing/takeApp';
import { getMarketplaceData } from './getMarketplaceData';

jest.mock('shell/navigation/host/motion');

const app = takeApp();

it('files the cards of a named query under its category, in their flat shape', async () => {
  await app.open(ScreenConfigs.Shared.More);
  await getStore().dispatch(
    getMarketplaceData('offers', 'credit_cards', 'native_marketplace_CC_cashBack_good', { category: 'cashBack' }),
  );
  // Read the state only after the awaited dispatch, or the category may not be filed yet.
  const { categories, productsBySlug } = getStore().getState().marketplace.offers.credit_cards;
  expect(productsBySlug[categories.cashBack[0]]).toMatchObject({
    cardName: expect.any(String),
    apr: { all: expect.any(Array) },
    originalShape: { derivedDetails: { applyLink: expect.anything() } },
  });
});
