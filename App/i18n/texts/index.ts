import { accountLinking } from './accountLinking';
import { accounts } from './accounts';
import { bills } from './bills';
import { cashFlow } from './cashFlow';
import { common } from './common';
import { credit } from './credit';
import { developerMenu } from './developerMenu';
import { home } from './home';
import { marketplace } from './marketplace';
import { netWorth } from './netWorth';
import { profile } from './profile';
import { session } from './session';
import { wallet } from './wallet';

export { IGNORE_STRINGS } from './ignoreStrings';

/**
 * Every English text by key, in a table for each subject. What isn't asked for isn't read: the start needs the first
 * tables alone. A key that ends in `_0` to `_9` or `_plural` is the form of a text for that count. A sentence with a link
 * or a styled phrase in it is cut into pieces, which keep their blanks at the joints.
 */
export const TABLES = [
  () => session,
  () => common,
  () => profile,
  () => credit,
  () => accountLinking,
  () => accounts,
  () => cashFlow,
  () => bills,
  () => netWorth,
  () => marketplace,
  () => home,
  () => wallet,
  () => developerMenu,
] as const;
