/*
 * Runs the category helpers on flag data and checks the labels and their order, with and without
 * an opening slug. Data that yields no usable category must give the app's own list.
 */
import { getCategoryConfigs, getHorizontalMenuItems } from './articleCategories';

/**
 * The third entry has no title, so the filter drops it and "Untitled" is expected in no row.
 */
const flagData = {
  category_configs: [{ slug: 'latest', title: 'Latest' }, { slug: 'taxes', title: 'Taxes' }, { slug: 'untitled' }],
};

it.each([
  [undefined, ['Latest', 'Taxes']],
  ['taxes', ['Taxes', 'Latest']],
  ['side-jobs', ['Side Jobs', 'Latest', 'Taxes']],
])('offers the categories of the server, and first that of the link "%s"', (initialSlug, labels) => {
  const items = getHorizontalMenuItems(getCategoryConfigs(flagData), initialSlug);
  expect(items.map(({ label }) => label)).toEqual(labels);
});

it.each([{}, { category_configs: [] }, { category_configs: 'all' }])('has categories of its own beside %j', (data) => {
  expect(getCategoryConfigs(data)[0]).toEqual({ slug: 'latest', title: 'Latest' });
});
