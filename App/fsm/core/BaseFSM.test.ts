/*
 * Pins down the rules of the state machine: which moves are possible, the order of their hooks,
 * going back, rewinding, fast-forwarding, inheritance and mixins. `PhoneFSM` is the common example
 * and writes each hook it runs into `hooks`, while `path` turns the history into one string to
 * compare. A move changes the history as it is fired, but its hooks follow later, so tests await
 * the move before they read `hooks`. Small subclasses override single hooks or declarations for
 * special cases.
 */
import { addCustomErrorHandler, setSystemConsoleEnabled } from '@/boot/logging';
import { untilCalm } from '@/testing/untilCalm';
import { applyMixins, BaseFSM, createMixin, extendFSM, type FsmClass, type FsmMove, singletonMixin } from '.';

// Some cases fail on purpose and would fill the console; handlers added with
// `addCustomErrorHandler` still get the messages.
setSystemConsoleEnabled(false);

/** Asks for a phone number, then for a code. */
class PhoneFSM extends extendFSM(BaseFSM, {
  type: 'Phone',
  data: { hasNumber: false, isVerified: false },
  states: {
    NUMBER: { canExitDuringFastForward: ({ data }) => data.hasNumber },
    CODE: { canExitDuringFastForward: ({ data }) => data.isVerified },
    CANCELED: { active: false, canEnterDuringFastForward: false },
    COMPLETE: {},
  },
  transitions: [
    { name: 'cancel', from: '*', to: 'CANCELED' },
    { name: 'askNumber', from: 'INITIALIZED', to: 'NUMBER' },
    { name: 'askCode', from: ['NUMBER', 'CODE'], to: 'CODE', allowBack: true },
    { name: 'complete', from: 'CODE', to: 'COMPLETE' },
  ],
}) {
  /**
   * The first enter hook writes here during `create`, so it has to run after the constructor has
   * set this field.
   */
  hooks: string[] = [];

  override onEnterState({ to }: { to: string }) {
    // The flow doesn't count as initialized until the hook for its first state has run, hence the
    // two wordings.
    this.hooks.push(this.getIsInitialized() ? `any ${to}` : `first ${to}`);
  }
  override async onLeaveInitialized() {
    // Gives up its turn first, so the expected order holds only if the move waits for this hook
    // before it runs the next.
    await null;
    this.hooks.push('leave INITIALIZED');
  }
  override onTransition({ from, to }: { from: string; to: string }) {
    this.hooks.push(`${from} > ${to}`);
  }
  onBeforeAskNumber() {
    this.hooks.push('before askNumber');
  }
  onEnterNumber(_: object, ...args: unknown[]) {
    // Arguments of the firing come after the first parameter: `$askNumber('a', 1)` records 'number
    // a,1', and no arguments leave 'number ' with its trailing space.
    this.hooks.push(`number ${args.join()}`);
  }
  onBackToNumber() {
    this.hooks.push('back to number');
  }
  onEnterCode() {
    this.hooks.push('code');
  }
  onRewindToCode() {
    this.hooks.push('rewind to code');
  }
}

const path = (fsm: BaseFSM) => fsm.getHistory().join(' ');

describe('a move', () => {
  it('is made at once; its hooks follow in their order with the arguments of the firing', async () => {
    const fsm = PhoneFSM.create();
    expect(fsm.hooks).toEqual(['first INITIALIZED']);
    fsm.hooks = [];
    const move = fsm.$askNumber('a', 1);
    // Read before the await, to show that the history doesn't wait for the hooks.
    expect(path(fsm)).toBe('INITIALIZED NUMBER');
    await move;
    expect(fsm.hooks).toEqual([
      'before askNumber',
      'leave INITIALIZED',
      'INITIALIZED > NUMBER',
      'any NUMBER',
      'number a,1',
    ]);
  });

  it('may start in a hook: its own hooks run after those of the first move', async () => {
    class Hasty extends PhoneFSM {
      override onEnterNumber() {
        // The history gets CODE right here, while the hooks of this second move wait until the
        // present one has finished; so 'number' is recorded before 'NUMBER > CODE'.
        this.$askCode();
        this.hooks.push('number');
      }
    }
    const fsm = Hasty.create();
    await fsm.$askNumber();
    // The promise of the inner move isn't at hand, so this waits for its hooks.
    await untilCalm();
    expect(path(fsm)).toBe('INITIALIZED NUMBER CODE');
    expect(fsm.hooks.slice(-4)).toEqual(['number', 'NUMBER > CODE', 'any CODE', 'code']);
  });

  it('that is not possible changes nothing and harms nobody who does not wait for it', async () => {
    const fsm = PhoneFSM.create();
    // Left without a handler on purpose: its rejection must not surface as an unhandled one.
    fsm.$complete();
    await expect(fsm.$complete()).rejects.toThrow("Phone: can't complete from INITIALIZED");
    await expect(fsm.$back()).rejects.toThrow("can't go back from INITIALIZED");
    // CODE is a declared state, but the flow has not been there, so there is nothing to rewind to.
    await expect(fsm.$rewind(fsm.getStates().CODE)).rejects.toThrow("can't rewind to CODE");
    expect(path(fsm)).toBe('INITIALIZED');
  });

  it('waits for the enter hook and fails with it; other hooks may fail without a stop', async () => {
    class Broken extends PhoneFSM {
      override async onLeaveInitialized() {
        throw new Error('leave');
      }
      override async onEnterCode() {
        throw new Error('no code');
      }
    }
    const fsm = Broken.create();
    await fsm.$askNumber();
    // The enter hook ran although the leave hook before it threw.
    expect(fsm.hooks).toContain('number ');
    await expect(fsm.$askCode()).rejects.toThrow('no code');
    // A failing enter hook doesn't undo the move; the flow stays in CODE.
    expect(path(fsm)).toBe('INITIALIZED NUMBER CODE');
  });

  it('into a step without a hook of its own is logged, but not the way back or the end', async () => {
    const logged: unknown[] = [];
    addCustomErrorHandler((_logger, message) => logged.push(message));
    class Misspelt extends extendFSM(PhoneFSM, {
      states: { SHORT_SSN: {} },
      transitions: [{ name: 'askSsn', from: 'CODE', to: 'SHORT_SSN', allowBack: true }],
    }) {
      /**
       * The hook name is built from SHORT_SSN as `onEnterShortSsn`, so this spelling is not found.
       */
      onEnterShortSSN() {}
    }
    const fsm = Misspelt.create();
    await fsm.$askNumber();
    await fsm.$askCode();
    await fsm.$askSsn();
    await fsm.$back();
    await fsm.$complete();
    // One message for five moves: returning to CODE and reaching COMPLETE lack hooks as well, but
    // neither is reported.
    expect(logged).toEqual(['Phone: SHORT_SSN has no onEnterShortSsn']);
  });

  it('is not made while the flow is locked', async () => {
    const fsm = PhoneFSM.create();
    await fsm.$askNumber();
    await fsm.$askCode();
    fsm.setCanTransition(false);
    // Locked moves resolve without effect; if one were rejected, `Promise.all` would fail the
    // test.
    await Promise.all([fsm.$complete(), fsm.$back(), fsm.$rewind(fsm.getStates().NUMBER), fsm.$fastForward()]);
    expect(path(fsm)).toBe('INITIALIZED NUMBER CODE');
    fsm.setCanTransition(true);
    await fsm.$complete();
    expect(path(fsm)).toBe('INITIALIZED NUMBER CODE COMPLETE');
  });

  it('into the same state runs its hooks again, unless the flow has ended there', async () => {
    const fsm = PhoneFSM.create();
    await fsm.$askNumber();
    await fsm.$askCode();
    // CODE is among its own origins in `askCode`, so this counts as a new entry in the history.
    await fsm.$askCode();
    expect(path(fsm)).toBe('INITIALIZED NUMBER CODE CODE');
    await fsm.$cancel();
    // `cancel` is allowed from anywhere, but CANCELED is not active, so the repetition is ignored
    // without an error.
    await fsm.$cancel();
    expect(path(fsm)).toBe('INITIALIZED NUMBER CODE CODE CANCELED');
  });
});

describe('the way back', () => {
  it('leads over a transition that allows it and runs only the hook for returning', async () => {
    const fsm = PhoneFSM.create();
    await fsm.$askNumber();
    await fsm.$askCode();
    fsm.hooks = [];
    await fsm.$back();
    expect(path(fsm)).toBe('INITIALIZED NUMBER');
    expect(fsm.hooks).toEqual(['CODE > NUMBER', 'any NUMBER', 'back to number']);
    // `askNumber` has no `allowBack`, so the way back ends at NUMBER.
    expect(fsm._getHasValidBackTransition()).toBe(false);
  });

  it('may be declared on its own, and leads only where the flow came from', async () => {
    class LoginFSM extends extendFSM(BaseFSM, {
      states: { SEARCH: {}, DETAILS: {}, LOGIN: {} },
      transitions: [
        { name: 'search', from: 'INITIALIZED', to: 'SEARCH' },
        { name: 'showDetails', from: 'SEARCH', to: 'DETAILS' },
        { name: 'logIn', from: '*', to: 'LOGIN' },
        { name: 'backToSearch', from: 'LOGIN', to: 'SEARCH', type: 'back' },
        { name: 'backToDetails', from: 'LOGIN', to: 'DETAILS', type: 'back' },
      ],
    }) {}
    const fromStart = LoginFSM.create();
    await fromStart.$logIn();
    // Both back transitions start at LOGIN, but the flow came from INITIALIZED, which neither of
    // them leads to.
    expect(fromStart._getHasValidBackTransition()).toBe(false);
    const fromDetails = LoginFSM.create();
    await fromDetails.$search();
    await fromDetails.$showDetails();
    await fromDetails.$logIn();
    await fromDetails.$back();
    // `backToSearch` is declared first, yet DETAILS is chosen because it came directly before
    // LOGIN.
    expect(path(fromDetails)).toBe('INITIALIZED SEARCH DETAILS');
  });

  it('rewinds over several states, also out of the end', async () => {
    const fsm = PhoneFSM.create();
    await fsm.$askNumber();
    await fsm.$askCode();
    await fsm.$complete();
    // Resolves for a flow that has already ended, with the state it ended in.
    expect(await fsm.whileActive()).toBe(fsm.getStates().COMPLETE);

    fsm.hooks = [];
    await fsm.$rewind(fsm.getStates().CODE);
    expect(path(fsm)).toBe('INITIALIZED NUMBER CODE');
    // The hooks see a single step from COMPLETE to CODE, and `onEnterCode` is not run again.
    expect(fsm.hooks).toEqual(['COMPLETE > CODE', 'any CODE', 'rewind to code']);
    // The rewind made the flow active again, so this waits for a new end instead of giving
    // COMPLETE.
    const nextEnd = fsm.whileActive();
    fsm.$cancel();
    expect(await nextEnd).toBe(fsm.getStates().CANCELED);
  });
});

// Without a number the flow stays at NUMBER. With one it lands on CODE and the history skips
// NUMBER, since the whole way is one move. With both it reaches COMPLETE; `cancel` would fit from
// anywhere, but CANCELED refuses entry during a fast-forward.
it.each([
  ['stops where it must', {}, 'INITIALIZED NUMBER'],
  ['passes what is done in one move', { hasNumber: true }, 'INITIALIZED CODE'],
  ['reaches the end, but never by giving up', { hasNumber: true, isVerified: true }, 'INITIALIZED COMPLETE'],
])('a fast-forward %s', async (_, data, expected) => {
  const fsm = PhoneFSM.create(data);
  await fsm.$fastForward();
  expect(path(fsm)).toBe(expected);
  await fsm.$fastForward();
  expect(path(fsm)).toBe(expected);
});

it('asks the flow itself for its next move', async () => {
  class Deciding extends PhoneFSM {
    override getNextMove(move?: FsmMove) {
      // Hands back what it was given, so each row below decides the move itself, and undefined
      // means staying.
      return move;
    }
  }
  const fsm = Deciding.create();
  const { NUMBER, CODE } = fsm.getStates();
  // The rows run in turn on one flow, so each path builds on the one before. Asking for NUMBER
  // while in NUMBER changes nothing, unlike firing a transition into the same state.
  const moves: [FsmMove | undefined, string][] = [
    [undefined, 'INITIALIZED'],
    [{ state: NUMBER }, 'INITIALIZED NUMBER'],
    [{ state: NUMBER }, 'INITIALIZED NUMBER'],
    [{ state: CODE, type: 'forward' }, 'INITIALIZED NUMBER CODE'],
    [{ type: 'back' }, 'INITIALIZED NUMBER'],
    [{ state: CODE }, 'INITIALIZED NUMBER CODE'],
    [{ state: NUMBER, type: 'rewind' }, 'INITIALIZED NUMBER'],
  ];
  for (const [move, expected] of moves) {
    await fsm.$performNextTransition(move);
    expect(path(fsm)).toBe(expected);
  }
});

it('waits for states to come, and not for those that are there', async () => {
  const fsm = PhoneFSM.create();
  const { INITIALIZED, NUMBER, CODE } = fsm.getStates();
  // The present state counts at once, even though CODE stands first in the list.
  expect(await fsm.waitForStates([CODE, INITIALIZED])).toBe(INITIALIZED);
  const next = fsm.waitForStates([CODE, NUMBER]);
  fsm.$askNumber();
  expect(await next).toBe(NUMBER);
});

describe('a derived flow', () => {
  // Here `complete` is declared again with NUMBER as a further origin, and CODE gets a fixed false
  // in place of its check of `isVerified`.
  class StrictPhoneFSM extends extendFSM(PhoneFSM, {
    data: { hasNumber: true, reason: 'fraud' },
    states: { CODE: { canExitDuringFastForward: false } },
    transitions: [{ name: 'complete', from: ['NUMBER', 'CODE'], to: 'COMPLETE' }],
  }) {}

  it('replaces what it declares again and keeps the rest', async () => {
    const fsm = StrictPhoneFSM.create({ isVerified: true });
    // `hasNumber` comes from the derived defaults, `isVerified` from `create`, and `reason` is new
    // in the derived class.
    expect(fsm.data).toEqual({ hasNumber: true, isVerified: true, reason: 'fraud' });
    await fsm.$fastForward();
    // `isVerified` is true, which would have let the parent class go on to COMPLETE.
    expect(path(fsm)).toBe('INITIALIZED CODE');
    expect(fsm.getIsTransitionValid(fsm.getTransitionsByName().complete)).toBe(true);
    await fsm.$complete();
    expect(fsm.getCurrentState().active).toBe(false);
    // The derived default must not leak into the parent's data.
    expect(PhoneFSM.create().data.hasNumber).toBe(false);
  });

  it('knows who embeds it before its first hook runs', () => {
    class Step extends PhoneFSM {
      isInPhone = false;
      override initialize() {
        // Asked before `super.initialize()`, so the link to the embedding flow must already be
        // set. A `StrictPhoneFSM` counts as a `PhoneFSM` here.
        this.isInPhone = this.isEmbeddedBy(PhoneFSM);
        super.initialize();
      }
    }
    const step = StrictPhoneFSM.create().embed(Step, { hasNumber: true });
    expect([step.isInPhone, step.data.hasNumber]).toEqual([true, true]);
    // Looks past the direct parent: the new step sits in `step`, which sits in the strict flow.
    expect(step.embed(Step).isEmbeddedBy(StrictPhoneFSM)).toBe(true);
  });
});

describe('mixins', () => {
  const loud = createMixin(
    (Base: FsmClass) =>
      class extends extendFSM(Base, { data: { mark: '!' } }) {
        say(): string {
          return this.data.mark;
        }
      },
  );
  // The parameter type asks for a base that already has `say`, so `loud` has to lie beneath this
  // mixin.
  const polite = createMixin(
    (Base: ReturnType<typeof loud<typeof BaseFSM>>) =>
      class extends Base {
        override say() {
          return `please${super.say()}`;
        }
      },
  );

  it('lie over each other in the order of the list; their options are data', () => {
    class Speaker extends applyMixins(PhoneFSM, [{ mixin: loud, options: { mark: '?' } }, polite]) {}
    // `polite` comes later in the list and wraps `loud`. The option '?' replaces the default '!',
    // and the '.' given to `create` below replaces both.
    expect(Speaker.create().say()).toBe('please?');
    expect(Speaker.create({ mark: '.' }).say()).toBe('please.');
    expect([Speaker.includesMixin(loud), Speaker.create().includesMixin(polite)]).toEqual([true, true]);
    expect(PhoneFSM.includesMixin(loud)).toBe(false);
  });

  it('applied again take only the new options', () => {
    // A second layer of `polite` would give 'pleaseplease…'; the class is wrapped once and just
    // takes the new mark.
    const Twice = polite(polite(loud(PhoneFSM)), { mark: '…' });
    expect(Twice.create().say()).toBe('please…');
  });

  it('make the one flow of a class when it is first asked for', () => {
    class SessionFSM extends applyMixins(PhoneFSM, [singletonMixin]) {}
    expect(SessionFSM.getIsInstantiated()).toBe(false);
    const session = SessionFSM.getInstance();
    expect(SessionFSM.getInstance()).toBe(session);
    expect([session instanceof SessionFSM, SessionFSM.getIsInstantiated()]).toEqual([true, true]);
  });
});
