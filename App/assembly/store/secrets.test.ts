/*
 * Sends requests that carry passwords, answers, bank logins and a social security number, once as
 * usual and once with faults, and then searches for them everywhere they could leak to. Console
 * calls, reports, events, the debugging tool's messages and the state are gathered into one text.
 * The closing checks make sure that each of the main channels really carried something, since
 * silence would pass as secrecy.
 */
import * as actions from 'auth-tools/actions';
import { addFault } from 'sandbox/faults';
import { takeDebuggingTool } from '@/testing/takeDebuggingTool';
import { takePhone } from '@/testing/takePhone';

const phone = takePhone();
const tool = takeDebuggingTool();

const address = { address_line_1: '1 Elm St', city: 'Salem', state: 'OR', zip_code: '97301' };
const bankLogin = [{ id: 'LOGIN', value: 'bank-name-77' }];
/**
 * A function, because the requests are sent twice and each round gets newly created ones.
 */
const createRequests = () => [
  actions.updatePassword('Quillhaven1', 'Quillhaven2'),
  actions.updateEmail('Quillhaven2', 'sam@quillhaven.test'),
  actions.setSecurityQuestion('First pet?', 'Rex-the-third'),
  actions.loginToProvider({ providerId: 643, fields: bankLogin }),
  actions.attemptProviderMFA({ providerAccountId: 5, fields: bankLogin }),
  actions.createTUCustomer({
    first_name: 'Sam',
    last_name: 'Lee',
    date_of_birth: '1990-02-03',
    mailing_address: address,
    full_ssn: '666123456',
  }),
];

it('keeps secrets out of the store, of logs and events, and of what the debugging tool is told', async () => {
  await require('shell/storage').storage.setItem('tapir', JSON.stringify({ hostname: tool.hostname }));
  phone.launch();
  const seen: Record<string, unknown> = { told: tool.messages, reports: require('shell/reports').reports };
  for (const level of ['log', 'info', 'debug', 'warn', 'error'] as const) {
    // The list of calls is kept by reference, so what is logged later in the test is in it when
    // the text is made. The empty implementation keeps the output quiet.
    const { mock } = jest.spyOn(console, level).mockImplementation();
    seen[level] = mock.calls;
  }
  require('@/boot/logging').setSystemConsoleEnabled(true);
  const events = jest.spyOn(require('@/analytics/analytics').eventQueue, 'enqueue').mock.calls;

  await phone.signIn('sam@quillhaven.test');
  const { IDENTITY_BASE_URL } = require('@/constants/environment').environment;
  const session: Record<string, { value: string }> = await require('shell/cookies').cookies.get(IDENTITY_BASE_URL);
  // Events say by this one whose they are. It opens nothing.
  const { member_identity_assertion_token: _, ...keys } = session;
  const tokens = Object.values(keys).map(({ value }) => value);
  tool.send({ name: '/stateSubscriptions/setPaths', data: { paths: ['auth', 'identity', 'onboarding'] } });
  tool.send({ name: '/apollo/getCacheDump' });
  // Waits for all of them whatever their outcome; a refused request must not end the test before
  // the search.
  await Promise.allSettled(createRequests().map((request) => phone.dispatch(request)));
  // The second round runs into status 500, so that the handling of failures, which logs and
  // reports more, is searched too.
  addFault({ match: '', times: 100, status: 500 });
  await Promise.allSettled(createRequests().map((request) => phone.dispatch(request)));
  await phone.rest();

  const text = JSON.stringify({ ...seen, events, state: phone.state }, withoutLoops());
  const secrets = ['Quillhaven1', 'Quillhaven2', 'Rex-the-third', 'bank-name-77', '666123456', ...tokens];
  expect(secrets.filter((secret) => text.includes(secret))).toEqual([]);
  // Without events or tokens the search above would prove less than it seems to; the session is
  // expected to hold four tokens besides the one set aside.
  expect([events.length > 0, tokens.length]).toEqual([true, 4]);
  const kinds = ['http/request', 'http/response', 'redux/action', 'console', 'analytics'];
  expect(kinds.filter((kind) => tool.eventsOf(kind).length === 0)).toEqual([]);
  const answers = ['/stateSubscriptions/update', '/apollo/cacheDump'];
  expect(tool.messages.map(({ name }) => name)).toEqual(expect.arrayContaining(answers));
});

const withoutLoops = () => {
  const met = new Set<unknown>();
  return (_key: string, value: unknown) => {
    if (typeof value !== 'object' || value === null) return value;
    // Drops every object met before, not just true loops. No text is lost by it, as the object is
    // written out where it was first met.
    if (met.has(value)) return undefined;
    met.add(value);
    // An error's message isn't enumerable and would be missing from the JSON, so it is copied in
    // by hand.
    return value instanceof Error ? { ...value, message: value.message } : value;
  };
};
