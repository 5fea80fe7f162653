import type { Member } from '../../sandbox/members/member';
import type { PhonePage } from '../phone/PhonePage';

interface Way {
  /** Whose copy makes the change, by the sandbox's list of accounts; "sam" when absent. */
  member?: string;
  /** What they have besides. */
  given?(member: Member): unknown;
  /** What follows "quillhaven-app://open/" in the link that opens the first screen. */
  link: string | ((member: Member) => string);
  /** The link to where the change shows; the same when absent. */
  shownAt?: string;
  /** From there to the moment before the change is sent. */
  prepare?(page: PhonePage, member: Member): Promise<void>;
  /** Enters another thing in its place, before it is sent or after that has failed. */
  enterOther?(page: PhonePage): Promise<void>;
  /** The button that sends it, or all that has to be pressed to send it once more. */
  send: string | ((page: PhonePage, member: Member) => Promise<void>);
}

export interface Change extends Way {
  name: string;
}

export const changes: Change[] = [];

/**
 * Something that a member can change, a row of the table:
 *
 *     change('a bill gets another amount', {
 *       link: ({ bills }) => `bill-details?billId=${bills[0].id}`,
 *       prepare: async (page) => {
 *         await press(page, 'Edit');
 *         await enter(page, { Amount: '75.50' });
 *       },
 *       send: 'Save',
 *     });
 */
export const change = (name: string, way: Way) => {
  changes.push({ name, ...way });
};

/** For all of them. */
export const giveWhatIsNeeded = (member: Member, wanted: Change[]) => {
  for (const given of new Set(wanted.map((one) => one.given))) given?.(member);
};
