/*
 * Drives the settings screens the way a member does, against a sandbox service whose faults and
 * stored profiles the tests control. Before each test the app is drawn and taken to the settings
 * list. The tests share the store and the member's data, so their order matters: the password that
 * one test leaves behind is the current password of the next.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { signin } from 'auth-tools/actions';
import { addFault } from 'sandbox/faults';
import { findMember } from 'sandbox/members/directory';
import { readProfile, writeProfile } from 'sandbox/members/profiles';
import { refuse } from 'sandbox/router';
import { setBiometrics } from 'shell/modules/QHAppLock';
import { failNext } from 'shell/nativeModule';
import { Navigation, type ScreenConfigRecord } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { readPath } from '@/boot/readPath';
import { getApolloClient } from '@/graphql/client';
import { Buttons } from '@/navigation/buttons';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { QHAppLock } from '@/store/appLock';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';

jest.mock('shell/navigation/host/motion');

const app = takeApp();
const { Settings, MemberHome } = ScreenConfigs;

/**
 * Home needs the menu button here, because each test reaches the settings through it.
 */
const HOME = { ...MemberHome.Home, topBar: { leftButton: Buttons.menuButton } };

/**
 * Signs in through the store instead of the form. The offer of Touch ID marks the end of the
 * sign-in, and the new root then replaces it without an answer.
 */
const signIn = async (email: string, firstScreen: ScreenConfigRecord) => {
  await app.see(/^sign in$/i);
  getStore().dispatch(signin(email, 'Quillhaven1'));
  await app.see(/Touch ID makes it even easier/);
  await act(async () => void (await Navigation.setSingleRoot([firstScreen])));
};
/**
 * Takes the first switch of that name. Push and e-mail share labels, and the push section is drawn
 * first, so 'Marketing' means the push one.
 */
const flip = async (label: string, value: boolean) => {
  const [aSwitch] = await screen.findAllByRole('switch', { name: label });
  await act(async () => fireEvent(aSwitch, 'valueChange', value));
};
const lockTypes = async () => (await QHAppLock.getAppLockState()).appLockTypes.map(({ type }) => type);

beforeEach(async () => {
  app.draw();
  // Requests and toasts left over from the test before would spoil the counts below.
  app.requests.length = 0;
  await act(async () => Navigation.toast.dismissAll());
  // A session that is still open is kept, and the new root clears away the screens the last test
  // left.
  if (getStore().getState().identity.isSignedIn) await act(async () => void (await Navigation.setSingleRoot([HOME])));
  else await signIn('sam@quillhaven.test', HOME);
  await app.press('Menu');
  await app.press('Settings');
});

it('unlocks the app with a finger for as long as the member wants it', async () => {
  await app.press('Touch ID');
  await flip('Turn on Touch ID', true);
  // The switch already shows on while the sensor's question is open; cancelling must bring it
  // back.
  expect(await screen.findByRole('switch')).toBeChecked();
  await app.press('Cancel');
  await waitFor(() => expect(screen.getByRole('switch')).not.toBeChecked());

  await flip('Turn on Touch ID', true);
  await app.press('Touch the sensor');
  await waitFor(async () => expect(await lockTypes()).toEqual(['BIOMETRIC']));
  await flip('Turn on Touch ID', false);
  await waitFor(async () => expect(await lockTypes()).toEqual([]));
});

it('changes the password of who knows the old one', async () => {
  await app.press('Password');
  const change = await screen.findByRole('button', { name: 'Change' });
  // Each one breaks a different rule: seven characters, no capital, no digit.
  for (const password of ['Short1!', 'lowercase1', 'OnlyLetters']) {
    await app.type('Current password', 'Quillhaven1');
    await app.type('New password', password);
    expect(change).toBeDisabled();
  }
  // The new password is valid now, so the empty current one alone keeps the button disabled.
  await app.type('New password', 'Quillhaven2');
  await app.type('Current password', '');
  expect(change).toBeDisabled();

  // A wrong old password has its own message, and the general one must not appear beside it.
  await app.type('Current password', 'wrong');
  fireEvent(screen.getByLabelText('New password'), 'submitEditing');
  await app.see('Please check your old password and try again.');
  expect(screen.queryByText(/error changing your password/)).toBeNull();
  await act(async () => Navigation.toast.dismissAll());

  addFault({ match: 'update_password', ...refuse(429, 'TooManyRequestsError') });
  fireEvent(screen.getByLabelText('New password'), 'submitEditing');
  await app.see('Failed to update password.');
  // The predicate matches every toast, so this proves that the failure is told once.
  expect(Navigation.toast.findBy(() => true)).toHaveLength(1);
  await act(async () => Navigation.toast.dismissAll());

  // The new password is not typed again: the form has kept it through both failures.
  await app.type('Current password', 'Quillhaven1');
  fireEvent(screen.getByLabelText('New password'), 'submitEditing');
  await app.see('Your password has been successfully updated.');
  expect(screen.queryByLabelText('New password')).toBeNull();
});

it('says that a new password may hold when nobody answers', async () => {
  await app.press('Password');
  await app.type('Current password', 'Quillhaven2');
  await app.type('New password', 'Quillhaven3');
  // The first request is carried out and its answer lost, the second gets no answer either. So the
  // service already has Quillhaven3, which is why it serves as the current password further down.
  addFault({ match: 'update_password', disconnect: true, afterwards: true });
  addFault({ match: 'update_password', disconnect: true });
  await app.press('Change');
  await app.see(/Your new password may work already/);
  expect(Navigation.toast.findBy(() => true)).toHaveLength(1);

  await app.type('Current password', 'Quillhaven3');
  // Puts back the password this test began with.
  await app.type('New password', 'Quillhaven2');
  await act(untilCalm);
  await app.press('Change');
  await app.see('Your password has been successfully updated.');
  expect(screen.queryByText(/may work already/)).toBeNull();
});

it('asks the phone before it turns on notifications, and sends all switches with each change', async () => {
  const sentSwitches = () =>
    app.sent('UpdateSubscriptionProfile').map(({ variables }) => readPath(variables, 'subscriptionProfile'));

  await app.press('Notifications');
  await app.see('Emails');
  await flip('Marketing', true);
  await app.press('Allow');
  // Five kinds of push and five of e-mail; the masters have no switch.
  await waitFor(() => expect(screen.getAllByRole('switch', { checked: true })).toHaveLength(10));
  // The phone's answer turns notifications on at the service, too.
  await act(untilCalm);
  // The first flick asked the phone and sent no update of its own.
  expect(sentSwitches()).toEqual([]);

  await flip('Marketing', false);
  await waitFor(() => expect(sentSwitches()).toHaveLength(1));
  // The push master stays true because four other push kinds are still on, and the e-mail switches
  // travel along unchanged.
  expect(sentSwitches()[0]).toMatchObject({
    pushMarketingUpdatesEnabled: false,
    pushEnabled: true,
    emailEnabled: true,
  });
  await app.press('Back');
  await app.press('Notifications');
  // Ten less the one turned off, also after the screen has been opened anew.
  await waitFor(() => expect(screen.getAllByRole('switch', { checked: true })).toHaveLength(9));

  // GraphQL reports a refusal in the body of a 200 response. The request is counted, but the
  // switch has to fall back, which leaves nine.
  addFault({ match: 'UpdateSubscriptionProfile', status: 200, body: { errors: [{ message: 'Refused' }] } });
  await flip('Marketing', true);
  await app.see('Oops, something went wrong. Please try again.');
  await waitFor(() => expect(sentSwitches()).toHaveLength(2));
  await waitFor(() => expect(screen.getAllByRole('switch', { checked: true })).toHaveLength(9));
});

it('never subscribes a member anew who has followed the link in an e-mail', async () => {
  const member = findMember('sam@quillhaven.test');
  if (!member) throw new Error('Sam is unknown');
  const subscriptions = () => readProfile(member, 'subscription_profile_v3');
  await app.press('Notifications');
  await app.see('Emails');
  await app.press('Back');
  // The screen must be gone before the profile changes, so that the next visit mounts it afresh
  // with the old switches in the cache.
  await waitFor(() => expect(screen.queryByText('Emails')).toBeNull());
  writeProfile(member, 'subscription_profile_v3', { emailMarketingEnabled: false });

  // The delay leaves time for cached switches to show, if the screen did not wait for the answer.
  addFault({ match: 'GetSubscriptionProfile', delayMs: 300 });
  await app.press('Notifications');
  // The last one of that name belongs to e-mail, whose section comes second.
  const cashFlowEmails = (await screen.findAllByRole('switch', { name: 'Cash flow' })).at(-1);
  await act(async () => fireEvent(cashFlowEmails, 'valueChange', false));
  await waitFor(() => expect(subscriptions()).toMatchObject({ emailSpendingAlertsEnabled: false }));
  // A set built from the cache would have sent true here and undone the member's choice.
  expect(subscriptions()).toMatchObject({ emailMarketingEnabled: false });
});

it.each([
  ['Notifications', 'GetSubscriptionProfile', { subscriptionIdentityProfile: null }, 'Emails'],
  ['Basic info', 'GetBasicInfoFormData', { globalIdentityProfile: null, financialIdentityProfile: null }, 'Edit'],
])('%s can be loaded again when it failed', async (cell, match, data, content) => {
  // With an empty cache there is nothing to show in place of the failed answer.
  await getApolloClient().clearStore();
  addFault({ match, status: 200, body: { data, errors: [{ message: 'Refused' }] } });
  await app.press(cell);
  await app.press('Refresh');
  await app.see(content);
});

it('sends what has changed of the basic info, and closes when all of it is saved', async () => {
  // Grouped by endpoint, not by time: names come first in the list whenever they were sent.
  const sent = () => [...app.sent('global_profile'), ...app.sent('financial_profile')];

  await app.press('Basic info');
  const save = await screen.findByRole('button', { name: 'Save' });
  expect(save).toBeDisabled();
  for (const [label, text, message] of [
    ['Last name', '', undefined],
    ['Last name', 'Okafor3', 'Invalid name'],
    ['Annual income', '', "Oops! Looks like that's not a valid amount."],
    ['Annual income', '1000000000001', /between/],
  ] as const) {
    // Restoring the value leaves one invalid field at a time, and shows that a field typed back to
    // its old value is no change.
    const before = screen.getByLabelText(label).props.value;
    await app.type(label, text);
    expect(save).toBeDisabled();
    if (message) await app.see(message);
    await app.type(label, before);
  }
  expect(save).toBeDisabled();

  const names = { first_name: 'Sam', last_name: 'Okafor-Reed' };
  await app.type('Last name', 'Okafor-Reed');
  // One press makes two equal requests: the first failure is retried before the member hears of
  // it, so both have to fail.
  addFault({ match: 'global_profile', status: 500, delayMs: 300, times: 2 });
  fireEvent.press(save);
  await waitFor(() => expect(sent()).toEqual([names, names]));
  await app.see(/something went wrong/);
  await waitFor(() => expect(save).toBeEnabled());

  await app.type('Monthly take-home pay', '$5,400');
  fireEvent.press(save);
  await app.see('Your info has been successfully updated');
  // The third set of names is from the second press. '$5,400' goes out as the number 5400,
  // together with the annual income that was not touched.
  expect(sent()).toEqual([names, names, names, { annual_income: 82000, monthly_net_income: 5400 }]);
  expect(screen.queryByLabelText('Last name')).toBeNull();

  await app.press('Basic info');
  expect(await app.find('Last name')).toHaveProp('value', 'Okafor-Reed');
  await app.press('Close');
  await waitFor(() => expect(screen.queryByLabelText('Last name')).toBeNull());

  const member = findMember('sam@quillhaven.test');
  if (!member) throw new Error('Sam is unknown');
  // On the web.
  writeProfile(member, 'global_profile', { last_name: 'Reed' });
  // Were the form filled from the cache while the answer is delayed, it would show Okafor-Reed.
  addFault({ match: 'GetBasicInfoFormData', delayMs: 300 });
  await app.press('Basic info');
  expect(await app.find('Last name')).toHaveProp('value', 'Reed');
});

it('takes the PIN and all else of the member along when they log out, also if the lock fails once', async () => {
  await app.press('PIN');
  await flip('Access app with PIN', true);
  const save = screen.getByRole('button', { name: 'Save' });
  // A PIN is exactly four digits: these are empty, too short, too long, or hold a letter or a
  // space.
  for (const pin of ['', '123', '12345', '12a4', '12 4']) {
    await app.type('PIN', pin);
    expect(save).toBeDisabled();
  }
  await app.type('PIN', '1234');
  fireEvent.press(save);
  await app.see('On');
  expect(await lockTypes()).toEqual(['PIN_CODE']);

  // logOut logs this failure and carries on, yet the lock must be gone by the time the next member
  // is in.
  failNext('QHAppLock.updateAppLockState');
  await app.press('Log out');
  await signIn('broken@quillhaven.test', Settings.Settings);
  expect(await lockTypes()).toEqual([]);
  expect(screen.queryByText('On')).toBeNull();
  await app.press('Basic info');
  // The first member's name here would mean that cached data had outlived the session.
  expect(await app.find('First name')).toHaveProp('value', 'Bela');
});

it('offers no fingerprint where there is no sensor any more', async () => {
  await app.press('Touch ID');
  // The sensor goes away while the screen is already open.
  setBiometrics(false);
  await flip('Turn on Touch ID', true);
  await waitFor(() => expect(screen.getByRole('switch')).not.toBeChecked());
  await app.press('Back');
  // Waiting for the list first keeps the next check from passing on a screen that is not drawn
  // yet.
  await app.see('PIN');
  expect(screen.queryByText('Touch ID')).toBeNull();
});
