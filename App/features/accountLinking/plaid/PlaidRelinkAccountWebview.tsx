/*
 * Asks the back end to reinitialize a portal, then opens the web view with the token and the
 * portal that come back. The pending view stays until that answer is there, because the
 * configuration is built from it.
 */
import { getApolloClient } from '@/graphql/client';
import { ReinitializeFinancialPortalDocument } from '@/graphql/generated/operations';
import type { LinkingPortal } from '../linkingRecords';
import { PlaidLinkPending } from './PlaidLinkPending';
import { PlaidWebview } from './PlaidWebview';
import { PLAID_OAUTH_REDIRECT_URL_BASE } from './plaidAddresses';
import { generatePlaidLinkConfig } from './plaidLinkConfig';
import type { PlaidVariantProps } from './plaidLinkProps';
import { useRequest } from './useRequest';

const reinitialize = async (financialPortalId: string) => {
  const { data } = await getApolloClient().mutate({
    mutation: ReinitializeFinancialPortalDocument,
    variables: { financialPortalId, redirectUri: PLAID_OAUTH_REDIRECT_URL_BASE },
  });
  const { financialPortal: portal, details } = data?.reinitializeFinancialPortal ?? {};
  // A reply without a portal or without a token counts as a failure, which useRequest turns into a
  // pending view with a retry.
  if (!portal || !details?.linkToken) throw new Error('The portal was not reinitialized');
  return { portal, token: details.linkToken };
};

/** A repair has a token of its own, with which Plaid begins at the portal's bank. */
export function PlaidRelinkAccountWebview(props: PlaidVariantProps & { financialPortal: LinkingPortal }) {
  const { financialPortal, environmentConfig, linkWithIAV, onCancel } = props;
  const { answer, hasFailed, retry } = useRequest(() => reinitialize(financialPortal.id));
  if (!answer) return <PlaidLinkPending hasFailed={hasFailed} onRetry={retry} onCancel={onCancel} />;

  const { portal, token } = answer;
  // This token takes the place of the screen's linkToken, and connectInstitution later sends it on
  // from the configuration.
  const config = generatePlaidLinkConfig(environmentConfig, linkWithIAV, token, portal.sourceInstitutionId);
  // The returned portal follows the spread and so replaces the one in the props; the session then
  // reports against it.
  return <PlaidWebview {...props} financialPortal={portal} config={config} />;
}
