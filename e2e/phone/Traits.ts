import type { Disk } from './modules/shell';

/** What a phone is like, and what is on it, when somebody takes it in hand. */
export interface Traits {
  /** Its time, in milliseconds since 1970. */
  now?: number;
  /** What the app has written on another phone. */
  disk?: Disk;
  /** How large the member has set the texts, 1 being usual. */
  textScale?: number;
  /** From and to so many milliseconds, in the phone's time. */
  answersTake?: [number, number];
  /** Decides how long each answer takes. */
  seed?: string;
}
