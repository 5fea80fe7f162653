import { screens } from '../screens';
import { FlattenedScreenConfigs, getScreenConfig, ScreenConfigs } from '.';

it('finds every screen by a route of its own', () => {
  expect(FlattenedScreenConfigs).toHaveLength(214);
  for (const config of FlattenedScreenConfigs) expect(getScreenConfig(config.route)).toBe(config);
  expect(getScreenConfig('credit')).toBe(ScreenConfigs.Credit.Credit);
  expect(getScreenConfig('Credit')).toBeUndefined();
});

it('has a component for every config but two', () => {
  expect(Object.keys(screens)).toHaveLength(215);
  const missing = FlattenedScreenConfigs.filter(({ componentName }) => !(componentName in screens));
  expect(missing).toEqual([ScreenConfigs.Content.ContentPackScreen, ScreenConfigs.Spending.LeftToSave]);
});
