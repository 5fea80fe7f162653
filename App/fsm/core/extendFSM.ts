import type { RootState } from '@/store/state';
import type { BaseFSM } from './BaseFSM';
import type { TRANSITION_TYPES } from './constants';
import type { FsmClass, FsmData, FsmFire, FsmPart, FsmState, FsmStateOptions, FsmTransition } from './types';

/**
 * The base class of a flow: `Base` with more states, transitions and data, all known to the compiler.
 * What is declared again replaces what was there, state flags and data one by one, transitions by name.
 */
export const extendFSM = <
  Base extends FsmClass,
  State extends string = never,
  const Transitions extends readonly FsmTransition<NoInfer<State> | StateOf<Base>>[] = [],
  Data extends object = object,
  StoreData extends object = object,
>(
  Base: Base,
  part: {
    /** The flow's name in logs and messages. */
    type?: string;
    /** Defaults; whoever creates the flow may set others. All flows share them: replace what is in them. */
    data?: Data;
    /** Data that follows the store: read afresh each time. `data` is the flow's own. */
    mapStateToData?: (state: RootState, data: NoInfer<Data> & InstanceType<Base>['_data']) => StoreData;
    states?: Record<State, FsmStateOptions<{ data: NoInfer<Data & StoreData> & InstanceType<Base>['data'] }>>;
    transitions?: Transitions;
  },
) => {
  class Layer extends (Base as typeof BaseFSM) {
    constructor() {
      super();
      this._extend(part as FsmPart);
    }
  }
  // What the constructor adds at run time, the compiler must be told.
  return Layer as unknown as Extended<Base, State, Transitions[number], Data, StoreData>;
};

type StateOf<Base extends FsmClass> = keyof InstanceType<Base>['_states'] & string;

/** A class without its constructor. */
export type Statics<Class> = { [Key in keyof Class]: Class[Key] };

type Extended<
  Base extends FsmClass,
  State extends string,
  Transition extends FsmTransition,
  Data extends object,
  StoreData extends object,
> = Statics<Base> & {
  new (): InstanceType<Base> & {
    _states: Record<State, FsmState>;
    _transitions: { [T in Transition as T['name']]: T };
    _data: Data;
    _storeData: StoreData;
    setData(data: Partial<Data> & FsmData<Base>): void;
  } & Record<`$${Exclude<Transition, { type: typeof TRANSITION_TYPES.BACK }>['name']}`, FsmFire>;
};
