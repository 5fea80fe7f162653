/*
 * Wraps the details of a linked account in three nested impressions. Two attribute sets are
 * derived from the same account: one describes its connection and institution, the other the
 * account with its visibility and link state. The children are rendered unchanged inside the
 * innermost wrapper.
 */
import type { ReactNode } from 'react';
import { ImpressionWrapper } from '@/components/impressions';
import { shouldRelinkPortal } from '@/features/accountLinking/public/portalPredicates';
import { PageImpression } from '@/navigation/PageImpression';
import { getAccountAttributes, type LinkedAccount } from './describeAccount';

interface Props {
  account: LinkedAccount;
  isHiddenFromNetWorth: boolean;
  children: ReactNode;
}

/** Tells analytics of the page, of the connection and of the account, each inside the one before. */
export function LinkedAccountImpressions({ account, isHiddenFromNetWorth, children }: Props) {
  // An account may come without a portal or institution. The optional chaining below then leaves
  // those attributes undefined, and the impressions are still set up.
  const portal = account.financialPortal;
  const institution = portal?.marketplaceInstitution;
  // Only the second choice: hiding everywhere takes precedence in the visibility attribute. An
  // account with isHidden true reports 'hidden_everywhere' whatever the net worth flag says.
  const visibilityInNetWorth = isHiddenFromNetWorth ? 'hidden_from_net_worth' : 'visible';

  const ofConnection = {
    marketplace_account_aggregation_institution_id: institution?.id,
    source_institution_id: portal?.id,
    debug_institution_name: institution?.name,
    debug_institution_url: institution?.loginUrl,
    account_type: account.type.toLowerCase(),
    account_subtype: account.subtype?.toLowerCase(),
    primary_source: account.primarySource?.toLowerCase(),
    display_type: 'full_screen',
    linking_step: 'connected',
    linking_state: portal?.authState?.toLowerCase(),
    linking_error_code: portal?.errorMessage,
  };
  // The general attributes are spread first, so the keys written after them win if a name occurs
  // twice. The state uses the same predicate that decides on the relink button of the details
  // screen, so analytics and screen agree on what counts as an error.
  const ofAccount = {
    ...getAccountAttributes(account),
    institution_name: institution?.name,
    visibility: account.isHidden ? 'hidden_everywhere' : visibilityInNetWorth,
    state: shouldRelinkPortal(portal) ? 'error' : 'linked',
  };

  return (
    <PageImpression entityName="account_aggregation_account_details">
      <ImpressionWrapper
        eventType="institution_link_impression"
        entityName="institution_linked_details"
        payload={{ element_position: 0, additional_attributes: ofConnection }}
      >
        <ImpressionWrapper
          eventType="net_worth_account_details_impression"
          entityName="institution_linked_details"
          payload={{ additional_attributes: ofAccount }}
        >
          {children}
        </ImpressionWrapper>
      </ImpressionWrapper>
    </PageImpression>
  );
}
