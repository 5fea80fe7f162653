import type { ValueOf } from '@/constants/ValueOf';

/** Which way a move goes. */
export const TRANSITION_TYPES = { FORWARD: 'forward', BACK: 'back', REWIND: 'rewind' } as const;
export type TransitionType = ValueOf<typeof TRANSITION_TYPES>;
