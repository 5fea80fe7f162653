/*
 * Checks that looking up a route returns the very same config object, so two listed screens can't
 * share one.
 */
import { FlattenedScreenConfigs, getScreenConfig, ScreenConfigs } from '.';

it('finds every screen by a route of its own', () => {
  for (const config of FlattenedScreenConfigs) expect(getScreenConfig(config.route)).toBe(config);
  expect(getScreenConfig('credit')).toBe(ScreenConfigs.Credit.Credit);
  // Routes are matched with their exact case.
  expect(getScreenConfig('Credit')).toBeUndefined();
});
