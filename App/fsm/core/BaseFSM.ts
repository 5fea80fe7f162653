import { createNamedLogger } from '@/boot/logging';
import { FSM_TYPES, TRANSITION_TYPES, type TransitionType } from './constants';
import type { FsmClass, FsmData, FsmLifecycle, FsmMove, FsmState, FsmTransition } from './types';

const logger = createNamedLogger('fsm/base');

/** The flow can't make this move from where it is; nothing has changed. */
export class RefusedMoveError extends Error {}

/**
 * A flow of several steps: its states, the transitions between them, its data, and a hook for each state.
 * `exampleFlow.test.ts` shows how one is written.
 *
 * A move is made at once; its hooks run right after, in the order of the moves. The promise of a move waits for the
 * entered state's hook, so a leave hook must not wait for a move that it starts.
 */
export class BaseFSM {
  _type: string = FSM_TYPES.BASE;
  /** The flow that runs this one as one of its steps. */
  _embedder?: BaseFSM;
  _states: { INITIALIZED: FsmState; COMPLETE: FsmState } = {
    INITIALIZED: { name: 'INITIALIZED' },
    COMPLETE: { name: 'COMPLETE', active: false },
  };
  _transitions = {};
  /** The flow's own data, without what it reads from the store. */
  _data = {};

  /** Names of the states the flow has been in; the current one is the last. */
  private history = ['INITIALIZED'];
  private canTransition = true;
  private isInitialized = false;
  private waiting: { test: (state: FsmState) => boolean; resolve: (state: FsmState) => void }[] = [];
  /** Settled once the hooks of the latest move have been called. */
  private hooksCalled: Promise<unknown> = Promise.resolve();

  static create<C extends FsmClass>(this: C, data?: FsmData<C>, embedder?: BaseFSM): InstanceType<C> {
    const fsm = new this() as InstanceType<C>;
    fsm._embedder = embedder;
    Object.assign(fsm._data, data);
    fsm.initialize();
    return fsm;
  }

  /** Was the class made with this mixin? */
  static includesMixin(mixin: object): boolean {
    return mixinsOf.get(this) === mixin || (this !== BaseFSM && Object.getPrototypeOf(this).includesMixin(mixin));
  }

  includesMixin(mixin: object) {
    return (this.constructor as FsmClass).includesMixin(mixin);
  }

  /** Runs once the flow has its data and knows its embedder. An override may check them and throw. */
  initialize() {
    const lifecycle = { from: 'INITIALIZED', to: 'INITIALIZED', type: TRANSITION_TYPES.FORWARD };
    this.onEnterState(lifecycle);
    this.onEnterInitialized(lifecycle);
    this.isInitialized = true;
  }

  /** False while the hooks of the very first state run. */
  getIsInitialized() {
    return this.isInitialized;
  }

  // Hooks. Beside these a flow may have, for any state and transition: `onEnterShortSsn` and `onLeaveShortSsn` for
  // SHORT_SSN, `onBeforeStartOver` for `startOver`. An enter hook runs when the flow moves forward; one that also
  // cares about going back is a record of functions: `onEnterShortSsn = { default, back, rewind }`.

  onEnterInitialized(_lifecycle: FsmLifecycle, ..._args: unknown[]): unknown {
    return undefined;
  }

  /** The first entered state's hook waits for what this returns. */
  onLeaveInitialized(_lifecycle: FsmLifecycle, ..._args: unknown[]): unknown {
    return undefined;
  }

  /** Every move, before the hooks of the state entered. */
  onTransition(_lifecycle: FsmLifecycle, ..._args: unknown[]): void {}

  /** Every state, before its own hook. */
  onEnterState(_lifecycle: FsmLifecycle, ..._args: unknown[]): void {}

  // Moves. Each transition of the definition adds one: `$startOver()` for `startOver`.

  /** The flow's own decision: where to go from here. Nothing, or the current state, is no move. */
  getNextMove(..._args: unknown[]): FsmMove | undefined {
    return undefined;
  }

  /** Goes where `getNextMove` says. */
  $performNextTransition(...args: unknown[]) {
    return this.settle(async () => {
      if (!this.canTransition) return;
      const { state, type } = this.getNextMove(...args) ?? {};
      if (type === TRANSITION_TYPES.BACK) return this.transitionBack(...args);
      if (!state || state === this.getCurrentState()) return;
      if (type === TRANSITION_TYPES.REWIND) return this.rewind(state);
      return this.move(state, TRANSITION_TYPES.FORWARD, args, 'performNextTransition');
    });
  }

  /** The member goes back. */
  $back(...args: unknown[]) {
    return this.settle(async () => (this.canTransition ? this.transitionBack(...args) : undefined));
  }

  /** What going back means for this flow. The plain way fails where there is none. */
  async transitionBack(...args: unknown[]): Promise<unknown> {
    const previous = this.getPreviousState();
    if (!previous || !this._getHasValidBackTransition()) throw this.refuse('back');
    if (this.canTransition) return this.move(previous, TRANSITION_TYPES.BACK, args);
  }

  /** Returns to an earlier state, also out of an ended flow. */
  $rewind(state: FsmState) {
    return this.settle(async () => (this.canTransition ? this.rewind(state) : undefined));
  }

  /** Makes one move over all the states that may be passed. */
  $fastForward(...args: unknown[]) {
    return this.settle(async () => {
      const target = this.getFastForwardTarget();
      if (!this.canTransition || target === this.getCurrentState()) return;
      return this.move(target, TRANSITION_TYPES.FORWARD, args, 'fastForward');
    });
  }

  getTransitionsByName(): this['_transitions'] {
    return this._transitions;
  }

  getIsTransitionValid(transition: FsmTransition) {
    return isFrom(transition, this.getCurrentState());
  }

  _getHasValidBackTransition() {
    const current = this.getCurrentState();
    const previous = this.getPreviousState();
    if (!previous) return false;
    return this.listTransitions().some((transition) =>
      transition.type === TRANSITION_TYPES.BACK
        ? isFrom(transition, current) && transition.to === previous.name
        : transition.allowBack && isFrom(transition, previous) && transition.to === current.name,
    );
  }

  /** While false the flow stays where it is, whatever is fired. For the time of a submit. */
  setCanTransition(canTransition: boolean) {
    this.canTransition = canTransition;
  }

  getCanTransition() {
    return this.canTransition;
  }

  // States and data.

  getStates(): this['_states'] {
    return this._states;
  }

  getCurrentState() {
    return this.stateOf(this.history[this.history.length - 1]);
  }

  isInState(state: FsmState) {
    return this.getCurrentState() === state;
  }

  /** The state before the current one, as the member would go back. */
  getPreviousState(): FsmState | undefined {
    return this.history.length > 1 ? this.stateOf(this.history[this.history.length - 2]) : undefined;
  }

  getIsPreviousState(state: FsmState) {
    return this.getPreviousState() === state;
  }

  hasEnteredState(state: FsmState) {
    return this.history.includes(state.name);
  }

  /** The list itself: who shortens it, shortens the way back. */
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
    logger.log(`[${this._type}]`, ...values);
  }

  // Waiting and embedding.

  /** The state in which the flow ends, or has ended. */
  whileActive() {
    return this.waitFor((state) => state.active === false);
  }

  /** The first of these states that the flow is in or comes to. */
  waitForStates(states: readonly FsmState[]) {
    return this.waitFor((state) => states.includes(state));
  }

  /** Makes another flow a step of this one. Start it with a move, and see with `whileActive()` how it ends. */
  embed<C extends FsmClass>(Child: C, data?: FsmData<C>): InstanceType<C> {
    return Child.create(data, this);
  }

  _embedderIncludesMixin(mixin: object) {
    return this._embedder?.includesMixin(mixin) ?? false;
  }

  /** Is it a step of such a flow, or a step of a step? */
  isEmbeddedBy(Flow: FsmClass): boolean {
    return this._embedder !== undefined && (this._embedder instanceof Flow || this._embedder.isEmbeddedBy(Flow));
  }

  /** Adds a layer to the definition; later ones win. `extendFSM` calls it. */
  _extend({ type, data, states = {}, transitions = [] }: FsmPart) {
    if (type) this._type = type;
    Object.assign(this._data, data);
    for (const [name, options] of Object.entries(states)) {
      Object.assign(this._states, { [name]: Object.assign(this.stateOf(name) ?? { name }, options) });
    }
    for (const transition of transitions) {
      Object.assign(this._transitions, { [transition.name]: transition });
      if (transition.type === TRANSITION_TYPES.BACK) continue;
      Object.assign(this, { [`$${transition.name}`]: (...args: unknown[]) => this.fire(transition, args) });
    }
  }

  private fire(transition: FsmTransition, args: unknown[]) {
    return this.settle(async () => {
      if (!this.canTransition) return;
      if (!this.getIsTransitionValid(transition)) throw this.refuse(transition.name);
      return this.move(this.stateOf(transition.to), TRANSITION_TYPES.FORWARD, args, transition.name);
    });
  }

  private async rewind(state: FsmState) {
    const index = this.history.lastIndexOf(state.name, -2);
    if (index < 0) throw this.refuse(`rewind to ${state.name}`);
    return this.move(state, TRANSITION_TYPES.REWIND, [], undefined, index);
  }
}
