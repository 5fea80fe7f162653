import type { Member } from '../../members/member';
import { accountRoots } from './accounts';
import { creditRoots } from './credit';
import { insightRoots } from './insights';
import { marketplaceRoots } from './marketplace';
import { memberRoots } from './member';
import { netWorthRoots } from './netWorth';
import { portalRoots } from './portals';
import { transactionRoots } from './transactions';
import { walletRoots } from './wallet';

/** Who answers which root field of the schema. */
export const roots: Record<string, (args: never, member: Member) => unknown> = {
  ...memberRoots,
  ...creditRoots,
  ...insightRoots,
  ...accountRoots,
  ...portalRoots,
  ...transactionRoots,
  ...netWorthRoots,
  ...walletRoots,
  ...marketplaceRoots,
};
