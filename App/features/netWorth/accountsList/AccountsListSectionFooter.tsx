/*
 * Picks what stands below a group's accounts from its type, its number of accounts and its texts.
 */
import { AccountsListLinkingOpportunitiesSection } from './AccountsListLinkingOpportunitiesSection';
import type { SectionEdgeProps } from './AccountsListSectionHeader';
import { LinkAnotherRow } from './LinkAnotherRow';
import { ListImpression } from './ListImpression';

/** What the member could link to a group: suggestions if there are any, else a plain link. */
export function AccountsListSectionFooter({ group, sectionIndex, impression, onPressLink }: SectionEdgeProps) {
  const { groupTitle, type, accounts, linkingOpportunities, linkAnotherAccountText } = group;
  // Suggestions are drawn for these two types alone, with or without accounts; other types go on
  // to the plain link.
  if (linkingOpportunities?.length && (type === 'CREDIT_CARDS' || type === 'LOANS')) {
    return (
      <AccountsListLinkingOpportunitiesSection
        linkingOpportunities={linkingOpportunities}
        type={type}
        index={linkingOpportunities.length}
        sectionIndex={sectionIndex}
        hasAccounts={accounts.length > 0}
      />
    );
  }
  // An empty group without suggestions has its link in the header, so it gets none here.
  if (accounts.length === 0 || !linkAnotherAccountText) return null;
  // The link's index is the number of accounts: after three of them it reports 3.
  return (
    <ListImpression
      groupTitle={groupTitle}
      index={accounts.length}
      sectionIndex={sectionIndex}
      analyticsConfig={impression}
      attributes={{ cta_location: 'section_footer' }}
    >
      <LinkAnotherRow text={linkAnotherAccountText} onPress={onPressLink} />
    </ListImpression>
  );
}
