export { FSM_TYPES } from '@/constants/flowTypes';
export { BaseFSM, RefusedMoveError } from './BaseFSM';
export { TRANSITION_TYPES, type TransitionType } from './constants';
export { extendFSM } from './extendFSM';
export { applyMixins, createMixin } from './mixins';
export { singletonMixin } from './singletonMixin';
export type {
  FsmClass,
  FsmData,
  FsmFire,
  FsmLifecycle,
  FsmMove,
  FsmPart,
  FsmState,
  FsmStateOptions,
  FsmTransition,
} from './types';
