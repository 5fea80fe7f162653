import { event } from '../defineEvent';

/** The first look at the credit score. */
export const MOMENT_OF_DELIGHT = {
  VIEWED_SCORE: event('Saw the new credit score'),
  PRESSED_LINKED_ACCOUNTS: event('Went on to link accounts'),
  PRESSED_SKIP: event('Went on without linking accounts'),
  PRESSED_BACK: event('Went back'),
};
