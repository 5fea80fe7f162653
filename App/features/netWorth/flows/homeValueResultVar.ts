import { makeVar } from '@apollo/client';
import type { HomeValue } from 'net-worth/types';
import type {
  NetWorthHomeValuePossibility,
  NetWorthHomeValueResultAddressInput,
  NetWorthHomeValueResultResponseErrorTypeEnum,
} from '@/graphql/generated/schema';

interface HomeValueLookup {
  /** The home to save. */
  result?: HomeValue;
  /** The homes that fit an ambiguous address. */
  possibilities?: readonly NetWorthHomeValuePossibility[];
  addressInput?: NetWorthHomeValueResultAddressInput;
  errorType?: NetWorthHomeValueResultResponseErrorTypeEnum;
}

/**
 * Carries the last lookup from screen to screen while a home is added. Screens read it once: it is emptied when the
 * flow ends, and they are still to be seen while it closes.
 */
export const homeValueResultVar = makeVar<HomeValueLookup>({});
