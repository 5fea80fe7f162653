/*
 * Runs the Basic Info screen against the sandbox and checks what the member sees while verifying
 * or changing e-mail and phone. A test opens the screen for a new member, may add faults for
 * coming requests, then types and presses, and reads the screen, the toasts and the sent requests.
 * The link in the mail is played by a dispatch to the store. Where a test waits with untilCalm,
 * pending work has to finish before the next press or check.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { requestIdentity, verifyEmail } from 'auth-tools/actions';
import { addFault } from 'sandbox/faults';
import { addMember } from 'sandbox/members/directory';
import { createMember, type Member } from 'sandbox/members/member';
import { Navigation } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';

jest.mock('shell/navigation/host/motion');

const app = takeApp();

/**
 * The roles mark the phone as verified, the profile just gives the number. Tests that need an
 * unverified phone take the profiles alone and keep the default roles of openBasicInfo.
 */
const WITH_PHONE = {
  roles: ['quillhaven/has_security_challenge', 'quillhaven/has_verified_phone'],
  profiles: { global_profile: { phone_number: '15035550142' } },
};

/**
 * Goes into the address, so that each member made here has a different one.
 */
let count = 0;

/**
 * The facts are spread last, so roles given there replace the default list instead of adding to
 * it. Waiting for 'Verify via email' means that the member must start with an unverified address.
 */
const openBasicInfo = async (facts: Partial<Member> = {}) => {
  count += 1;
  const roles = ['quillhaven/has_security_challenge'];
  const member = createMember(`member${count}@quillhaven.test`, { password: 'Quillhaven1', roles, ...facts });
  addMember(member);
  await app.open(ScreenConfigs.Settings.BasicInfo, member.email);
  await app.see('Verify via email');
  return member;
};

/**
 * Stands for the tap on the link in the mail, which happens outside this screen. The act lets the
 * store's change render before the test goes on.
 */
const followLink = () => act(async () => void (await getStore().dispatch(verifyEmail('123456'))));
const untilGone = (text: RegExp) => waitFor(() => expect(screen.queryByText(text)).toBeNull());

const enterCode = async (code: string) => {
  await app.type('Security code', code);
  await app.press('Submit code');
};

/**
 * The default password is the one that openBasicInfo gives the member; another one is passed to
 * have the change refused.
 */
const changeEmail = async (newEmail: string, password = 'Quillhaven1') => {
  await app.press('Edit');
  await app.type('New email address', newEmail);
  await app.type('Quillhaven password', password);
  await app.press('Save');
};

it('verifies the e-mail address, and the row shows it at once', async () => {
  await openBasicInfo();
  // Hits the first press. The second press, with no new fault added, gets through.
  addFault({ match: 'resend_verification_email', status: 400 });
  await app.press('Verify via email');
  await app.see(/something went wrong/);
  await app.press('Verify via email');
  await app.see(/Check your inbox/);
  expect(screen.queryByText('Email saved')).toBeNull();
  await app.press('Resend email');
  // The failed press, the repeated press and the resend make three.
  await waitFor(() => expect(app.sent('resend_verification_email')).toHaveLength(3));
  await act(untilCalm);
  // The predicate matches any toast, so this also proves that the first successful send showed
  // none: the one toast comes from the resend.
  expect(Navigation.toast.findBy(() => true)).toMatchObject([{ messageText: 'Email sent' }]);
  await followLink();
  await untilGone(/Check your inbox/);
  await app.see('Verified');
});

it('verifies the phone number on file, after a wrong code too', async () => {
  await openBasicInfo({ profiles: WITH_PHONE.profiles });
  await app.press('Verify via SMS');
  await enterCode('999999');
  await app.see(/not the right code/);
  // A second press right after the first would do nothing.
  await act(untilCalm);
  await enterCode('123456');
  await untilGone(/Check your text messages/);
  await app.see('Verified');
});

it('shows what is verified though the answer got lost', async () => {
  await openBasicInfo({ profiles: WITH_PHONE.profiles });
  // Counts down through the test: e-mail and phone are both unverified, then the link leaves one,
  // then the code leaves none.
  expect(screen.getAllByText('Unverified.')).toHaveLength(2);
  // With `afterwards`, the sandbox carries out the request before the connection drops. The
  // dispatch therefore rejects, which the catch below swallows, though the address is verified.
  addFault({ match: 'verify', disconnect: true, afterwards: true });
  await act(
    async () =>
      void (await getStore()
        .dispatch(verifyEmail('123456'))
        .catch(() => {})),
  );
  await waitFor(() => expect(screen.getAllByText('Unverified.')).toHaveLength(1));

  await app.press('Verify via SMS');
  addFault({ match: 'verify_sms_code', disconnect: true, afterwards: true });
  await enterCode('123456');
  await waitFor(() => expect(screen.queryByText('Unverified.')).toBeNull());
});

it('changes the address after a phone check, and shows it even when the e-mail can’t be sent', async () => {
  const member = await openBasicInfo(WITH_PHONE);
  addFault({ match: 'resend_verification_email', status: 400 });
  await changeEmail('phonecheck@example.com');
  await app.find('Security code');
  await act(untilCalm);
  // While the code is still being asked for, no toast may tell of a sent or failed e-mail.
  expect(Navigation.toast.findBy(() => true)).toEqual([]);
  await enterCode('123456');
  await app.see('Email saved');
  await app.see('phonecheck@example.com');
  // The sandbox updates the very object that was added to its directory, so the saved address can
  // be read from it.
  expect(member.email).toBe('phonecheck@example.com');
  expect(app.sent('send_sms_verification')).toMatchObject([{ allow_reverification: true }]);
  await followLink();
  await untilGone(/Check your inbox/);
  expect(await app.find('Email address')).toHaveDisplayValue('phonecheck@example.com');
});

it('tells of a denied change, and closes', async () => {
  await openBasicInfo(WITH_PHONE);
  await changeEmail('denied@example.com');
  await app.see('There was an error changing your email.');
  await app.press('OK');
  await app.see('Verify via email');
});

it.each([
  ['a wrong password', 'free@example.com', 'Quillhaven2', /Your password is incorrect/],
  ['a taken address', 'sam@quillhaven.test', 'Quillhaven1', /already have an account/],
])('explains %s', async (_case, newEmail, password, message) => {
  await openBasicInfo(WITH_PHONE);
  await changeEmail(newEmail, password);
  await app.see(message);
  // The button must come back after a refusal, so that the member can correct the entry and try
  // again.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled());
});

it('takes an address for saved that an unanswered try has saved', async () => {
  await openBasicInfo(WITH_PHONE);
  addFault({ match: 'update_email', disconnect: true, afterwards: true });
  // Cuts off the identity request as well, so the app can't learn from it that the address was
  // saved.
  addFault({ match: 'get_logged_in_identity', disconnect: true });
  await changeEmail('lost@example.com');
  await app.see(/We didn’t hear back/);
  await act(untilCalm);
  // As when the member comes back to the app.
  await act(async () => void (await getStore().dispatch(requestIdentity())));
  // The new address now shows as the current one and equals what is typed, yet Save must still
  // work, as that is what leads on to the mail.
  expect(screen.getByLabelText('Current email address')).toHaveProp('value', 'lost@example.com');
  await app.press('Save');
  await app.see(/Check your inbox/);
});

it('says so when nobody knows what the fraud check wants', async () => {
  await openBasicInfo(WITH_PHONE);
  // A refusal whose decision leads to the general message, with no phone check and no denial
  // screen.
  const body = { error: { type: 'AntiFraudError', data: { decision: 'WAIT' } } };
  addFault({ match: 'update_email', status: 403, body });
  await changeEmail('free@example.com');
  await app.see(/error changing your email. Please try again/);
});
