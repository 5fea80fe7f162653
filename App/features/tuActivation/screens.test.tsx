/*
 * Opens the activation screens in the app as one sandbox member, and checks what they show and
 * what they hand to their callbacks. Handlers are Jest mocks passed in through `withProps`, so
 * most expectations concern arguments rather than requests. Where a test needs particular server
 * behaviour, `addFault` disturbs a matching request and `introduce` gives a credit status that the
 * test can change. All tests share `submit`, which is cleared before each one.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addFault } from 'sandbox/faults';
import { introduce } from 'sandbox/members/credit/activation';
import { findMember } from 'sandbox/members/directory';
import { Navigation } from 'shell/navigation';
import { getApolloClient } from '@/graphql/client';
import { TuActivationFsmQueryDocument } from '@/graphql/generated/operations';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { withProps } from '@/navigation/withProps';
import { SAMPLE_ADDRESS, sampleCustomer } from '@/testing/sampleCustomer';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';

jest.mock('shell/navigation/host/motion');

const app = takeApp();
const Screens = ScreenConfigs.TUActivation;
const MEMBER = 'halfway@quillhaven.test';

/**
 * Succeeds with no value unless a test queues a rejection.
 */
const submit = jest.fn(async (_value: unknown) => {});
const continueButton = () => screen.getByRole('button', { name: 'Continue' });
const choose = async (role: 'radio' | 'checkbox', name: string) =>
  fireEvent.press(await screen.findByRole(role, { name }));

// `mockClear` forgets the recorded calls but keeps the implementation, so `submit` still resolves
// in the next test.
beforeEach(() => submit.mockClear());

describe('the address', () => {
  const search = async (text: string, found: RegExp) => {
    await app.open(withProps(Screens.EnterAddress, { submit }), MEMBER);
    await app.type('Address', text);
    await app.press(found);
    await app.find('Address Line 1');
  };

  it.each([
    ['418 al', /Alder/, SAMPLE_ADDRESS],
    ['mill', /Mill/, { street: 'Mill Rd', city: 'Bend', addressState: 'OR', zip: '97701' }],
    ['wren', /Wren/, { street: '77 Wren Ave', city: 'Brooklyn', addressState: 'NY', zip: '11215' }],
  ])('is found by "%s", and goes on without its unit', async (text, found, address) => {
    await search(text, found);
    // Typed only to prove that it is dropped: the exact match below would fail if the argument
    // also held `unit: '4B'`.
    await app.type('Apt, suite, building, floor, etc', '4B');
    await app.press('Continue');
    expect(submit).toHaveBeenCalledWith(address);
  });

  it.each([
    ['could not be loaded', { status: 503 }],
    ['hold no address', { status: 200, body: {} }],
  ])('can be chosen again when its details %s', async (_, fault) => {
    // The test counts on the first press using up this fault, because the second press on the same
    // result has to reach the form.
    addFault({ match: 'places/details', ...fault });
    await app.open(withProps(Screens.EnterAddress, { submit }), MEMBER);
    await app.type('Address', '418 al');
    await app.press(/Alder/);
    await app.see(/something went wrong/);
    await app.press(/Alder/);
    await app.find('Address Line 1');
  });

  it('waits for what the search didn’t know, and refuses a post office box', async () => {
    // This result fills in no ZIP, so the button stays disabled until one is typed.
    await search('quarry', /Quarry/);
    expect(continueButton()).toBeDisabled();
    await app.type('ZIP', '84532');
    expect(continueButton()).toBeEnabled();
    await app.type('Address Line 1', 'po box 7');
    await app.see('Invalid address');
    expect(continueButton()).toBeDisabled();

    // Searching again discards the address that was picked, so the form opened by hand must have
    // an empty city instead of the one found before.
    await app.press('Search for a different address');
    await app.press("I can't find my address");
    expect(await app.find('City')).toHaveDisplayValue('');
  });

  it('is confirmed with all that the full verification needs', async () => {
    const facts = { address: SAMPLE_ADDRESS, previousAddress: SAMPLE_ADDRESS, birthdate: '1990-02-01' };
    await app.open(withProps(Screens.VerifyAddress, { ...facts, fullSSN: '987656789', submit }), MEMBER);
    // Both addresses start as the same object. Changing the city of one shows that the edit
    // reaches `mailing_address` and leaves `previous_address` as it was.
    await app.type('City', 'Salem');
    await app.press('Continue');
    const { mailing_address, ...customer } = sampleCustomer('987656789');
    expect(submit).toHaveBeenCalledWith({
      ...customer,
      first_name: 'Hana',
      last_name: 'Weiss',
      mailing_address: { ...mailing_address, city: 'Salem' },
      previous_address: mailing_address,
    });
  });
});

it('tells the member each time that their name was not saved', async () => {
  // Compares ids because both failures show the same words, which couldn't tell a new toast from
  // the old one.
  const shownToasts = () => Navigation.toast.findBy(() => true).map(({ messageId }) => messageId);
  await app.open(withProps(Screens.LegalName, { submit, firstName: 'Nora', lastName: 'Whitfield' }), MEMBER);
  submit.mockRejectedValueOnce(new Error('No answer')).mockRejectedValueOnce(new Error('No answer'));
  await app.press('Continue');
  await app.see(/something went wrong/);
  const [first] = shownToasts();
  await act(untilCalm);
  await app.press('Continue');
  // Expects exactly one toast, with an id other than the first: the second failure has to replace
  // the earlier message, not be swallowed as a repeat.
  await waitFor(() => expect(shownToasts()).toEqual([expect.not.stringMatching(first)]));
});

it('shows and hands on a birth date as the same day', async () => {
  // JavaScript reads '1990-02-01' as midnight UTC, which is still January 31st in American time
  // zones. The text and the submitted value together would reveal such a shift in either
  // direction.
  await app.open(withProps(Screens.Birthdate, { birthdate: '1990-02-01', submit }), MEMBER);
  await app.see('February 1st, 1990');
  await app.press('Continue');
  expect(submit).toHaveBeenCalledWith('1990-02-01');
});

it('sends four digits only with the member’s consent', async () => {
  const facts = { firstName: 'Nora', lastName: 'Whitfield', birthdate: '1990-02-01', address: SAMPLE_ADDRESS };
  await app.open(withProps(Screens.ShortSSN, { ...facts, submit }), MEMBER);
  fireEvent.changeText(await screen.findByPlaceholderText('0000'), '6789');
  // All four digits are in by now, so it is the missing consent that keeps the button disabled.
  expect(continueButton()).toBeDisabled();
  await choose('checkbox', 'I agree');
  await app.press('Continue');
  expect(submit).toHaveBeenCalledWith(sampleCustomer('6789'));
});

it('goes on to the next questions while its own look at them is open, and forgets answers to those that are gone', async () => {
  // Stands in for the flow: a different query brings the status into the Apollo cache, from which
  // the questions screen reads.
  const fetchStatus = () =>
    getApolloClient().query({ query: TuActivationFsmQueryDocument, fetchPolicy: 'network-only' });
  const credit = findMember(MEMBER)?.credit;
  if (!credit) throw new Error('No such member');
  const status = introduce(credit, { partialSsn: '6789', mailingAddress: credit.address });
  await app.open(withProps(Screens.CreditCheckInfo, { onButtonPress: jest.fn() }), MEMBER);
  await act(fetchStatus);
  // Must be set before the screen opens, so that the screen's own request is the one held back for
  // three seconds. Questions that show up meanwhile have come through the cache.
  addFault({ match: 'GetTuAuthenticationStatusProfile', delayMs: 3000 });
  await app.open(withProps(Screens.VerificationQuestions, { submit }), MEMBER);
  await choose('radio', 'Alder Court');
  expect(continueButton()).toBeDisabled();

  const answers = [{ id: 'blue', text: 'Blue', sequence: 1 }];
  // Changes the sandbox status in place, so the next `fetchStatus` brings one question with a new
  // id.
  Object.assign(status, {
    questions: [{ id: 'car', text: 'Your car?', type: 'MULTIPLE_CHOICE', sequence: 1, answers }],
  });
  await act(fetchStatus);
  expect(screen.getByText('Your car?')).toBeOnTheScreen();
  // The earlier choice belonged to a question that is gone. It is filtered out, which leaves one
  // question against no answers.
  expect(continueButton()).toBeDisabled();
  await choose('radio', 'Blue');
  await waitFor(() => expect(continueButton()).toBeEnabled());
  await app.press('Continue');
  // Sends the new answer alone, without a trace of the one chosen in the first round.
  expect(submit).toHaveBeenCalledWith([{ question_id: 'car', answer_id: 'blue' }]);
});

// The second and third rows differ only in `hasRetried`, which replaces the offer to try again
// with linking accounts and brings back the skip link. The first row is outside onboarding and
// gets the hold text, yet has no skip link, because 'NO_DATA' without a retry still counts as
// worth retrying.
it.each([
  [{ thinFileReason: 'NO_DATA' }, /30-day hold/, 'Continue', false],
  [{ isUsedInOnboarding: true, thinFileReason: 'NO_DATA' }, /double check/, 'Continue', false],
  [{ isUsedInOnboarding: true, thinFileReason: 'NO_DATA', hasRetried: true }, /good news/, 'Link accounts', true],
  [{ isUsedInOnboarding: true, thinFileReason: 'OTHER' }, /not enough credit history/, 'Link accounts', true],
])('tells a blocked member with %j how it goes on', async (facts, text, button, canSkip) => {
  const onPrimaryPress = jest.fn();
  // Every row passes `onSecondaryPress`, so a missing skip link is the screen's decision and not
  // the lack of a handler.
  await app.open(withProps(Screens.TUBlocked, { ...facts, onPrimaryPress, onSecondaryPress: jest.fn() }), MEMBER);
  await app.see(text);
  expect(!!screen.queryByText('Skip for now')).toBe(canSkip);
  await app.press(button);
  expect(onPrimaryPress).toHaveBeenCalled();
});

it.each([
  [629, 'Needs work', "We're here to help you build."],
  [650, 'Average', 'Not bad — not bad at all.'],
  [720, 'Excellent', '*mic drop* Niiice.'],
])('calls a first score of %i "%s"', async (creditScore, status, comment) => {
  // Nothing but the score differs in the props, so the heading and the comment must both follow
  // from it.
  await app.open(withProps(Screens.MomentOfDelight, { creditScore, onButtonPress: jest.fn() }), MEMBER);
  await screen.findByRole('header', { name: status });
  await app.see(comment);
  await app.see('What to expect');
});
