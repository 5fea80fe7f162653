/*
 * Checks which address each contact function hands to the phone. The helper `opened` runs one
 * attempt and returns the address found in the shell's reports, or undefined if nothing was
 * opened.
 */
import { Linking } from 'react-native';
import { failNext } from 'shell/nativeModule';
import { reports } from 'shell/reports';
import { mapLocation, phoneCall, sendEmail } from './contact';

const opened = async (attempt: () => void) => {
  reports.length = 0;
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  attempt();
  // The address is opened only after the promise of `canOpenURL` has resolved, so the reports are
  // read a turn later.
  await new Promise((resolve) => setImmediate(resolve));
  return reports.find(({ operation }) => operation === 'Linking.openURL')?.values[0];
};

// Of eleven digits the first is dropped, seven are dialed without an area code, and nine are
// refused.
it.each([
  ['(555) 123-4567', 'tel:5551234567'],
  ['1-555-123-4567', 'tel:5551234567'],
  ['123-4567', 'tel:1234567'],
  ['555-123-456', undefined],
])('dials %s as %s', async (phone, address) => {
  expect(await opened(() => phoneCall(phone))).toBe(address);
});

it('writes to several people, and finds a place', async () => {
  expect(await opened(() => sendEmail({ to: ['a@x.test', 'b@x.test'], subject: 'Q & A' }))).toBe(
    'mailto:a@x.test,b@x.test?subject=Q%20%26%20A',
  );
  expect(await opened(() => mapLocation('1 Main St'))).toBe('https://maps.apple.com/?address=1%20Main%20St');
});

it('does nothing when the phone fails', async () => {
  failNext('Linking.canOpenURL');
  expect(await opened(() => phoneCall('123-4567'))).toBeUndefined();
});
