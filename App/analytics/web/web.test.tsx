import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, combineReducers, createStore } from 'redux';
import { sendHttp } from 'shell/http';
import { AbSDK } from '@/sdk/visitor';
import { AB, Num } from '.';
import { impressionReported, LOCATION_CHANGE, reducer } from './impressions';
import { PAGE_LOGGERS, setSeenExperimentIds } from './loggers';
import { logger } from './logPoster';
import { formOpen, generateUUID, getPageViewId, logPageView } from './pageTracker';
import { TOPIC, VERTICAL } from './taxonomy';

jest.mock('shell/http', () => ({ ...jest.requireActual('shell/http'), sendHttp: jest.fn() }));

const page = globalThis as Record<string, unknown>;

afterEach(() => {
  delete page.qha;
});

it('hands events to the tracker of the page, if there is one', () => {
  logPageView('https://site.test/cards');
  expect([getPageViewId(), generateUUID()]).toEqual([null, '']);

  const track = jest.fn();
  page.qha = { track };
  logPageView('https://site.test/cards/?sort=apr');
  logPageView('https://site.test/loans');
  formOpen();
  expect(track.mock.calls).toEqual([
    ['PAGE_VIEW_EVENT'],
    ['FORM_INPUT_CHANGED_EVENT', { action: 'FORM_OPEN', fieldName: '-' }],
  ]);
});

it('counts an element as seen until the page changes', () => {
  const seen = reducer(undefined, impressionReported('card-1'));
  expect(seen).toEqual({ 'card-1': true, preventPageviewReset: false });
  expect(reducer(seen, { type: LOCATION_CHANGE })).toEqual({ preventPageviewReset: false });
  const kept = reducer(seen, { type: 'PREVENT_IMPRESSIONS_RESET_ON_PAGEVIEW' });
  expect(reducer(kept, { type: LOCATION_CHANGE })).toBe(kept);
});

it('sends logs together, and gives up after five more attempts', async () => {
  jest.useFakeTimers();
  const request = jest.mocked(sendHttp).mockResolvedValue({ response: { statusCode: 500, headers: {} } } as never);
  logger.warn('slow', { ms: 5 });
  logger.error('broken');
  await jest.advanceTimersByTimeAsync(10_000);
  expect(request).toHaveBeenCalledTimes(6);
  expect(request.mock.calls[5][0].json).toEqual([
    { level: 'WARN', message: 'slow', meta: { ms: 5 } },
    { level: 'ERROR', message: 'broken' },
  ]);
  jest.useRealTimers();
});

it('tells Amplitude of a form twice: by its own name and by the type of event', () => {
  const instance = { init: jest.fn(), setUserProperties: jest.fn(), logEvent: jest.fn() };
  page.amplitude = { getInstance: () => instance };
  const form = { appName: 'cards', formName: 'apply' };
  PAGE_LOGGERS.amplitude({ key: 'k' })({
    eventType: 'FORM_INPUT_CHANGED_EVENT',
    eventProps: form,
    globalProps: { url: 'fernledger://credit?b=1#c' },
    userProps: { gaUserAuthenticationState: 'logged_in' },
  });
  expect(instance.logEvent.mock.calls).toEqual([
    ['apply:cards', expect.objectContaining(form)],
    ['FORM_INPUT_CHANGED_EVENT', { ...form, url: 'fernledger://credit', query: 'c', loggedInStatus: 'logged_in' }],
  ]);
  setSeenExperimentIds('k', [12, 34]);
  expect(instance.setUserProperties).toHaveBeenCalledWith({ seen_ab_exp_variant_12: 12, seen_ab_exp_variant_34: 34 });
});

it('shows the old page until the variant of an experiment is known', async () => {
  const service = AbSDK({} as Parameters<typeof AbSDK>[0]);
  jest.spyOn(service, 'getVariantsFromABServer').mockResolvedValue({ offers: { variantName: 'grid' } });
  const { Reducer, Actions, Container, Control, Variant, Middleware } = AB({ AbSDK: service });
  const store = createStore(combineReducers({ experiments: Reducer }), applyMiddleware(Middleware));
  render(
    <Provider store={store}>
      <Container test="offers">
        <Control>
          <Text>list</Text>
        </Control>
        <Variant name="grid">
          <Text>grid</Text>
        </Variant>
      </Container>
    </Provider>,
  );
  expect(screen.getByText('list')).toBeOnTheScreen();
  await act(async () => store.dispatch(Actions.requestVariants('visitor-1')));
  expect([screen.queryByText('list'), screen.getByText('grid')]).toEqual([null, expect.anything()]);
});

it('has the number helpers and the names of all pages', () => {
  expect(Num.value('$1,200')).toBe(1200);
  expect([Object.keys(VERTICAL).length, Object.keys(TOPIC).length]).toEqual([41, 212]);
  expect(TOPIC.BANK_AND_CREDIT_UNION_REVIEWS).toBe('Bank & Credit Union Reviews');
});
