/*
 * Runs the linking flows the way a member would: it opens the app against a sandbox, types and
 * presses on the screen, and plays the parts of Plaid's page and of the bank by hand. A test calls
 * `begin` for a fresh member and then mostly `start`, which returns a check on how the flow ended.
 * `connect`, `giveUpOn` and `logIn` drive a step, and `answerForm` gives the bank's answer. Faults
 * make chosen requests fail. The member's portals, the store and the requests sent show what came
 * of it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { readYodleeProfile, signout } from 'auth-tools/actions';
import { getProviderAccountByProviderId, getStateFromProviderAccount } from 'auth-tools/selectors';
import { addFault, clearFaults } from 'sandbox/faults';
import { findMember } from 'sandbox/members/directory';
import { createPortal, type Portal } from 'sandbox/members/money';
import { SIGNED_OUT } from 'sandbox/rest/guards';
import { refuse } from 'sandbox/router';
import { Navigation } from 'shell/navigation';
import { NativeWebView } from 'shell/views/QHWebView';
import { getStore } from '@/boot/getStore';
import { modal, modalPush, push } from '@/fsm/base';
import type { FsmData } from '@/fsm/core';
import { shouldShowGlobalLoader } from '@/fsm/selectors/globalLoader';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { takeApp } from '@/testing/takeApp';
import { untilCalm } from '@/testing/untilCalm';
import { PLAID_OAUTH_REDIRECT_URL_BASE } from '../plaid/plaidAddresses';
import { AccountLinkingFSM } from './AccountLinkingFSM';
import { ChainAccountLinkingFSM } from './ChainAccountLinkingFSM';
import { providerDetailsByProviderIdVar } from './providerDetailsByProviderIdVar';

// Jest's Babel plugin lifts these calls above the imports, so the flows already load with the
// replaced modules. `requireActual` keeps the other exports as they are.
jest.mock('shell/navigation/host/motion');
// A bank's answer comes with the next poll.
jest.mock('auth-tools/linkedAccounts/constants', () => ({
  ...jest.requireActual('auth-tools/linkedAccounts/constants'),
  PROVIDER_STATUS_POLLING_INTERVAL: 100,
}));
// It has none until the test gives it one.
jest.mock('sandbox/members/bankForms', () => ({
  ...jest.requireActual('sandbox/members/bankForms'),
  ANSWER_MS: Infinity,
}));

// Nothing is asked any more when the member has left, so that the sandbox may go.
afterAll(async () => {
  await act(async () => void (await getStore().dispatch(signout())));
  await act(untilCalm);
});

const app = takeApp();
/**
 * Goes into each email address, so that what one test links cannot turn up for the member of
 * another.
 */
let members = 0;

/** A member of their own, like this test account, in front of a screen. */
const begin = async (account: string, config = ScreenConfigs.Shared.Support) => {
  members += 1;
  // If the first call asks for "sam", the name is "sam+1"; the next call gets 2, whatever account
  // it asks for.
  const email = `${account}+${members}@quillhaven.test`;
  await app.open(config, email);
  const member = findMember(email);
  if (!member) throw new Error(`There is no ${email}`);
  return member;
};

type SandboxMember = Awaited<ReturnType<typeof begin>>;

/**
 * Creates the flow on the container in front, in a modal unless told otherwise, and makes its
 * first move. `containerId` comes after the spread, so one in `data` would be overruled.
 */
const start = async (data: FsmData<typeof AccountLinkingFSM> = {}, { inModal = true } = {}) => {
  const Flow = inModal ? modal(AccountLinkingFSM) : push(AccountLinkingFSM);
  const flow = Flow.create({ ...data, containerId: Navigation.getFrontContainerId() });
  // Taken before the first move, so that a flow that ends at once is noticed too.
  const end = flow.whileActive();
  await act(async () => void flow.$performNextTransition());
  return {
    // The race lets each try look at the end without waiting for it. While the flow is active null
    // wins, the match fails and `waitFor` tries again; once it has ended, `end` wins because it
    // stands first.
    hasEnded: (name: string) => waitFor(async () => expect(await Promise.race([end, null])).toMatchObject({ name })),
  };
};

/**
 * Takes the last web view in the tree, because the page of an earlier try can still be mounted
 * before it.
 */
const webView = () => waitFor(() => screen.UNSAFE_getAllByType(NativeWebView).reverse()[0].props);
/**
 * Plays a navigation of the page: the app hears of it through the handler that the web view asks
 * before it loads an address.
 */
const load = async (url: string) => {
  const { onShouldStartLoadWithRequest } = await webView();
  await act(async () => void onShouldStartLoadWithRequest({ url }));
};
/**
 * The page talks to the app by loading addresses of its own scheme: the host names the message and
 * the query carries the fields. `report('exit')` has an empty query.
 */
const report = (host: string, fields: Record<string, string> = {}) =>
  load(`plaidlink://${host}?${new URLSearchParams(fields)}`);
/**
 * The default is a readable, empty list of accounts. Some tests pass "no list" instead, which is
 * not JSON.
 */
const connect = (institution_id: string, accounts = '[]') => report('connected', { institution_id, accounts });
/**
 * Plays a search that ends at a bank Plaid does not support. The order matters: first the bank's
 * name, then the error, and last the exit itself.
 */
const giveUpOn = async (institution_name: string) => {
  await report('event', { event_name: 'SELECT_INSTITUTION', institution_name });
  await report('event', { event_name: 'EXIT', error_code: 'ITEM_NOT_SUPPORTED' });
  await report('exit');
};
/**
 * Lets the bank answer the first portal that waits for one. Without `answer` the portal is merely
 * no longer waiting; fields such as `authState` set the outcome.
 */
const answerForm = ({ money }: SandboxMember, answer: Partial<Portal> = {}) =>
  waitFor(() => {
    const portal = money.portals.find(({ awaited }) => awaited);
    // If no portal waits yet, the fields land on a throwaway object and the expectation below
    // makes `waitFor` try again. Otherwise `portal` still holds the one found, though `awaited`
    // has just been cleared.
    Object.assign(portal ?? {}, { awaited: null, syncingUntil: 0, ...answer });
    expect(portal).toBeDefined();
  });
/**
 * The user name differs with the case a test wants, while the password stays the same, so that a
 * test can search for it later.
 */
const logIn = async (userName: string) => {
  await app.type('User ID', userName);
  await app.type('Password', 'bank-secret');
  await app.press(/^link account$/i);
};
const TRY_AGAIN = 'Oops, something went wrong. Please try again.';
const toasts = () => Navigation.toast.findBy(() => true).map(({ messageText }) => messageText);
const banksOf = ({ money }: SandboxMember) =>
  money.portals.map(({ marketplaceInstitution }) => marketplaceInstitution.name);

// Both live outside the member, so a fresh member alone would not reset them.
afterEach(() => {
  clearFaults();
  providerDetailsByProviderIdVar({});
});

describe('through Plaid', () => {
  it('counts a link as made though the accounts cannot be read again', async () => {
    const member = await begin('sam');
    const flow = await start();
    // Laid only after the start, so that it is in place for the read that follows the link.
    addFault({ match: 'GetFinancialDataProfileForUser', status: 400 });
    await connect('ins_copperfield');
    await flow.hasEnded('COMPLETE');
    expect(banksOf(member)).toContain('Copperfield Bank');
    // Only Plaid's step ran, so the flow itself reports that it was closed. It does so after its
    // end, hence the wait.
    await waitFor(() =>
      expect(app.sent('PublishFinancialDataLinkEvent').at(-1)?.variables).toEqual({ event: 'FLOW_CLOSED' }),
    );
  });

  it('finds a link made whose answer got lost', async () => {
    const member = await begin('sam');
    const flow = await start();
    await webView();
    // With `afterwards` the sandbox carries out the request before the connection breaks: the link
    // exists, but the app has not heard of it.
    addFault({ match: 'PublishFinancialDataLinkEvent', disconnect: true, afterwards: true });
    await connect('ins_copperfield');
    await flow.hasEnded('COMPLETE');
    expect(banksOf(member)).toContain('Copperfield Bank');
  });

  it('ends quietly for a bank that is linked already, and explains one that we do not know', async () => {
    await begin('sam');
    const flow = await start();
    await connect('ins_newleaf');
    await app.see(/Small hiccup/);
    await app.press(/^link a different account$/i);
    // The second try opens a page of its own beside the first. Without this wait `connect` could
    // report to the old one.
    await waitFor(() => expect(screen.UNSAFE_getAllByType(NativeWebView)).toHaveLength(2));
    await connect('ins_juniper');
    await flow.hasEnded('COMPLETE');
  });

  it('leads from a first link that failed to the list of accounts', async () => {
    await begin('sam');
    await start();
    await connect('ins_copperfield', 'no list');
    // The page may still report that the member leaves it.
    await report('exit');
    await app.press(/^ok, got it$/i);
    await app.see('Link another account');
    // The flow was started in a modal, which must be gone by the time the list shows.
    expect(Navigation.isModal(Navigation.getFrontContainerId() ?? '')).toBe(false);
  });

  it('repairs the portal that does not work, and links no other beside it', async () => {
    const member = await begin('relink');
    const banks = banksOf(member);
    const flow = await start({ providerId: 'institution-2' });
    await app.press(/^relink account$/i);
    await connect('ins_juniper');
    await flow.hasEnded('COMPLETE');
    // Compares the whole list with the one from before, so an added, lost or reordered portal
    // would fail the test.
    expect(banksOf(member)).toEqual(banks);
    expect(member.money.portals[1].authState).toBe('AUTHENTICATED');
  });

  it('says that a repair has failed, also when nothing can be read of its bank', async () => {
    await begin('relink');
    const flow = await start({ providerId: 'institution-2' });
    await app.press(/^relink account$/i);
    // The count lets repeated reads fail as well, so that the bank stays unknown when the failure
    // is told.
    addFault({ match: 'getFinancialPortalById', status: 400, times: 9 });
    await connect('ins_juniper', 'no list');
    await app.see("Let's try linking again later");
    await app.press(/^ok, got it$/i);
    await flow.hasEnded('CANCELED');
  });

  it('hands Plaid only an address of our own site, and only during a sign-in at a bank', async () => {
    await begin('sam');
    await start();
    const redirect = async () => new URL((await webView()).source.uri).searchParams.get('receivedRedirectUri');
    const ours = `${PLAID_OAUTH_REDIRECT_URL_BASE}?oauth_state_id=1`;
    // Our own address, but before any sign-in has been opened, so it must be ignored.
    await load(ours);
    await report('event', { event_name: 'OPEN_OAUTH' });
    // Begins like our address and then goes on differently, so a comparison of the beginning alone
    // would let it through. The check below covers this address and the early one together.
    await load(`${PLAID_OAUTH_REDIRECT_URL_BASE}.elsewhere.example/`);
    expect(await redirect()).toBeNull();
    await load(ours);
    expect(await redirect()).toBe(ours);
  });

  it('can be left outside a modal: from the terms, and when the page does not come', async () => {
    const member = await begin('blocked');
    const atTerms = await start({}, { inModal: false });
    await app.see(/Please agree to these terms/);
    await app.press('Back');
    await atTerms.hasEnded('NAVIGATION_POP');

    // The same member goes on with the terms accepted, so the second flow gets past them and fails
    // at the page instead.
    member.acceptedTerms.push({ type: 'PLAID_LINK', source: 'MY_QUILLHAVEN', version: '1' });
    addFault({ match: 'GetInitializedLinkToken', status: 400, times: 9 });
    const atPage = await start({}, { inModal: false });
    await app.see(/Ruh roh/);
    await app.press('Back');
    await atPage.hasEnded('CANCELED');
  });

  it('leads from the terms back to where it began, past the phone check that is over', async () => {
    await begin('halfway');
    const flow = await start({}, { inModal: false });
    await app.type('Phone number', '5035550188');
    await app.press('Send code');
    await app.type('Security code', '123456');
    await app.press('Submit code');
    await app.see(/Please agree to these terms/);
    await app.press('Back');
    await flow.hasEnded('NAVIGATION_POP');
    // Support is the screen that `begin` opens by default. Being there again shows that "Back" did
    // not stop at the phone check.
    await waitFor(() => expect(getStore().getState().navigation.currentRoute).toBe(ScreenConfigs.Shared.Support.route));
  });

  // Each row holds the wording, the buttons in the order they are pressed, the expected end, the
  // portal that stays and the one that goes.
  it.each([
    ['confirms', [/^confirm relinking$/i], 'COMPLETE', 'Northlight Online', 'Northlight Savings'],
    ['cancels', ['Cancel relinking', 'Yes, cancel it'], 'CANCELED', 'Northlight Savings', 'Northlight Online'],
  ])('keeps one portal when the member %s a move that costs an account', async (_, buttons, end, kept, gone) => {
    const member = await begin('relink');
    const flow = await start({ providerId: 'institution-4' });
    await app.press(/^relink account$/i);
    expect((await webView()).source.uri).toContain('institution=ins_northlight');
    await connect('ins_northlight');
    await app.see('No longer supported');
    for (const button of buttons) await app.press(button);
    await flow.hasEnded(end);
    // The portal may disappear only after the flow has ended, so this check has to wait.
    await waitFor(() => expect(banksOf(member)).not.toContain(gone));
    expect(banksOf(member)).toContain(kept);
  });

  it('goes on with a move whose answers got lost', async () => {
    const member = await begin('relink');
    const flow = await start({ providerId: 'institution-4' });
    await app.press(/^relink account$/i);
    await webView();
    addFault({ match: 'PublishFinancialDataLinkEvent', disconnect: true, afterwards: true });
    await connect('ins_northlight');
    // As with the link before, the work is done when the connection breaks, so the move has
    // already been made by the time the app sees an error.
    addFault({ match: 'FinishPortalMigration', disconnect: true, afterwards: true });
    await app.press(/^confirm relinking$/i);
    await flow.hasEnded('COMPLETE');
    expect(banksOf(member)).toContain('Northlight Online');
  });

  it('opens the search, not the Plaid portal, when a repair goes the other way', async () => {
    await begin('relink');
    await start({ providerId: 'institution-2' });
    await app.press(/^relink account$/i);
    await giveUpOn('Juniper Credit Union');
    await app.press(/^try linking again$/i);
    await app.see('Who do you bank with?');
  });

  // Goes back twice: from the login form to the prompt that led there, and from the prompt out of
  // the further link.
  const backOut = async () => {
    await app.see('Enter your Orchard Street Bank credentials');
    await app.press('Back');
    await app.see(/another way to link Orchard Street Bank/);
    await app.press('Back');
  };
  // The other way out: the login is refused for good, and the member acknowledges the screen that
  // says so.
  const giveUp = async () => {
    addFault({ match: '/login', ...refuse(404, 'NotFoundError') });
    await logIn('mia');
    await app.press(/^ok, got it$/i);
  };
  it.each([
    ['backs out of', backOut],
    ['gives up', giveUp],
  ])('asks for more banks after each, also when the member %s a further one', async (_, leave) => {
    await begin('sam');
    const chain = push(ChainAccountLinkingFSM).create({ containerId: Navigation.getFrontContainerId() });
    await act(async () => void chain.$performNextTransition());
    await connect('ins_copperfield');
    await app.see('Link the rest of your accounts');
    await app.press(/^link another account$/i);
    await waitFor(() => expect(screen.UNSAFE_getAllByType(NativeWebView)).toHaveLength(2));
    await giveUpOn('Orchard Street Bank');
    await app.press(/^try linking again$/i);
    await leave();
    // However the further link ended, the chain must ask once more, and it must still end as
    // complete.
    await app.press("I'm done for now");
    await app.press('Close');
    expect((await chain.whileActive()).name).toBe('COMPLETE');
  });
});

describe('through Yodlee', () => {
  it('repairs a login through two questions, and keeps what was typed out of the store and the events', async () => {
    const member = await begin('broken');
    const flow = await start({ providerId: 'institution-3' });
    await app.press(/^relink account$/i);
    await logIn('twice');
    await answerForm(member);
    // The answer before this loop was to the login; each question needs another one before the
    // next can appear.
    for (const question of ['Code from your text message', 'In which town were you born?']) {
      await app.type(question, 'bank-secret');
      await app.press(/^verify account$/i);
      await answerForm(member);
    }
    await app.press(/^ok, got it$/i);
    await flow.hasEnded('COMPLETE');

    // These two requests have to carry what was typed. All others are searched together with the
    // store.
    const others = app.requests.filter(({ name }) => name !== 'login' && name !== 'mfa');
    expect(JSON.stringify([getStore().getState(), others])).not.toContain('bank-secret');
  });

  it.each([
    ['works', {}],
    ['waits for a code', { authState: 'USER_ACTION_REQUIRED', questions: ['code'] } as const],
  ])('tells of a wrong password at a bank that %s, and of a lost connection after it', async (_, facts) => {
    const member = await begin('sam');
    Object.assign(member.money.portals[0], facts);
    // The portal was changed in the sandbox directly, so the store must read it again before the
    // flow starts.
    await act(async () => void (await getStore().dispatch(readYodleeProfile())));
    const flow = await start();
    await giveUpOn('First Harbor Bank');
    await app.press(/^try linking again$/i);
    await logIn('wrong');
    await answerForm(member);
    await app.see(/entered the wrong info/);
    await act(async () => void Navigation.toast.dismissAll());

    addFault({ match: '/login', disconnect: true, times: 9 });
    // Submits from the keyboard instead of the button, which must lead to the same request.
    fireEvent(await app.find('Password'), 'submitEditing');
    await app.see(TRY_AGAIN);
    // Compares the whole list, so that a second toast about the same failure would be noticed.
    expect(toasts()).toEqual([TRY_AGAIN]);
    // A lost connection says nothing about the password, so it must stay in the field for another
    // try.
    expect((await app.find('Password')).props.value).toBe('bank-secret');

    clearFaults();
    await app.type('User ID', 'mia');
    fireEvent(await app.find('Password'), 'submitEditing');
    await answerForm(member);
    expect(toasts()).toEqual([]);
    await app.press(/^ok, got it$/i);
    await flow.hasEnded('COMPLETE');
  });

  it('leads back from a login form in a modal to the page before it, if the flow may', async () => {
    await begin('sam');
    await start();
    await giveUpOn('Maple Leaf Trust');
    await app.press(/^try linking again$/i);
    await app.find('User ID');
    await app.press('Back');
    await app.see(/another way to link Maple Leaf Trust/);
    await app.press('Close');

    const below = Navigation.getFrontContainerId() ?? '';
    await act(async () => void (await Navigation.present(below, ScreenConfigs.Shared.Support)));
    // Read again, since the screen just presented has a container of its own and the flow is to be
    // pushed into that one.
    const containerId = Navigation.getFrontContainerId();
    const startThere = async (allowBack: boolean) => {
      const flow = modalPush(AccountLinkingFSM, { allowBack }).create({ containerId, providerId: 'institution-9' });
      await act(async () => void flow.$performNextTransition());
      await app.find('User ID');
      return flow;
    };
    const flow = await startThere(true);
    await app.press('Back');
    expect((await flow.whileActive()).name).toBe('NAVIGATION_POP');
    expect(Navigation.getFrontContainerId()).toBe(containerId);

    // Drops the provider details kept from the first run, so that the second one starts without
    // them.
    providerDetailsByProviderIdVar({});
    await startThere(false);
    expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
  });

  it.each([
    ['at once', true],
    ['with the next try, when the accounts could not be read before', false],
  ])('goes on with a login that the bank got, though the answer was lost: %s', async (_, canBeRead) => {
    const member = await begin('sam');
    const flow = await start({ providerId: 'institution-9' });
    addFault({ match: '/login', disconnect: true, afterwards: true });
    // While the accounts cannot be read, the app cannot find out that the login arrived, so it has
    // to show the error first.
    if (!canBeRead) addFault({ match: 'GetFinancialDataProfileForUser', status: 400, times: 9 });
    await logIn('mia');
    if (!canBeRead) {
      await app.see(TRY_AGAIN);
      clearFaults();
      fireEvent(await app.find('Password'), 'submitEditing');
    }
    const getConnection = () =>
      getStateFromProviderAccount(getProviderAccountByProviderId(getStore().getState().identity, 12067));
    await waitFor(() => expect(getConnection()).toBe('LOGIN_IN_PROGRESS'));
    expect(toasts()).toEqual([]);
    // Holds for both rows: the second submit must find the login already under way and not send it
    // again.
    expect(app.requests.filter(({ name }) => name === 'login')).toHaveLength(1);
    await answerForm(member);
    await app.press(/^ok, got it$/i);
    await flow.hasEnded('COMPLETE');
  });

  it('says once what became of the answer to a question, and keeps it when the connection was lost', async () => {
    const member = await begin('sam');
    await start({ providerId: 'institution-9' });
    await logIn('mfa');
    await answerForm(member);
    const getCode = () => app.find('Code from your text message');
    const answer = async () => {
      await app.type('Code from your text message', '1');
      const code = await getCode();
      await act(async () => void fireEvent(code, 'submitEditing'));
    };

    addFault({ match: '/mfa', disconnect: true, times: 9 });
    await answer();
    await app.see(TRY_AGAIN);
    expect(toasts()).toEqual([TRY_AGAIN]);
    expect((await getCode()).props.value).toBe('1');

    clearFaults();
    // Toasts outlast a step of this test. Left in place, the old one would satisfy the next search
    // for the same text.
    await act(async () => void Navigation.toast.dismissAll());
    addFault({ match: '/mfa', ...SIGNED_OUT });
    // The session cannot be renewed because the server is unavailable. That is no verdict on the
    // code, so the field must keep it.
    addFault({ match: 'login_via_refresh_token', status: 503, times: 99 });
    await answer();
    await app.see(TRY_AGAIN);
    expect((await getCode()).props.value).toBe('1');

    clearFaults();
    // Here the answer itself is refused, so the field is emptied, unlike after the failures above.
    addFault({ match: '/mfa', status: 400 });
    await answer();
    await app.see(/entered the wrong info/);
    expect(toasts()).toHaveLength(1);
    await waitFor(async () => expect((await getCode()).props.value).toBe(''));

    await act(async () => void Navigation.toast.dismissAll());
    addFault({ match: '/mfa', ...refuse(429, 'TooManyRequestsError') });
    await answer();
    await app.see(/Give it some time/);
    expect(toasts()).toHaveLength(1);

    await act(async () => void Navigation.toast.dismissAll());
    // This refusal leads to a screen of its own, so no toast may say the same again.
    addFault({ match: '/mfa', ...refuse(404, 'NotFoundError') });
    await answer();
    await app.see('Check back in a few days');
    expect(toasts()).toEqual([]);
  });

  it('shows what is wrong when a bank refuses the login only after its question', async () => {
    const member = await begin('sam');
    await start({ providerId: 'institution-9' });
    await logIn('mfa');
    await answerForm(member);
    await app.type('Code from your text message', '1');
    await app.press(/^verify account$/i);
    // The login got as far as a question and fails only now, so the error has to replace the
    // question's screen.
    await answerForm(member, { authState: 'ERROR', errorMessage: 'INVALID_CREDENTIALS' });
    await app.see('There was an issue with your login info');
  });

  it('says why a repair has failed anew, also to a member whom a link has led away meanwhile', async () => {
    const member = await begin('broken');
    await start({ providerId: 'institution-3' });
    await app.press(/^relink account$/i);
    await logIn('down');
    const containerId = Navigation.getFrontContainerId() ?? '';
    // Support now covers the flow while the bank is still checking, so the answer arrives behind
    // the member's back.
    await act(async () => void (await Navigation.push(containerId, ScreenConfigs.Shared.Support)));
    await answerForm(member, { authState: 'ERROR', errorMessage: 'INSTITUTION_DOWN' });
    await act(untilCalm);
    await act(async () => void (await Navigation.pop(containerId)));
    await app.see('Check back in a few days');
  });

  it('sends the member to the site of a bank that wants to see them there', async () => {
    const { money } = await begin('sam');
    const [portal] = money.portals;
    Object.assign(portal, { authState: 'ERROR', errorMessage: 'INSTITUTION_REQUIRES_USER_ACTION' });
    await start({ providerId: 'institution-1' });
    await app.press(/^go to bank's website$/i);
    expect((await webView()).source.uri).toBe(portal.marketplaceInstitution.loginUrl);
  });

  it('lets a link lead the member away from a login that is being checked, and catches up when they are back', async () => {
    const member = await begin('sam');
    await start({ providerId: 'institution-9' });
    await logIn('mfa');
    const containerId = Navigation.getFrontContainerId() ?? '';
    // The global loader covers the whole app. It must give way once the member is on another
    // screen, or they could not use it.
    const isCovered = () => shouldShowGlobalLoader(getStore().getState());
    expect(isCovered()).toBe(true);
    await act(async () => void (await Navigation.push(containerId, ScreenConfigs.Shared.Support)));
    expect(isCovered()).toBe(false);

    await answerForm(member);
    const getAnswer = () =>
      getStateFromProviderAccount(getProviderAccountByProviderId(getStore().getState().identity, 12067));
    // The store learns of the question while Support is in front; the flow shows it only after the
    // pop.
    await waitFor(() => expect(getAnswer()).toBe('MFA_REQUIRED'));
    await act(async () => void (await Navigation.pop(containerId)));
    await app.see('Code from your text message');
  });

  it('offers another try when the login form cannot be fetched', async () => {
    await begin('sam');
    // Laid before the start, because the form is fetched as soon as the flow opens. It is used up
    // by the time "Refresh" is pressed.
    addFault({ match: 'providers/details', status: 404 });
    await start({ providerId: 'institution-16' });
    await app.press('Refresh');
    await app.see('Enter your Maple Leaf Trust credentials');
  });

  it('names the bank that a login was refused for, with nothing to unlink', async () => {
    await begin('sam');
    const flow = await start({ providerId: 'institution-16' });
    await app.find('User ID');
    addFault({ match: '/login', ...refuse(404, 'NotFoundError') });
    await logIn('mia');
    await app.see('Maple Leaf Trust');
    expect(screen.queryByText('Unlink account')).toBeNull();
    await app.press(/^ok, got it$/i);
    await flow.hasEnded('CANCELED');
  });

  it('asks the question of the second of two logins at one bank', async () => {
    const { money } = await begin('sam');
    const [first] = money.portals;
    // Shares its institution with the first portal, so `providerId` fits both and only
    // `providerAccountId` tells them apart.
    const second = createPortal(first.marketplaceInstitution, {
      authState: 'USER_ACTION_REQUIRED',
      questions: ['town'],
    });
    money.portals.push(second);
    await act(async () => void (await getStore().dispatch(readYodleeProfile())));
    // Without the login form the bank's login comes first.
    providerDetailsByProviderIdVar({ 11195: { name: first.marketplaceInstitution.name } });
    await start({ providerId: 11195, providerAccountId: Number(second.sourceEntityId) });
    await app.see('In which town were you born?');
  });

  it('ends at once for a portal that has healed meanwhile', async () => {
    await begin('sam');
    // Presses nothing: the portal works, so the flow must complete without waiting for the member.
    await (await start({ providerId: 'institution-1' })).hasEnded('COMPLETE');
  });

  it('unlinks the second of two logins at one bank, also when the read afterwards fails', async () => {
    const { money } = await begin('sam');
    const [first] = money.portals;
    const second = createPortal(first.marketplaceInstitution, { authState: 'ERROR', errorMessage: 'INSTITUTION_DOWN' });
    money.portals.push(second);
    await act(async () => void (await getStore().dispatch(readYodleeProfile())));

    const flow = await start({ providerId: 11195, providerAccountId: Number(second.sourceEntityId) });
    await app.press('Unlink account');
    // Laid once the question is open, so that it meets the read after the unlinking and not an
    // earlier one.
    addFault({ match: 'GetFinancialDataProfileForUser', status: 400 });
    await app.press('Yes, unlink');
    await flow.hasEnded('CANCELED');
    // `toContain` compares by identity, so two portals of the same bank are not mistaken for each
    // other.
    expect(money.portals).toContain(first);
    expect(money.portals).not.toContain(second);
  });
});
