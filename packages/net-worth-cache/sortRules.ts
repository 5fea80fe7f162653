import { sortBy } from 'net-worth/sortBy';

export { sortRealAssets } from 'net-worth/sortRules';

/** What counts comes first, linked accounts before those kept by hand, then the largest. */
export const sortNetWorthAccounts = sortBy({
  isHidden: 'ascending',
  _isHiddenFromNetWorth: 'ascending',
  _isSelfReported: 'ascending',
  balance: 'descending',
});
