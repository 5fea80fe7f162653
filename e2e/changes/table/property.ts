/*
 * Registers the changes to homes and cars among a member's assets. Links are worked out from the
 * member: linkToHome takes the first asset, while linkToReported looks among those the member
 * entered. Homes and cars share revalue, since both are edited through the same labels.
 */
import type { Member } from '../../../sandbox/members/member';
import { createReportedAsset, type ReportedAsset } from '../../../sandbox/members/wealth';
import type { Page } from '../../journey';
import { press } from '../../steps/basics';
import { change } from '../change';
import { enter } from '../fields';

/**
 * Without an asset the link still comes out, ending in "assetId=undefined", so the trouble shows
 * on the screen and not here.
 */
const linkTo = (asset?: { id: string }) => `net-worth/asset-details?assetId=${asset?.id}`;
const linkToHome = ({ wealth }: Member) => linkTo(wealth.assets[0]);

/** The first by name: of two additions the later one may have gone through first. */
const linkToReported =
  (type: ReportedAsset['type']) =>
  ({ wealth }: Member) => {
    // Filtering makes a new array, so the sorting below leaves the member's own list in its order.
    const reported = wealth.assets.filter((asset) => asset.isSelfReported).filter((asset) => asset.type === type);
    // With "Red van" and "Old scooter" both added, the scooter is taken, whichever came first.
    return linkTo(reported.sort((a, b) => a.nickname.localeCompare(b.nickname))[0]);
  };
const linkToCar = linkToReported('AUTO');

const revalue = async (page: Page) => {
  await press(page, 'Edit');
  await enter(page, { 'Estimated value': '91000' });
};

change('a home is added by its address', {
  link: 'link-home',
  shownAt: 'net-worth',
  prepare: async (page) => {
    // Part of the address is enough to bring up suggestions, one of which is then pressed in full.
    await page.getByRole('textbox', { name: 'Address', exact: true }).fill('42 Fi');
    await press(page, '42 Finch Lane, Eugene, OR, USA');
    await press(page, 'Continue');
    // The estimate arrives by itself; waiting for it keeps send from coming too early.
    await page.getByText('$339,000').waitFor();
  },
  send: 'Add to my net worth',
});

change('a home gets another value', {
  // The member needs a home entered by hand, as linkToReported passes over assets that aren't
  // self-reported.
  given: ({ wealth }) => wealth.assets.push(createReportedAsset({ type: 'HOME', amount: 90_000, nickname: 'Cabin' })),
  link: linkToReported('HOME'),
  prepare: revalue,
  send: 'Save',
});

change('a home is hidden', {
  link: linkToHome,
  // Asking for an unchecked switch keeps a repeated press from showing the home again.
  send: (page) => page.getByRole('switch', { name: 'Hide from calculations', checked: false }).click(),
});

change('a home is unlinked', {
  link: linkToHome,
  shownAt: 'net-worth',
  send: async (page) => {
    await press(page, 'Unlink home');
    await press(page, 'Yes, unlink');
  },
});

change('a car is added', {
  link: 'net-worth',
  prepare: async (page) => {
    await press(page, 'Add something manually');
    await press(page, 'Car');
    await enter(page, { Description: 'Red van', 'Estimated value': '4500' });
  },
  enterOther: (page) => enter(page, { Description: 'Old scooter', 'Estimated value': '700' }),
  send: 'Add',
});

change('a car gets another value', { link: linkToCar, prepare: revalue, send: 'Save' });

change('a car is deleted', {
  link: linkToCar,
  shownAt: 'net-worth',
  send: async (page) => {
    await press(page, 'Edit');
    await press(page, 'Delete');
    await press(page, 'Yes, delete');
  },
});
