/*
 * Exercises requests from creator through middleware to reducer, without a real store or network.
 * `run` gives the middleware a recording `dispatch` and a state whose member can be swapped, so
 * tests compare the recorded actions with the promise the caller gets. Some tests then feed
 * actions to the reducers by hand.
 */
import type { RootState } from '@/store/state';
import type { Action, RequestOptions } from '.';
import {
  allowRebuilding,
  createAction,
  createAsyncAction,
  createAsyncMiddleware,
  createAsyncReducer,
  createReducer,
  LateReplyError,
} from '.';

const signin = createAsyncAction('signin', (email: string, _password: string) => ({
  makeRequest: async () => ({ email }),
  parseSuccess: ({ email: known }) => known,
  meta: { rememberMe: true },
}));
/**
 * The caller is rejected with what `parseFail` returns, not with the original error.
 */
const fails = createAsyncAction('fails', () => ({
  makeRequest: (): Promise<string> => Promise.reject(new Error('no')),
  parseFail: () => ({ isBlocked: true }),
}));

/**
 * `getState` reads `memberId.id` anew on each call, so a test changes the member in mid-request by
 * assigning to the object it passed in.
 */
const run = (memberId = { id: 'a' }) => {
  const seen: Action[] = [];
  const getState = () => ({ identity: { current: { id: memberId.id } }, auth: {} }) as RootState;
  const dispatch = ((action: Action) => seen.push(action)) as never;
  // The two stubs are needed because `createAsyncMiddleware` throws when either option is absent.
  const send = createAsyncMiddleware({ IdentitySDK: {}, identityApp: 'app' } as unknown as RequestOptions)({
    dispatch,
    getState,
  })((action) => action) as (action: unknown) => Promise<unknown>;
  return { seen, send };
};

it('reports a request as started, then done, and keeps its arguments out of the store', async () => {
  const { seen, send } = run();
  await expect(send(signin('a@b.c', 'secret'))).resolves.toBe('a@b.c');
  expect(seen.map((action) => action.type)).toEqual(['START_signin', 'SUCCESS_signin']);
  expect(seen[1]).toMatchObject({ payload: 'a@b.c', meta: { rememberMe: true, asyncType: 'success' } });
  // The email may appear, since it is the reply. The password exists only among the arguments,
  // which the outcome actions leave out by default.
  expect(JSON.stringify(seen)).not.toContain('secret');
});

it('gives the arguments to outcomes of requests that may be made again', async () => {
  // This permission is kept per module and never withdrawn, so it holds for 'fails' in later tests
  // of this file too.
  allowRebuilding('fails');
  const { seen, send } = run();
  await expect(send(fails())).rejects.toEqual({ isBlocked: true });
  expect(seen[1]).toMatchObject({ type: 'FAIL_fails', payload: { isBlocked: true }, meta: { actionCreatorArgs: [] } });
});

it.each([
  ['a reply', async () => 'rows'],
  ['a refusal', () => Promise.reject(new Error('no'))],
])('ends without success or failure when %s arrives after its member has gone', async (_, makeRequest) => {
  const getRows = createAsyncAction('getRows', () => ({ makeRequest, parseFail: () => 'failed' }));
  const member = { id: 'first' };
  const { seen, send } = run(member);
  const reply = send(getRows());
  // The request was sent as 'first' and its reply is handled only after this line, so the
  // middleware sees another member and drops it before `parseFail` could run.
  member.id = 'second';
  await expect(reply).rejects.toBeInstanceOf(LateReplyError);
  expect(seen.map(({ type }) => type)).toEqual([getRows.START_TYPE, expect.stringMatching('dropped')]);

  // Replays growing prefixes of the actions, giving the state after each one. The explicit
  // `undefined` matters: without it, `reduce` would take the first action for the state.
  const pending = seen.map((_action, index) =>
    seen.slice(0, index + 1).reduce(createAsyncReducer([getRows]), undefined),
  );
  expect(pending.map((state) => state?.getRows?.hasPendingRequests)).toEqual([true, false]);
});

it('lets one member in at a time', async () => {
  const answers: ((answer: string) => void)[] = [];
  const makeRequest = () => new Promise<string>((resolve) => void answers.push(resolve));
  const signIn = createAsyncAction('signIn', () => ({ makeRequest, beginsSession: true }));
  const signOut = createAsyncAction('signOut', () => ({ makeRequest, endsSession: true }));
  const member = { id: '' };
  const { send } = run(member);
  // Log-outs don't wait for each other, so both requests are made at once and fill `answers[0]`
  // and `answers[1]`.
  const logOuts = [send(signOut()), send(signOut())];
  const entrances = [send(signIn()), send(signIn())];
  // Lets all pending promise callbacks run before the next check.
  const rest = () => new Promise(setImmediate);

  answers[1]('');
  await rest();
  // The first log-out is still open, so no sign-in has started yet.
  expect(answers).toHaveLength(2);
  answers[0]('');
  await Promise.all(logOuts);
  await rest();
  // With both log-outs ended, one sign-in makes its request while the other waits behind it.
  expect(answers).toHaveLength(3);
  member.id = 'first';
  answers[2]('in');
  await expect(entrances[0]).resolves.toBe('in');
  // It asked when nobody was signed in, and by its turn 'first' is there, so it ends without a
  // request of its own.
  await expect(entrances[1]).rejects.toBeInstanceOf(LateReplyError);
  expect(answers).toHaveLength(3);
});

it('tracks two requests of one name until each has ended', () => {
  const reducer = createAsyncReducer([signin]);
  const step = (asyncType: string, asyncId: string) => signin.start({ meta: { asyncType, asyncId } });
  let state = reducer(undefined, step('start', '1'));
  state = reducer(state, step('start', '2'));
  // `step` builds a start action, so the type is replaced to make it a success. Only id '1' ends;
  // '2' stays pending.
  state = reducer(state, { ...step('success', '1'), type: signin.SUCCESS_TYPE });
  expect(state.signin).toMatchObject({ hasPendingRequests: true, pendingRequests: [{ asyncId: '2' }] });
});

it('hands payload and meta to the handler of an action', () => {
  const rename = createAction('Rename', (name: string) => ({ name }));
  const reducer = createReducer({ name: '' }, (on) => {
    on(rename, (_, { name }) => ({ name }));
    on(signin.success, (_, email, { rememberMe }) => ({ name: `${email} ${rememberMe}` }));
  });
  // Starting from `undefined` makes the reducer use its initial state.
  expect(reducer(undefined, rename('Ada'))).toEqual({ name: 'Ada' });
  expect(reducer(undefined, signin.success({ payload: 'a', meta: { rememberMe: true } }))).toEqual({ name: 'a true' });
});
