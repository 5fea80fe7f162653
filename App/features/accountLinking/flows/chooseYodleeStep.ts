import type { ProviderAccountState } from 'auth-tools/linkedAccounts';
import type { ReinitializeFinancialPortalFromYodleeFsmMutation } from '@/graphql/generated/operations';
import type { LinkingInstitution, LinkingPortal } from '../linkingRecords';
import { getIsPortalInError, getIsPortalInMFA } from '../public/portalPredicates';

/** What the member chose on the error screen. */
export interface ErrorResolution {
  isDeleting?: boolean;
  reinitializeFinancialPortalResponse?: ReinitializeFinancialPortalFromYodleeFsmMutation | null;
}

interface Facts {
  institution?: LinkingInstitution | null;
  /** The member's portal there, as the cache has it. */
  portal?: LinkingPortal | null;
  /** The same connection in the store, which hears at once that a form was sent. */
  connectionState?: ProviderAccountState | null;
  /** The institution's login form has been fetched. */
  hasLoginForm: boolean;
  canMoveToPlaid: boolean;
  resolution?: ErrorResolution;
}

const hasFailed = (portal: LinkingPortal) => getIsPortalInError(portal) || !!portal.errorMessage;

const chooseStart = ({ portal, institution }: Facts) => {
  if (!portal) return institution ? 'LOGIN_CREDENTIALS' : 'INSTITUTION_SEARCH';
  if (hasFailed(portal)) return 'ERROR';
  return getIsPortalInMFA(portal) ? 'MFA_VERIFICATION' : undefined;
};

const chooseAfterSearch = ({ portal }: Facts) => {
  if (!portal) return 'LOGIN_CREDENTIALS';
  if (hasFailed(portal)) return 'DUPLICATE_PORTAL_IN_ERROR';
  if (getIsPortalInMFA(portal)) return 'MFA_VERIFICATION';
  return portal.authState === 'AUTHENTICATED' ? 'DUPLICATE_AUTHENTICATED_PORTAL' : undefined;
};

/** The institution hasn't answered yet to the form that was sent. */
export const getIsUnderWay = (state?: ProviderAccountState | null) =>
  state === 'LOGIN_IN_PROGRESS' || state === 'MFA_IN_PROGRESS';

const chooseAfterForm = ({ portal, connectionState }: Facts) => {
  // Until the institution has answered, the portal still tells of the time before the form was sent.
  if (!portal || getIsUnderWay(connectionState)) return undefined;
  if (getIsPortalInMFA(portal)) return 'MFA_VERIFICATION';
  if (hasFailed(portal)) return 'ERROR';
  return portal.authState === 'AUTHENTICATED' ? 'AUTHENTICATED' : undefined;
};

const chooseAfterError = ({ canMoveToPlaid, resolution = {} }: Facts) => {
  const { isDeleting, reinitializeFinancialPortalResponse: response } = resolution;
  if (isDeleting) return 'DELETING_FINANCIAL_PORTAL';
  if (!response) return 'COMPLETE';
  const action = response.reinitializeFinancialPortal?.financialPortal?.primaryClientAction;
  if (!action || action === 'LEGACY_FIX' || !canMoveToPlaid) return 'LOGIN_CREDENTIALS';
  return action === 'MIGRATE' || action === 'SEARCH_TO_MIGRATE' ? 'MIGRATE_TO_PLAID' : undefined;
};

const choose = (state: string, facts: Facts) => {
  switch (state) {
    case 'INITIALIZED':
      return chooseStart(facts);
    case 'INSTITUTION_SEARCH':
      return chooseAfterSearch(facts);
    case 'FETCHING_PROVIDER_DETAILS':
    case 'DUPLICATE_PORTAL_IN_ERROR':
      return 'LOGIN_CREDENTIALS';
    case 'DUPLICATE_AUTHENTICATED_PORTAL':
      return 'RETRY_PLAID_SEARCH';
    case 'LOGIN_CREDENTIALS':
    case 'MFA_VERIFICATION':
      return chooseAfterForm(facts);
    case 'ERROR':
      return chooseAfterError(facts);
    case 'DELETING_FINANCIAL_PORTAL':
      return 'CANCELED';
    case 'AUTHENTICATED':
      return 'COMPLETE';
  }
};

/** Where the linking of an institution through Yodlee goes from a state; nothing while it stays there. */
export const chooseYodleeStep = (state: string, facts: Facts) => {
  const next = choose(state, facts);
  const needsForm = next === 'LOGIN_CREDENTIALS' || next === 'MFA_VERIFICATION';
  return needsForm && !facts.hasLoginForm ? 'FETCHING_PROVIDER_DETAILS' : next;
};
