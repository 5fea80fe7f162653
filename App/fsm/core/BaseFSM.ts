import { createNamedLogger } from '@/boot/logging';
import { FSM_TYPES } from '@/constants/flowTypes';
import { pascalCase } from '@/formatters/letterCase';
import { TRANSITION_TYPES, type TransitionType } from './constants';
import type { FsmClass, FsmData, FsmLifecycle, FsmMove, FsmPart, FsmState, FsmTransition } from './types';

const logger = createNamedLogger('fsm/base');

/** The flow can't make this move from where it is. Nothing has changed. */
export class RefusedMoveError extends Error {}

/**
 * A flow of several steps: its states, the transitions between them, its data, and hooks for what happens on the way.
 * `../base/exampleFlow.test.ts` shows how one is written.
 *
 * A move is made at once; its hooks run right after, in the order of the moves. The promise of a move waits for the
 * hook of the state entered, which may run a whole other flow. A hook of the state left must not wait for a move.
 */
export class BaseFSM {
  static _mixins: readonly object[] = [];

  _type: string = FSM_TYPES.BASE;
  /** The flow that has this one as a step. */
  _embedder?: BaseFSM;
  _states: { INITIALIZED: FsmState; COMPLETE: FsmState } = {
    INITIALIZED: { name: 'INITIALIZED' },
    COMPLETE: { name: 'COMPLETE', active: false },
  };
  _transitions = {};
  /** The flow's own data; `data` may hold more. */
  _data = {};

  private readonly history = ['INITIALIZED'];
  private canTransition = true;
  private isInitialized = false;
  private waiting: { isAwaited: (state: FsmState) => boolean; resolve: (state: FsmState) => void }[] = [];
  private hooksOfLastMove: Promise<unknown> = Promise.resolve();

  /** Makes a flow in its first state. Start it with a move. */
  static create<C extends FsmClass>(this: C, data?: FsmData<C>, embedder?: BaseFSM): InstanceType<C> {
    const fsm = new this();
    fsm._embedder = embedder;
    Object.assign(fsm._data, data);
    fsm.initialize();
    return fsm as InstanceType<C>;
  }

  static includesMixin(mixin: object) {
    // biome-ignore lint/complexity/noThisInStatic: each derived class has its own mixins
    return this._mixins.includes(mixin);
  }

  includesMixin(mixin: object) {
    return (this.constructor as FsmClass).includesMixin(mixin);
  }

  /** Runs when the flow has its data and knows its embedder. An override may check them first, and throw. */
  initialize() {
    const lifecycle = { from: 'INITIALIZED', to: 'INITIALIZED', type: TRANSITION_TYPES.FORWARD };
    this.runHook('onEnterState', lifecycle);
    this.runHook('onEnterInitialized', lifecycle);
    this.isInitialized = true;
  }

  /** False while the hooks of the first state run. */
  getIsInitialized() {
    return this.isInitialized;
  }

  // Hooks are methods named after what happens, each called with a lifecycle record and the arguments of the move:
  // `onEnterShortSsn` when the flow moves on to SHORT_SSN, `onBackToShortSsn` and `onRewindToShortSsn` when it returns
  // there (its screen still stands), `onLeaveShortSsn`, and `onBeforeStartOver` for the transition `startOver`.

  onEnterInitialized(_lifecycle: FsmLifecycle, ..._args: unknown[]): unknown {
    return undefined;
  }

  onLeaveInitialized(_lifecycle: FsmLifecycle, ..._args: unknown[]): unknown {
    return undefined;
  }

  /** Runs on every move, before the hooks of the state entered. */
  onTransition(_lifecycle: FsmLifecycle, ..._args: unknown[]): unknown {
    return undefined;
  }

  /** Runs for every state, before its own hook. */
  onEnterState(_lifecycle: FsmLifecycle, ..._args: unknown[]): unknown {
    return undefined;
  }

  /** The flow's own decision where to go from here. Nothing, or the current state, is no move. */
  getNextMove(..._args: unknown[]): FsmMove | undefined {
    return undefined;
  }

  /** Goes where `getNextMove` says. */
  $performNextTransition(...args: unknown[]) {
    return this.fire(async () => {
      const { state, type = TRANSITION_TYPES.FORWARD } = this.getNextMove(...args) ?? {};
      if (type === TRANSITION_TYPES.BACK) return this.transitionBack(...args);
      if (!state || this.isInState(state)) return;
      return type === TRANSITION_TYPES.REWIND ? this.rewind(state) : this.move(state, { type, args });
    });
  }

  $back(...args: unknown[]) {
    return this.fire(async () => this.transitionBack(...args));
  }

  /** What going back means. Here: to the previous state, or a `RefusedMoveError` where the flow has no way back. */
  async transitionBack(...args: unknown[]): Promise<unknown> {
    const previous = this.getPreviousState();
    if (!previous || !this._getHasValidBackTransition()) throw this.refuse('go back');
    return this.move(previous, { type: TRANSITION_TYPES.BACK, args, at: this.history.length - 2 });
  }

  /** Returns to an earlier state, such as `getPreviousState()`, also when the flow has ended. */
  $rewind(state: FsmState | undefined) {
    return this.fire(async () => this.rewind(state));
  }

  /** Passes all states that may be passed, in one move. */
  $fastForward(...args: unknown[]) {
    return this.fire(async () => {
      const state = this.getFastForwardTarget();
      if (!this.isInState(state)) return this.move(state, { type: TRANSITION_TYPES.FORWARD, args });
    });
  }

  /** Closes the modal that the flow is in. Only flows in a modal have it. */
  $dismiss?(...args: unknown[]): Promise<unknown>;

  getTransitionsByName(): this['_transitions'] {
    return this._transitions;
  }

  getIsTransitionValid(transition: FsmTransition) {
    return leaves(transition, this.getCurrentState());
  }

  _getHasValidBackTransition() {
    const current = this.getCurrentState();
    const previous = this.getPreviousState();
    if (!previous) return false;
    return this.listTransitions().some((transition) =>
      transition.type === TRANSITION_TYPES.BACK
        ? leaves(transition, current) && transition.to === previous.name
        : transition.allowBack && leaves(transition, previous) && transition.to === current.name,
    );
  }

  /** While false, nothing that is fired moves the flow: for the time of a submit. */
  setCanTransition(canTransition: boolean) {
    this.canTransition = canTransition;
  }

  getCanTransition() {
    return this.canTransition;
  }

  getStates(): this['_states'] {
    return this._states;
  }

  getCurrentState() {
    return this._getState(this.history[this.history.length - 1]);
  }

  isInState(state: FsmState) {
    return this.getCurrentState() === state;
  }

  /** The state from which the flow came to the current one; none at the start. */
  getPreviousState(): FsmState | undefined {
    return this.history.length > 1 ? this._getState(this.history[this.history.length - 2]) : undefined;
  }

  getIsPreviousState(state: FsmState) {
    return this.getPreviousState() === state;
  }

  hasEnteredState(state: FsmState) {
    return this.history.includes(state.name);
  }

  /** Names of the states on the way to the current one, which is the last. The list itself: shorten it with care. */
  getHistory() {
    return this.history;
  }

  get data(): this['_data'] {
    return this._data;
  }

  setData(data: Record<string, never>) {
    Object.assign(this._data, data);
  }

  log(...values: unknown[]) {
    logger.log(...values);
  }

  /** The state in which the flow ends, or has ended. */
  whileActive() {
    return this.waitUntil((state) => state.active === false);
  }

  /** The first of these states that the flow is in, or comes to. */
  waitForStates(states: readonly FsmState[]) {
    return this.waitUntil((state) => states.includes(state));
  }

  /** Makes a flow that is a step of this one. Start it with a move; `whileActive()` says how it ended. */
  embed<C extends FsmClass>(Child: C, data?: FsmData<C>): InstanceType<C> {
    return Child.create(data, this);
  }

  _embedderIncludesMixin(mixin: object) {
    return this._embedder?.includesMixin(mixin) ?? false;
  }

  /** Also when flows stand between them. */
  isEmbeddedBy(Flow: FsmClass): boolean {
    const embedder = this._embedder;
    return embedder instanceof Flow || (this._embedder?.isEmbeddedBy(Flow) ?? false);
  }

  /** Adds to the definition; what comes later wins. Only `extendFSM` calls it. */
  _extend({ type, data, states = {}, transitions = [] }: FsmPart) {
    if (type) this._type = type;
    Object.assign(this._data, data);
    for (const [name, options] of Object.entries(states)) {
      Object.assign(this._states, { [name]: Object.assign(this._getState(name) ?? { name }, options) });
    }
    for (const transition of transitions) {
      const { name, to, type: direction } = transition;
      Object.assign(this._transitions, { [name]: transition });
      if (direction === TRANSITION_TYPES.BACK) continue;
      const fire = (...args: unknown[]) =>
        this.fire(async () => {
          if (!this.getIsTransitionValid(transition)) throw this.refuse(name);
          const state = this._getState(to);
          const hasEndedThere = state.active === false && this.isInState(state);
          if (!hasEndedThere) return this.move(state, { type: TRANSITION_TYPES.FORWARD, args, name });
        });
      Object.assign(this, { [`$${name}`]: fire });
    }
  }

  /** Nobody has to wait for a move: its failure is logged here, and still reaches those who do. */
  private fire(makeMove: () => Promise<unknown>): Promise<unknown> {
    if (!this.canTransition) return Promise.resolve();
    const move = makeMove();
    move.catch((error: unknown) => {
      if (error instanceof RefusedMoveError) logger.warn(error.message);
      else logger.error(`${this._type}: a step failed`, error);
    });
    return move;
  }

  private refuse(move: string) {
    return new RefusedMoveError(`${this._type}: can't ${move} from ${this.getCurrentState().name}`);
  }

  private async rewind(state?: FsmState) {
    const at = state ? this.history.lastIndexOf(state.name, -2) : -1;
    if (!state || at < 0) throw this.refuse(`rewind to ${state?.name ?? 'nothing'}`);
    return this.move(state, { type: TRANSITION_TYPES.REWIND, args: [], at });
  }

  /** `at` is the new state's place in the history; what stood there and after it is forgotten. */
  private async move(to: FsmState, { type, args, name, at = this.history.length }: Move) {
    const lifecycle = { from: this.getCurrentState().name, to: to.name, type };
    this.log(`${this._type}: ${lifecycle.from} > ${to.name}`);
    this.history.splice(at, Number.POSITIVE_INFINITY, to.name);
    const reached = this.waiting.filter(({ isAwaited }) => isAwaited(to));
    this.waiting = this.waiting.filter((waiting) => !reached.includes(waiting));

    const hooks = this.hooksOfLastMove.then(() => this.callHooks(lifecycle, args, name));
    this.hooksOfLastMove = hooks;
    const { entered } = await hooks;
    for (const { resolve } of reached) resolve(to);
    return entered;
  }

  /** Waits for all hooks but the last, whose promise it hands on. */
  private async callHooks(lifecycle: FsmLifecycle, args: unknown[], transition?: string) {
    const hooks = [`onLeave${pascalCase(lifecycle.from)}`, 'onTransition', 'onEnterState'];
    if (transition) hooks.unshift(`onBefore${transition[0].toUpperCase()}${transition.slice(1)}`);
    for (const hook of hooks) await this.runHook(hook, lifecycle, args);
    const enterHook = `${ENTER_HOOKS[lifecycle.type]}${pascalCase(lifecycle.to)}`;
    // Where the flow goes back to, the screen still stands; where it ends, there may be nothing to do.
    const isNeeded = lifecycle.type === TRANSITION_TYPES.FORWARD && this._getState(lifecycle.to).active !== false;
    if (isNeeded && !(enterHook in this)) logger.error(`${this._type}: ${lifecycle.to} has no ${enterHook}`);
    return { entered: this.callHook(enterHook, lifecycle, args) };
  }

  /** A hook that fails is no reason to get stuck. */
  private async runHook(name: string, lifecycle: FsmLifecycle, args: unknown[] = []) {
    try {
      await this.callHook(name, lifecycle, args);
    } catch (error) {
      logger.error(`${this._type}: ${name} failed`, error);
    }
  }

  private async callHook(name: string, lifecycle: FsmLifecycle, args: unknown[]): Promise<unknown> {
    const hook: unknown = Reflect.get(this, name);
    return typeof hook === 'function' ? hook.call(this, lifecycle, ...args) : undefined;
  }

  private getFastForwardTarget() {
    const passed = [this.getCurrentState()];
    for (;;) {
      const state = passed[passed.length - 1];
      const next = this.getMayPass(state)
        ? this.listTransitions()
            .filter((transition) => transition.type !== TRANSITION_TYPES.BACK && leaves(transition, state))
            .map((transition) => this._getState(transition.to))
            .find((target) => target.canEnterDuringFastForward !== false && !passed.includes(target))
        : undefined;
      if (!next) return state;
      passed.push(next);
    }
  }

  private getMayPass({ active, canExitDuringFastForward }: FsmState) {
    if (active === false) return false;
    return typeof canExitDuringFastForward === 'function'
      ? canExitDuringFastForward(this)
      : canExitDuringFastForward !== false;
  }

  private waitUntil(isAwaited: (state: FsmState) => boolean) {
    const current = this.getCurrentState();
    if (isAwaited(current)) return Promise.resolve(current);
    return new Promise<FsmState>((resolve) => this.waiting.push({ isAwaited, resolve }));
  }

  _getState(name: string): FsmState {
    const states: Record<string, FsmState> = this._states;
    return states[name];
  }

  private listTransitions(): FsmTransition[] {
    return Object.values(this._transitions);
  }
}

interface Move {
  type: TransitionType;
  args: unknown[];
  name?: string;
  at?: number;
}

const ENTER_HOOKS = { forward: 'onEnter', back: 'onBackTo', rewind: 'onRewindTo' } as const;

const leaves = ({ from }: FsmTransition, { name }: FsmState) => from === '*' || [from].flat().includes(name);
