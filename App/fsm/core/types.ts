import type { RootState } from '@/store/state';
import type { BaseFSM } from './BaseFSM';
import type { TRANSITION_TYPES, TransitionType } from './constants';

/** What a flow says about one of its states. */
export interface FsmStateOptions<Machine = BaseFSM> {
  /** False: entering the state ends the flow. */
  active?: boolean;
  /** Not a step of the progress bar. */
  excludeProgress?: boolean;
  /** False: a fast-forward never goes here. */
  canEnterDuringFastForward?: boolean;
  /** False: a fast-forward stops here. */
  canExitDuringFastForward?: boolean | ((fsm: Machine) => boolean);
  /** False: the state's screen has no button that closes the flow. */
  allowDismiss?: boolean;
  /** False: the state's screen has no skip button. */
  skippable?: boolean;
}

/** A state of one running flow. Compare it with those of `getStates()`. */
export interface FsmState extends FsmStateOptions {
  readonly name: string;
  /** The state has a screen of its own. */
  isNavigationState?: boolean;
  screenId?: string;
}

export interface FsmTransition<State extends string = string> {
  name: string;
  /** "*" is any state. */
  from: State | readonly State[] | '*';
  to: State;
  /** After this transition the member may go back. */
  allowBack?: boolean;
  /** The member may go back from `from` to `to` if that is where they came from. Not fired by name. */
  type?: typeof TRANSITION_TYPES.BACK;
}

/** Where `getNextMove()` sends the flow; forward unless `type` says otherwise. `BACK` needs no state. */
export interface FsmMove {
  state?: FsmState;
  type?: TransitionType;
}

/** What every hook is called with, before the arguments of the firing. */
export interface FsmLifecycle {
  /** Name of the state left. */
  from: string;
  /** Name of the state entered. */
  to: string;
  type: TransitionType;
}

/** Resolves when the entered state's hook has ended, and fails as it fails. */
export type FsmFire = (...args: unknown[]) => Promise<unknown>;

export type FsmClass = typeof BaseFSM;

/** Data that a flow may be created with. */
export type FsmData<C extends FsmClass> = Partial<InstanceType<C>['_data']>;

/** One layer of a flow's definition, as the machine reads it. */
export interface FsmPart {
  type?: string;
  data?: object;
  states?: Record<string, FsmStateOptions<never>>;
  transitions?: readonly FsmTransition[];
  mapStateToData?: (state: RootState, data: never) => object;
}
