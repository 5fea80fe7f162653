/*
 * Runs the contact screen inside the app and checks when the member may go on, which items are
 * asked for, and what happens when the screen is opened without callbacks.
 */
import { screen } from '@testing-library/react-native';
import { findMember } from 'sandbox/members/directory';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { takeApp } from '@/testing/takeApp';

jest.mock('shell/navigation/host/motion');

const app = takeApp();
const { VerifyContactInfo } = ScreenConfigs.FinancialData;
const MEMBER = 'halfway@quillhaven.test';

it('lets nobody go on before all that it shows is verified', async () => {
  Object.assign(findMember(MEMBER) ?? {}, { verifiedAt: '2024-02-01T10:00:00.000Z' });
  const onPressVerifyPhoneNumber = jest.fn(async () => {});
  await app.open(withProps(VerifyContactInfo, { onSubmit: jest.fn(), onPressVerifyPhoneNumber }), MEMBER);
  // Nine digits are one too few, so the link that sends the code must not be there yet.
  await app.type('Mobile phone number', '503555014');
  expect(screen.queryByText('Verify via SMS')).toBeNull();
  await app.type('Mobile phone number', '(503) 555-0142');
  await app.press('Verify via SMS');
  // The brackets, blank and dash are gone and the country code stands in front: "(503) 555-0142"
  // arrives as "15035550142".
  expect(onPressVerifyPhoneNumber).toHaveBeenCalledWith('15035550142');
  // Sending the code verifies nothing by itself, so the button has to stay disabled.
  expect(screen.getByRole('button', { name: 'Done' })).toBeDisabled();
});

it('asks only for what it is told to', async () => {
  const onSubmit = jest.fn();
  await app.open(withProps(VerifyContactInfo, { verifyPhoneNumber: false, onSubmit }), MEMBER);
  await app.press('Done');
  expect(onSubmit).toHaveBeenCalled();
});

it('bears a press on its links when a link from outside has opened it', async () => {
  // No props are given, so there is no callback to run. The press must still end normally and
  // leave the link in place.
  await app.open(VerifyContactInfo, MEMBER);
  await app.type('Mobile phone number', '5035550142');
  await app.press('Verify via SMS');
  await app.see('Verify via SMS');
});
