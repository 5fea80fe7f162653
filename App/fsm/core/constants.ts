/** Which way a move goes. */
export const TRANSITION_TYPES = { FORWARD: 'forward', BACK: 'back', REWIND: 'rewind' } as const;
export type TransitionType = (typeof TRANSITION_TYPES)[keyof typeof TRANSITION_TYPES];
