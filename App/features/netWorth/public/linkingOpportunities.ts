import type { AccountLinkingOpportunityFieldsFragment } from '@/graphql/generated/operations';

/** Stands for the institution of debts whose lender is not known. @public */
export const UNKNOWN_TRADELINES_KEY_NAME = 'unknown_tradelines';

/** Cards or loans of the member's credit report at one institution. */
export type LinkingOpportunity = AccountLinkingOpportunityFieldsFragment;

/** Under this key a dismissal is stored. All suggestions of a group that have no name share one. */
export const getLinkingOpportunityKey = ({ institutionCanonicalName }: LinkingOpportunity, groupType: string) =>
  `${groupType}+${institutionCanonicalName ?? UNKNOWN_TRADELINES_KEY_NAME}`.toLowerCase();

/** Without those that the member has dismissed, or whose institution they have linked. */
export const getVisibleLinkingOpportunities = (
  opportunities: readonly LinkingOpportunity[] | null | undefined,
  accounts: readonly { financialPortal?: { canonicalInstitutionId?: string | null } | null }[] | null | undefined,
  dismissed: unknown,
  groupType: string,
) =>
  opportunities?.filter((opportunity) => {
    const id = opportunity.institutionCanonicalId;
    const isLinked =
      id != null && accounts?.some(({ financialPortal }) => financialPortal?.canonicalInstitutionId === id);
    return !isLinked && !Object.hasOwn(dismissed ?? {}, getLinkingOpportunityKey(opportunity, groupType));
  });
