import type { Member } from '../../../sandbox/members/member';
import { createReportedAsset } from '../../../sandbox/members/wealth';
import type { Page } from '../../journey';
import { press } from '../../steps/basics';
import { change } from '../change';
import { enter } from '../fields';

const linkTo = (index: number) => (member: Member) =>
  `net-worth/asset-details?assetId=${member.wealth.assets.at(index)?.id}`;
const linkToHome = linkTo(0);
const linkToNewest = linkTo(-1);

const revalue = async (page: Page) => {
  await press(page, 'Edit');
  await enter(page, { 'Estimated value': '91000' });
};

change('a home is added by its address', {
  link: 'link-home',
  shownAt: 'net-worth',
  prepare: async (page) => {
    await page.getByRole('textbox', { name: 'Address', exact: true }).fill('42 Fi');
    await press(page, '42 Finch Lane, Eugene, OR, USA');
    await press(page, 'Continue');
    await page.getByText('$339,000').waitFor();
  },
  send: 'Add to my net worth',
});

change('a home gets another value', {
  given: ({ wealth }) => wealth.assets.push(createReportedAsset({ type: 'HOME', amount: 90_000, nickname: 'Cabin' })),
  link: linkToNewest,
  prepare: revalue,
  send: 'Save',
});

change('a home is hidden', {
  link: linkToHome,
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

change('a car gets another value', { link: linkToNewest, prepare: revalue, send: 'Save' });

change('a car is deleted', {
  link: linkToNewest,
  shownAt: 'net-worth',
  send: async (page) => {
    await press(page, 'Edit');
    await press(page, 'Delete');
    await press(page, 'Yes, delete');
  },
});
