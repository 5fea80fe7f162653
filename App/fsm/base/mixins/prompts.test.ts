/*
 * Tests the mixins that change a flow's buttons, prompts and progress, mostly by driving one small
 * tour through HELLO, PAUSE and GOODBYE on a simulated phone. The system alert is mocked, so a
 * test reads the buttons passed to it and presses one through `answer`. The checks look at which
 * screens and modals remain and how often an alert was opened. The last test uses a flow of its
 * own with a single activation state.
 */
import { showAlert } from 'shell/alert';
import { Navigation } from 'shell/navigation';
import { Buttons } from '@/navigation/buttons';
import { screen, takeFlowPhone } from '@/testing/takeFlowPhone';
import { applyMixins, extendFSM } from '../../core';
import { modal, modalPush, NativeNavigationFSM, progress, promptToDismiss, skippable, valueProps } from '..';

jest.mock('shell/alert', () => ({ showAlert: jest.fn() }));

class TourFSM extends extendFSM(NativeNavigationFSM, {
  type: 'Tour',
  states: { HELLO: {}, PAUSE: { excludeProgress: true }, GOODBYE: { skippable: false } },
  transitions: [
    { name: 'start', from: 'INITIALIZED', to: 'HELLO' },
    { name: 'pause', from: 'HELLO', to: 'PAUSE', allowBack: true },
    { name: 'leave', from: 'PAUSE', to: 'GOODBYE' },
    { name: 'complete', from: '*', to: 'COMPLETE' },
  ],
}) {
  onEnterHello() {
    return this.navigateForward(screen('hello', { goOn: () => this.$pause() }));
  }
  onEnterPause() {
    return this.navigateForward(screen('pause', { goOn: () => this.$leave() }));
  }
  onEnterGoodbye() {
    return this.navigateForward(screen('goodbye'));
  }
  /**
   * SKIPPED is declared by `skippable`, so this runs only where that mixin is applied. Completing
   * is what lets the modal close after a skip.
   */
  onEnterSkipped() {
    this.$complete();
  }
}

const phone = takeFlowPhone();
const alerts = jest.mocked(showAlert);
// Calls are counted per test, and `answer` reads the latest one, so none may be left over.
beforeEach(() => alerts.mockClear());

const answer = async (text: string) => {
  // The buttons are the third argument of `showAlert`. A text that no button has presses nothing.
  const buttons = alerts.mock.lastCall?.[2] ?? [];
  buttons.find((button) => button.text === text)?.onPress?.();
  await phone.rest();
};

describe('promptToDismiss', () => {
  const options = { title: 'Really?', cancelText: 'Stay', confirmText: 'Go' };

  it('asks before the flow is closed, by the button or by a step back that leads nowhere', async () => {
    const Flow = applyMixins(TourFSM, [modal, { mixin: promptToDismiss, options }]);
    const flow = Flow.create({ containerId: phone.containerId });
    await flow.$start();
    await phone.press('goOn');
    await phone.goBack();
    expect([phone.route, alerts.mock.calls.length]).toEqual(['hello', 0]);

    // The step back from PAUSE was allowed by `pause`. But `start` has no `allowBack` and `modal`
    // adds no `pop`, so HELLO has no way back and the prompt appears.
    await phone.goBack();
    expect(alerts).toHaveBeenLastCalledWith('Really?', undefined, expect.anything(), expect.anything());
    await answer('Stay');
    expect(phone.modals).toBe(1);

    // While transitions are barred, neither way of closing may open a second alert.
    flow.setCanTransition(false);
    await phone.goBack();
    await phone.pressTopRight();
    expect(alerts).toHaveBeenCalledTimes(1);
    flow.setCanTransition(true);
    await phone.pressTopRight();
    await answer('Go');
    expect([phone.modals, phone.route]).toEqual([0, 'home']);
  });

  it('lets the member go back out of a step without a question', async () => {
    // `modalPush` does not open a modal itself, so the test presents one. Its `allowBack` lets the
    // first screen be popped, which leaves the modal and its own screen in place.
    const { containerId } = await Navigation.present(phone.containerId, screen('modal'));
    const Flow = applyMixins(TourFSM, [modalPush, { mixin: promptToDismiss, options }]);
    await Flow.create({ containerId }).$start();
    await phone.goBack();
    expect([phone.modals, phone.route, alerts.mock.calls.length]).toEqual([1, 'modal', 0]);
  });
});

describe('skippable', () => {
  // A close button would take the place of the skip button.
  class SkippableTourFSM extends extendFSM(skippable(TourFSM), { states: { HELLO: { allowDismiss: false } } }) {}

  it('skips at once, or after a question', async () => {
    const onConfirmSkip = jest.fn();
    const flow = modal(SkippableTourFSM, { skipTitle: 'Skip it?', onConfirmSkip }).create({
      containerId: phone.containerId,
    });
    await flow.$start();
    expect(phone.screen.topBar?.rightButton?.title).toBe('Skip');
    await phone.pressTopRight();
    await answer('Cancel');
    expect([phone.modals, onConfirmSkip.mock.calls.length]).toEqual([1, 0]);
    await phone.pressTopRight();
    // `onConfirmSkip`, `$skip`, the SKIPPED hook and `$complete` run in turn, and the modal closes
    // at the end.
    await answer('Skip');
    expect([phone.modals, onConfirmSkip.mock.calls.length]).toEqual([0, 1]);

    await modal(SkippableTourFSM, { shouldShowSkipPrompt: false }).create({ containerId: phone.containerId }).$start();
    await phone.pressTopRight();
    // Still the two alerts of the first flow; this one skipped without asking.
    expect([phone.modals, alerts.mock.calls.length]).toEqual([0, 2]);
  });

  it('leaves nothing of the close button whose place it takes', async () => {
    // `skippable` comes last, so its button is laid over the one `modal` has set. A field left
    // from that one would break the equality.
    await applyMixins(TourFSM, [modal, skippable]).create({ containerId: phone.containerId }).$start();
    expect(phone.screen.topBar?.rightButton).toEqual({ ...Buttons.skipButton, onPress: expect.any(Function) });
  });
});

it('progress tells the screens of steps how far the flow has come', async () => {
  const flow = modal(progress(TourFSM, { useStepCount: true })).create({ containerId: phone.containerId });
  await flow.$start();
  // PAUSE is excluded, which leaves two steps: HELLO gives 100 * 1 / 2 = 50 and GOODBYE 100 * 2 /
  // 2 = 100. In PAUSE the props are empty.
  expect(phone.screen.passProps).toMatchObject({ progress: 50, stepNumber: 1, totalSteps: 2 });
  await phone.press('goOn');
  expect(phone.screen.passProps?.progress).toBeUndefined();
  await phone.press('goOn');
  expect(phone.screen.passProps).toMatchObject({ progress: 100, stepNumber: 2, totalSteps: 2 });
});

it('valueProps shows its screen before the activation, or leaves it out', async () => {
  class ActivationFSM extends extendFSM(NativeNavigationFSM, { states: { FETCH_TU_ACTIVATION_FSM_QUERY: {} } }) {
    onEnterFetchTuActivationFsmQuery() {
      return this.navigateForward(screen('activation'));
    }
  }
  const Flow = valueProps(modal(ActivationFSM), { screen: screen('good for you') });
  await Flow.create({ containerId: phone.containerId }).startTu();
  await phone.press('skipValueProps');
  await phone.pressTopRight();
  await Flow.create({ containerId: phone.containerId }).skipValueProps();
  expect(phone.seen).toEqual(['home', 'good for you', 'activation', 'home', 'activation']);
});
