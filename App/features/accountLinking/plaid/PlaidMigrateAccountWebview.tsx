import { PlaidWebview } from './PlaidWebview';
import { generatePlaidLinkConfig } from './plaidLinkConfig';
import type { PlaidVariantProps } from './plaidLinkProps';

/** A move from Yodlee begins at the institution that the server recommends, if there is one. */
export function PlaidMigrateAccountWebview(props: PlaidVariantProps) {
  const { environmentConfig, linkWithIAV, linkToken, migrateToExternalInstitutionId } = props;
  const config = generatePlaidLinkConfig(environmentConfig, linkWithIAV, linkToken, migrateToExternalInstitutionId);
  return <PlaidWebview {...props} isMigrate config={config} />;
}
