/*
 * Checks the merge on a nested record with a list and a function in it.
 */
import { mergeDeep } from './mergeDeep';

it('merges records at every depth, and keeps whole what is whole', () => {
  const button = { id: 'close', onPress: () => {} };
  const config = { route: 'home', topBar: { title: 'Home', rightButton: button }, list: [1, 2] };
  const merged = mergeDeep<object>(config, { topBar: { title: undefined, hidden: true }, list: [3] });
  // Strict equality, because `toEqual` would not tell `title: undefined` from a missing title.
  expect(merged).toStrictEqual({
    route: 'home',
    topBar: { title: undefined, hidden: true, rightButton: button },
    list: [3],
  });
  expect(config.topBar.title).toBe('Home');
});
