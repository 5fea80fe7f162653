import { type FlagRecord, isFeatureFlagEnabled } from './evaluateFeatureFlag';

jest.mock('shell/platform', () => ({ ...jest.requireActual('shell/platform'), platformName: 'android' }));

const on = (version_config?: object): FlagRecord => ({ value: true, extraData: { version_config } });
const entry = { value: false, only_platform: 'ios' };

it.each<[what: string, flag: FlagRecord | null, isOn: boolean]>([
  ['no flag', null, false],
  ['the server has it off', { value: false }, false],
  ['testers have it off', { value: true, overrideValue: false }, false],
  ['testers have it on', { value: false, overrideValue: true }, true],
  ['no version rule', on(), true],
  ['this version is the lowest', on({ min_supported_version: '9.15' }), true],
  ['lower by number, not by text', on({ min_supported_version: '9.9.9' }), true],
  ['a later version is the lowest', on({ min_supported_version: '9.16.0' }), false],
  ['the lowest version is unreadable', on({ min_supported_version: 'nine' }), true],
  [
    'off for this version',
    on({ overrides_by_version: { '9.15.0': { value: false } }, min_supported_version: '1.0' }),
    false,
  ],
  [
    'off for this version elsewhere',
    on({ overrides_by_version: { '9.15.0': entry }, min_supported_version: '9.0' }),
    true,
  ],
  [
    'off elsewhere, and too new',
    on({ overrides_by_version: { '9.15.0': entry }, min_supported_version: '9.16' }),
    false,
  ],
  ['an entry that says nothing', on({ overrides_by_version: { '9.15.0': {} } }), true],
  ['another spelling of this version', on({ overrides_by_version: { '9.15': { value: false } } }), true],
])('%s', (_, flag, isOn) => {
  expect(isFeatureFlagEnabled(flag)).toBe(isOn);
});
