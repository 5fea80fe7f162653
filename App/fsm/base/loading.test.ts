/*
 * Tests what a member sees of a flow's loading states: one loading screen for a chain of loads, a
 * failed load that can be repeated, and later screens that take the loading screen's place. A
 * small flow runs `first`, then `second`, and ends in RESULT or COMPLETE. Where a test needs other
 * loads or another ending, it passes them in as the flow's data. It then drives the flow from the
 * phone and compares the screens in `phone.seen`.
 */
import { Navigation } from 'shell/navigation';
import { screen, takeFlowPhone } from '@/testing/takeFlowPhone';
import { extendFSM } from '../core';
import { modal, NativeNavigationFSM, push } from '.';

/** Loads twice, and then shows what it got or goes straight to its end. */
class LoadingFSM extends extendFSM(NativeNavigationFSM, {
  type: 'Loading',
  data: {
    first: async () => {},
    second: async () => {},
    Step: undefined as typeof StepFSM | undefined,
    hasResult: true,
  },
  states: { QUESTION: {}, FIRST: {}, SECOND: {}, RESULT: {} },
  transitions: [
    { name: 'ask', from: 'INITIALIZED', to: 'QUESTION' },
    { name: 'load', from: ['INITIALIZED', 'QUESTION'], to: 'FIRST', allowBack: true },
    { name: 'loadMore', from: 'FIRST', to: 'SECOND', allowBack: true },
    { name: 'show', from: 'SECOND', to: 'RESULT', allowBack: true },
    { name: 'complete', from: 'SECOND', to: 'COMPLETE' },
  ],
}) {
  onEnterQuestion() {
    return this.navigateForward(screen('question', { load: () => this.$load() }));
  }
  onEnterFirst() {
    return this.navigateLoad(async () => {
      await this.data.first();
      this.$loadMore();
    });
  }
  /**
   * Going back from RESULT enters SECOND and then FIRST, which have nothing to show, so both back
   * hooks step back once more: RESULT, SECOND, FIRST, QUESTION.
   */
  onBackToFirst() {
    this.$back();
  }
  onEnterSecond() {
    return this.navigateLoad(async () => {
      await this.data.second();
      if (this.data.hasResult) this.$show();
      else this.$complete();
    });
  }
  onBackToSecond() {
    this.$back();
  }
  onEnterResult() {
    const { Step } = this.data;
    if (Step) return this.embed(Step).$start();
    return this.navigateForward(screen('result'));
  }
}

class StepFSM extends extendFSM(NativeNavigationFSM, {
  type: 'Step',
  states: { STEP: {} },
  transitions: [{ name: 'start', from: 'INITIALIZED', to: 'STEP' }],
}) {
  onEnterStep() {
    return this.navigateForward(screen('step'));
  }
}

const phone = takeFlowPhone();
const offline = async (): Promise<void> => {
  throw new Error('offline');
};

it('shows one loading screen for several loads; the next screen takes its place, and the way back passes over it', async () => {
  const flow = push(LoadingFSM).create({ containerId: phone.containerId });
  await flow.$ask();
  await phone.press('load');
  expect(phone.seen).toEqual(['home', 'question', 'fetching', 'result']);
  await phone.goBack();
  expect([phone.route, flow.getCurrentState().name]).toEqual(['question', 'QUESTION']);
  await phone.press('load');
  expect(phone.route).toBe('result');
});

it('leaves alone what a link has opened over the loading screen', async () => {
  // Filled in once `first` runs, so that the test decides when the load ends. Calling it earlier
  // would do nothing, hence the `phone.rest()` before the link is pushed.
  let arrive = () => {};
  const first = () =>
    new Promise<void>((resolve) => {
      arrive = resolve;
    });
  push(LoadingFSM).create({ containerId: phone.containerId, first }).$load();
  await phone.rest();
  await Navigation.push(phone.containerId, screen('link'));
  arrive();
  await phone.rest();
  await phone.goBack();
  expect(phone.seen).toEqual(['home', 'fetching', 'link', 'result']);
});

it('runs a failed load again, and lets the member go back from it', async () => {
  // Fails on every call, so the retry fails too and `failed` is seen twice.
  const first = jest.fn(offline);
  const flow = push(LoadingFSM, { first }).create({ containerId: phone.containerId });
  await flow.$ask();
  await phone.press('load');
  await phone.retry();
  expect(phone.seen).toEqual(['home', 'question', 'fetching', 'failed', 'failed']);
  await phone.goBack();
  expect(phone.route).toBe('question');
  first.mockImplementationOnce(async () => {});
  await phone.press('load');
  expect(phone.seen.slice(-3)).toEqual(['question', 'fetching', 'result']);
});

it("gives way to the first screen of a flow's step", async () => {
  const flow = modal(LoadingFSM, { Step: StepFSM }).create({ containerId: phone.containerId });
  await flow.$load();
  await phone.rest();
  expect([phone.modals, phone.seen]).toEqual([1, ['home', 'fetching', 'step']]);
  // The step's screen must replace the loading screen inside the open modal; a push would leave
  // the loading screen beneath it.
  expect(Navigation.push).not.toHaveBeenCalled();
});

it('closes its modal also when the flow is done before the modal is open', async () => {
  const flow = modal(LoadingFSM, { hasResult: false }).create({ containerId: phone.containerId });
  // Not awaited, so both loads, which resolve at once, can bring the flow to COMPLETE while the
  // modal is still opening.
  flow.$load();
  await phone.rest();
  expect([phone.modals, phone.route]).toEqual([0, 'home']);
  // The modal has moved the flow on from COMPLETE to close itself, so the state is looked for
  // among those entered, not as the current one.
  expect(flow.hasEnteredState(flow.getStates().COMPLETE)).toBe(true);
});

it('changes nothing any more when the member has closed it', async () => {
  let arrive = () => {};
  const first = () =>
    new Promise<void>((resolve) => {
      arrive = resolve;
    });
  const flow = modal(LoadingFSM, { first }).create({ containerId: phone.containerId });
  // Returns while `first` is still pending, or the test would hang here, as `arrive()` comes only
  // later.
  await flow.$load();
  await phone.pressTopRight();
  // Now `$loadMore()` fires in a flow that has left FIRST, and no screen may follow.
  arrive();
  await phone.rest();
  expect([phone.modals, phone.seen]).toEqual([0, ['home', 'fetching', 'home']]);
});
