import { PlaidWebview } from './PlaidWebview';
import { generatePlaidLinkConfig } from './plaidLinkConfig';
import type { PlaidVariantProps } from './plaidLinkProps';

/** A new link always begins at Plaid's own search. */
export function PlaidLinkAccountWebview(props: PlaidVariantProps) {
  const { environmentConfig, linkWithIAV, linkToken } = props;
  return <PlaidWebview {...props} config={generatePlaidLinkConfig(environmentConfig, linkWithIAV, linkToken)} />;
}
