import type { Member } from '../../members/member';
import { accountRoots } from './accounts';
import { memberRoots } from './member';
import { transactionRoots } from './transactions';

/** Who answers which root field of the schema. */
export const roots: Record<string, (args: never, member: Member) => unknown> = {
  ...memberRoots,
  ...accountRoots,
  ...transactionRoots,
};
