import { buildConfiguration } from './buildConfiguration';
import { nativeModule } from './nativeModule';

it.each(['production', 'beta'])('lets no stand-in play a missing module in a %s build for a phone', (stage) => {
  expect(nativeModule('QHMissing', { isStandIn: true }).isStandIn).toBe(true);
  const replaced = jest.replaceProperty(buildConfiguration, 'RELEASE_STAGE', stage);
  expect(() => nativeModule('QHMissing', {})).toThrow('lacks the module QHMissing');
  replaced.restore();
});
