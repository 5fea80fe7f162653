/*
 * Runs flows on a simulated phone to check how `push`, `modal` and `modalPush` show them and what
 * leaving does to screens and modals. `StepsFSM` shows two screens; `OuterFSM` and `TwoFlowsFSM`
 * embed it, start it and await `whileActive` to choose their next move. The tests press callbacks
 * that the screens were given, then compare the phone's route, modal count and list of seen
 * screens. Where a move can't be awaited, `phone.rest` lets its effects settle first.
 */
import { softSignout } from 'auth-tools/actions';
import { Navigation } from 'shell/navigation';
import { getStore } from '@/boot/getStore';
import { screen, takeFlowPhone } from '@/testing/takeFlowPhone';
import { extendFSM, singletonMixin } from '../core';
import { modal, modalPush, NativeNavigationFSM, push } from '.';

/** Two screens. The second may first wait for a reply. */
class StepsFSM extends extendFSM(NativeNavigationFSM, {
  type: 'Steps',
  data: { name: 'step', reply: undefined as Promise<void> | undefined },
  states: { ONE: {}, TWO: { allowDismiss: false } },
  transitions: [
    { name: 'start', from: 'INITIALIZED', to: 'ONE' },
    { name: 'goOn', from: 'ONE', to: 'TWO', allowBack: true },
    { name: 'complete', from: '*', to: 'COMPLETE' },
  ],
}) {
  /**
   * The name from the data goes into the route, so several copies of this flow can be told apart.
   */
  onEnterOne() {
    return this.navigateForward(screen(`${this.data.name} 1`, { goOn: () => this.$goOn() }));
  }
  async onEnterTwo() {
    // While this waits, the flow is already in TWO but the phone still shows the first screen.
    // Without a reply the await passes at once.
    await this.data.reply;
    return this.navigateForward(screen(`${this.data.name} 2`, { complete: () => this.$complete() }));
  }
}

/** Has a screen of its own and then other steps, and follows their end. */
class OuterFSM extends extendFSM(NativeNavigationFSM, {
  type: 'Outer',
  data: { hasIntro: true },
  states: { INTRO: {}, STEPS: {}, OUTRO: {} },
  transitions: [
    { name: 'backToIntro', from: 'STEPS', to: 'INTRO', type: 'back' },
    { name: 'complete', from: 'OUTRO', to: 'COMPLETE' },
  ],
}) {
  /**
   * Kept after its end, because rewinding to STEPS takes up this same flow again.
   */
  steps?: StepsFSM;
  ends: string[] = [];

  /**
   * Forward moves are chosen here and have no entry in the transitions. With an intro the path is
   * INITIALIZED, INTRO, STEPS, OUTRO; without one, INITIALIZED leads straight to STEPS.
   */
  override getNextMove() {
    const { INITIALIZED, INTRO, STEPS, OUTRO } = this.getStates();
    if (this.isInState(INITIALIZED) && this.data.hasIntro) return { state: INTRO };
    return { state: this.isInState(STEPS) ? OUTRO : STEPS };
  }
  onEnterIntro() {
    return this.navigateForward(screen('intro', { goOn: () => this.$performNextTransition() }));
  }
  async onEnterSteps() {
    // Each entry embeds a fresh flow, so going back to the intro and on again begins with its
    // first screen.
    const steps = this.embed(StepsFSM, { name: 'inner' });
    this.steps = steps;
    steps.$start();
    const end = await steps.whileActive();
    this.ends.push(end.name);
    // Going back out of the first inner screen returns to the intro, and completing leads to the
    // outro. Other ends, such as a dismissal, cause no move here.
    if (end === steps.getStates().NAVIGATION_POP) this.$back();
    if (end === steps.getStates().COMPLETE) this.$performNextTransition();
  }
  /**
   * Runs in place of `onEnterSteps` on a rewind, so the end of the resumed flow is not awaited
   * again and adds nothing to `ends`.
   */
  onRewindToSteps() {
    return this.steps?.$rewind(this.steps.getStates().ONE);
  }
  onEnterOutro() {
    return this.navigateForward(
      screen('outro', { again: () => this.$rewind(this.getStates().STEPS), done: () => this.$complete() }),
    );
  }
}

/** Two flows, one after the other. No way leads back into the first. */
class TwoFlowsFSM extends extendFSM(NativeNavigationFSM, {
  type: 'TwoFlows',
  states: { FIRST: {}, SECOND: {} },
  transitions: [
    { name: 'start', from: 'INITIALIZED', to: 'FIRST' },
    { name: 'goOn', from: 'FIRST', to: 'SECOND' },
  ],
}) {
  /**
   * Goes on after any end of the embedded flow, without looking at which one it was.
   */
  async onEnterFirst() {
    await this.follow('first');
    this.$goOn();
  }
  async onEnterSecond() {
    await this.follow('second');
    // `goOn` doesn't allow going back, so there is no earlier state to return to and this leads
    // out of the whole flow.
    this.$back();
  }
  private follow(name: string) {
    const steps = this.embed(StepsFSM, { name });
    steps.$start();
    return steps.whileActive();
  }
}

const phone = takeFlowPhone();

/**
 * The promise runs its executor at once, so `arrive` is already the real resolver when it is
 * returned.
 */
const pendingReply = () => {
  let arrive = () => {};
  const reply = new Promise<void>((resolve) => {
    arrive = resolve;
  });
  return { reply, arrive };
};

describe('a pushed flow', () => {
  it('ends when the member goes back from its first screen', async () => {
    const flow = push(StepsFSM).create({ containerId: phone.containerId });
    const end = flow.whileActive();
    await flow.$start();
    await phone.press('goOn');
    await phone.goBack();
    // The first step back follows `allowBack` from TWO to ONE; this one has no state left and ends
    // the flow.
    await phone.goBack();
    expect(await end).toBe(flow.getStates().NAVIGATION_POP);
    expect(phone.seen).toEqual(['home', 'step 1', 'step 2', 'step 1', 'home']);
  });

  it('may keep the member', async () => {
    const flow = push(StepsFSM, { allowBack: false }).create({ containerId: phone.containerId });
    await flow.$start();
    expect(phone.screen.topBar?.hideBackButton).toBe(true);
    await phone.goBack();
    expect(phone.route).toBe('step 1');
  });

  it('without a container begins with a new root', async () => {
    const flow = push(StepsFSM).create();
    await flow.$start();
    await phone.press('goOn');
    // Still the last call after the second step: only the first screen makes a new root, and the
    // next one is added to it.
    expect(Navigation.setRoot).toHaveBeenLastCalledWith({
      type: 'stack',
      screens: [expect.objectContaining({ route: 'step 1' })],
    });
    expect(NativeNavigationFSM.getActiveNavigationFSM()).toBe(flow);
  });
});

describe('a flow in a modal', () => {
  it('closes it with its button, or when going back leads nowhere', async () => {
    // Both ways out start from the first screen of a fresh flow, so each round must leave the
    // phone at home for the next.
    for (const leave of [phone.pressTopRight, phone.goBack]) {
      const flow = modal(StepsFSM).create({ containerId: phone.containerId });
      await flow.$start();
      expect(phone.modals).toBe(1);
      await phone.press('goOn');
      // TWO forbids dismissal, which hides the close button there; the step back below reaches a
      // screen that can be closed.
      expect([phone.modals, phone.screen.topBar?.hideDefaultCloseButton]).toEqual([1, true]);
      await phone.goBack();
      await leave();
      expect([phone.modals, phone.route]).toEqual([0, 'home']);
    }
  });

  it('closes it once when it ends, and never one that it did not open', async () => {
    const outer = modal(StepsFSM, { name: 'outer' }).create({ containerId: phone.containerId });
    await outer.$start();
    // Applying `modal` twice still opens one modal, so the count is two with the outer flow's.
    const inner = modal(modal(StepsFSM), { name: 'inner' }).create({ containerId: phone.containerId });
    await inner.$start();
    expect(phone.modals).toBe(2);
    inner.$dismiss();
    // A second close would take the outer flow's modal with it and leave none.
    inner.$dismiss();
    await phone.rest();
    expect([phone.modals, phone.route]).toEqual([1, 'outer 1']);

    const silent = modal(StepsFSM).create({ containerId: phone.containerId });
    // Completes from INITIALIZED, before any screen was shown, so it has no modal of its own to
    // close.
    await silent.$complete();
    await phone.rest();
    expect([phone.modals, phone.route]).toEqual([1, 'outer 1']);

    await phone.press('goOn');
    await phone.press('complete');
    expect([phone.modals, phone.route]).toEqual([0, 'home']);
  });
});

describe('a flow within a flow', () => {
  it('continues in its modal; the member may go back and forth between them', async () => {
    const flow = modal(OuterFSM).create({ containerId: phone.containerId });
    const end = flow.whileActive();
    // Can be awaited because the intro's enter hook ends once its screen is shown.
    await flow.$performNextTransition();
    await phone.press('goOn');
    expect(phone.screen.topBar?.hideBackButton).toBe(false);
    await phone.goBack();
    expect([phone.modals, phone.route]).toEqual([1, 'intro']);
    await phone.press('goOn');
    await phone.press('goOn');
    await phone.press('complete');
    expect(phone.route).toBe('outro');
    // By now the embedded flow has completed; the rewind revives it at its first screen, inside
    // the same modal.
    await phone.press('again');
    expect([phone.route, phone.modals]).toEqual(['inner 1', 1]);
    await phone.pressTopRight();
    expect([phone.modals, phone.route]).toEqual([0, 'home']);
    expect((await end).name).toBe('NAVIGATION_DISMISS');
    // Two entries for three departures: the last followed a rewind, which nobody waits on.
    expect(flow.ends).toEqual(['NAVIGATION_POP', 'COMPLETE']);
  });

  it('opens the modal when it has the first screen, and then has nothing to go back to but the way out', async () => {
    const flow = modal(OuterFSM, { hasIntro: false }).create({ containerId: phone.containerId });
    // Not awaited, since the enter hook of STEPS lasts until the embedded flow ends and the test
    // would hang.
    flow.$performNextTransition();
    await phone.rest();
    expect([phone.modals, phone.route]).toEqual([1, 'inner 1']);
    expect(NativeNavigationFSM.getActiveNavigationFSM()).toBe(flow.steps);
    await phone.goBack();
    // With no intro behind it, going back closes the modal, so the inner flow ends as dismissed
    // and not as popped.
    expect([phone.modals, phone.route, flow.ends]).toEqual([0, 'home', ['NAVIGATION_DISMISS']]);
  });

  it.each([
    ['pushed', push],
    ['in a modal', modalPush],
    ['in a modal of its own', modal],
  ])('takes along the screens of those that have ended when the member goes back out of it, %s', async (_, present) => {
    // `modalPush` needs an open modal, so `start` is 'step 1' in that case and 'home' in the other
    // two.
    if (present === modalPush) await modal(StepsFSM).create({ containerId: phone.containerId }).$start();
    const start = phone.route;
    present(TwoFlowsFSM).create({ containerId: phone.containerId }).$start();
    await phone.rest();
    await phone.press('goOn');
    await phone.press('complete');
    expect(phone.route).toBe('second 1');
    await phone.goBack();
    // The screens of the first flow lie between these two, yet none of them shows on the way out.
    expect(phone.seen.slice(-2)).toEqual(['second 1', start]);
  });

  it('is pushed outside of modals', async () => {
    const flow = push(OuterFSM).create({ containerId: phone.containerId });
    await flow.$performNextTransition();
    await phone.press('goOn');
    // The outer flow embeds plain `StepsFSM`; embedding adds the way of showing that suits the
    // place.
    expect(flow.steps?.includesMixin(push)).toBe(true);
    await phone.press('goOn');
    await phone.press('complete');
    await phone.press('done');
    // The flow is complete but its last screen stays, as a pushed flow has no modal to close.
    expect([phone.modals, phone.route]).toEqual([0, 'outro']);
  });
});

it('refuses a flow that can not be shown where it is started', async () => {
  const { containerId } = phone;
  // Returns a function, so that `toThrow` can make the call and catch the error.
  const start = (Flow: typeof StepsFSM) => () => Flow.create({ containerId });
  expect(start(StepsFSM)).toThrow(
    'Attempted to create StepsFSM that does not use any of the push, modal or modalPush mixins',
  );
  expect(start(push(modal(StepsFSM)))).toThrow('StepsFSM that uses multiple navigation mixins');
  expect(start(singletonMixin(push(StepsFSM)))).toThrow('Attempted to embed singleton mixin in navigation StepsFSM');
  expect(start(modalPush(StepsFSM))).toThrow(
    'Attempted to embed modal push mixin StepsFSM within a non-modal FSM. Please use the push mixin.',
  );
  const outer = start(modal(StepsFSM))();
  // Refused although `outer` hasn't started: its mixin is enough, with no modal open yet.
  expect(() => outer.embed(modal(StepsFSM))).toThrow(
    'Attempted to embed modal mixin StepsFSM within an already modal FSM.',
  );
  await outer.$start();
  // From here the modal is open, so the same container refuses `push` and accepts the `modalPush`
  // that it refused above.
  expect(start(push(StepsFSM))).toThrow(
    'Attempted to embed push mixin StepsFSM within an already modal FSM. Please use the modalPush mixin.',
  );
  expect(start(modalPush(StepsFSM))).not.toThrow();
});

it('still knows a modal for one when the session has been renewed in it', async () => {
  await modal(StepsFSM).create({ containerId: phone.containerId }).$start();
  getStore().dispatch(softSignout());
  // Would throw as pushed outside a modal if the sign-out had made the flow forget where it is.
  const flow = modalPush(StepsFSM, { name: 'renewed' }).create({ containerId: phone.containerId });
  await flow.$start();
  expect([phone.modals, phone.route]).toEqual([1, 'renewed 1']);
  await phone.goBack();
  expect([phone.modals, phone.route]).toEqual([1, 'step 1']);
});

// Each row gives how the member leaves, what happens after the late reply, and the one screen
// expected to follow 'step 1'.
it.each([
  ['closed the flow', phone.pressTopRight, phone.rest, 'home'],
  [
    'logged out, which is no failure',
    () => Navigation.setRoot({ type: 'stack', screens: [screen('sign in')] }),
    phone.rest,
    'sign in',
  ],
  ['gone back, and may go on again', phone.goBack, () => phone.press('goOn'), 'step 2'],
])('a reply that comes late shows nothing when the member has %s', async (_, leave, goOn, end) => {
  const { reply, arrive } = pendingReply();
  const flow = modal(StepsFSM, { reply }).create({ containerId: phone.containerId });
  await flow.$start();
  await phone.press('goOn');
  await leave();
  // The logout row sets a root itself; clearing here leaves just the calls that the late reply
  // might cause.
  jest.mocked(Navigation.setRoot).mockClear();
  arrive();
  await phone.rest();
  expect(Navigation.setRoot).not.toHaveBeenCalled();
  await goOn();
  // In the last row the flow enters TWO twice, but 'step 2' appears once: the abandoned entry
  // shows nothing, and the new one finds the reply already there.
  expect(phone.seen).toEqual(['home', 'step 1', end]);
  expect(phone.failures).toEqual([]);
});
