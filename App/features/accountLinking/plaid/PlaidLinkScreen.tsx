/*
 * Fetches a link token and, if the props name an institution, its portal, then hands over to one
 * of three web views. Both requests start together when the screen first shows, and a pending view
 * stands in until both have answered, with a retry if either fails. Handlers that the caller left
 * out become a simple leaving of the screen, so the web views always receive one for success and
 * for cancel.
 */
import { environment } from '@/constants/environment';
import { getLocalFeatureOverridePropertyValue } from '@/devtools/overrides';
import { getApolloClient } from '@/graphql/client';
import {
  GetFinancialPortalByInstitutionIdDocument,
  GetInitializedLinkTokenDocument,
} from '@/graphql/generated/operations';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { shouldRelinkPortal } from '../public/portalPredicates';
import { PlaidLinkAccountWebview } from './PlaidLinkAccountWebview';
import { PlaidLinkPending } from './PlaidLinkPending';
import { PlaidMigrateAccountWebview } from './PlaidMigrateAccountWebview';
import { PlaidRelinkAccountWebview } from './PlaidRelinkAccountWebview';
import { PLAID_OAUTH_REDIRECT_URL_BASE } from './plaidAddresses';
import { DEFAULT_ENVIRONMENT, ENVIRONMENT_CONFIGURATIONS } from './plaidEnvironments';
import type { PlaidLinkProps } from './plaidLinkProps';
import { useRequest } from './useRequest';

const getEnvironmentConfig = () => {
  const name = getLocalFeatureOverridePropertyValue('PLAID', 'ENVIRONMENT') || environment.PLAID_ENVIRONMENT;
  // An empty override gives way to the built-in setting, and a name that the table doesn't hold
  // ends at the sandbox configuration.
  return ENVIRONMENT_CONFIGURATIONS[String(name)] ?? DEFAULT_ENVIRONMENT;
};

const fetchLinkToken = async (iavEnabled?: boolean) => {
  // The token is neither read from Apollo's cache nor written to it, so a retry asks the server
  // again.
  const { data } = await getApolloClient().query({
    query: GetInitializedLinkTokenDocument,
    variables: { iavEnabled, redirectUri: PLAID_OAUTH_REDIRECT_URL_BASE },
    fetchPolicy: 'no-cache',
  });
  const token = data.initializeLinkToken?.token;
  if (!token) throw new Error('There is no link token');
  return token;
};

const fetchPortal = async (marketplaceInstitutionId?: string) => {
  // Without an id there is nothing to ask, and null lets the choice of web view fall through to a
  // new link.
  if (!marketplaceInstitutionId) return null;
  const { data } = await getApolloClient().query({
    query: GetFinancialPortalByInstitutionIdDocument,
    variables: { marketplaceInstitutionId },
    fetchPolicy: 'network-only',
  });
  return data.financialPortalByInstitutionId;
};

/** Where the member signs in to a bank through Plaid: for a new link, a repair, or a move from Yodlee. */
export function PlaidLinkScreen(props: PlaidLinkProps) {
  const leave = useLeaveScreen();
  const {
    linkWithIAV,
    marketplaceInstitutionId,
    isMigrate,
    onSuccess = leave,
    onCancel = leave,
    onError = leave,
  } = props;
  const { answer, hasFailed, retry } = useRequest(() =>
    Promise.all([fetchLinkToken(linkWithIAV), fetchPortal(marketplaceInstitutionId)]),
  );
  if (!answer) return <PlaidLinkPending hasFailed={hasFailed} onRetry={retry} onCancel={onCancel} />;

  const [linkToken, portal] = answer;
  // The handlers come after the spread; before it, one passed as undefined would overwrite its
  // default.
  const variant = { ...props, onSuccess, onCancel, onError, linkToken, environmentConfig: getEnvironmentConfig() };
  // This is tested before the portal, so a portal in need of repair doesn't divert a move.
  if (isMigrate) return <PlaidMigrateAccountWebview {...variant} />;
  if (portal && shouldRelinkPortal(portal)) return <PlaidRelinkAccountWebview {...variant} financialPortal={portal} />;
  return <PlaidLinkAccountWebview {...variant} />;
}
