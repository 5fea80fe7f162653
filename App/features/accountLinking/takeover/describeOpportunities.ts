/*
 * Turns the unlinked cards and loans of a credit report into one sentence and two analytics
 * attributes. Each list is first reduced to a name, a remainder and a total; from these, tell
 * picks the sentence and nameKinds the kind for analytics. The sentences are joined from
 * translated pieces, each chosen by its own count.
 */
import type { AccountLinkingOpportunityFieldsFragment } from '@/graphql/generated/operations';
import { t } from '@/i18n';

export type Opportunities =
  readonly Pick<AccountLinkingOpportunityFieldsFragment, 'institutionCanonicalName' | 'numberOfAccounts'>[] | null;

/** Only the first institution is named; the others count by their accounts. */
const summarize = (opportunities?: Opportunities) => {
  // A null, missing or empty list leaves first undefined, which ends in no name and zero counts.
  const [first, ...others] = opportunities ?? [];
  const remaining = others.reduce((sum, { numberOfAccounts }) => sum + (numberOfAccounts ?? 0), 0);
  // Juniper with 2 accounts and Meridian with 1 give the name Juniper, a remainder of 1 and a
  // total of 3.
  return { name: first?.institutionCanonicalName ?? '', remaining, total: (first?.numberOfAccounts ?? 0) + remaining };
};

type Summary = ReturnType<typeof summarize>;

/**
 * The count is an amount in three pieces but a switch in the second, where 1 means that both kinds
 * are present. One card and two loans pass 1, 1, 2 and 3.
 */
const tellOfBoth = (cards: Summary, loans: Summary) =>
  t('tuDrivenFdpActivationValuePropsCCsLoans1', { count: cards.total }) +
  t('tuDrivenFdpActivationValuePropsCCsLoans2', { count: cards.total && loans.total ? 1 : 0 }) +
  t('tuDrivenFdpActivationValuePropsCCsLoans3', { count: loans.total }) +
  t('tuDrivenFdpActivationValuePropsCCsLoans4', { count: cards.total + loans.total });

/**
 * The second piece counts the accounts at the other institutions, not the institutions. The name
 * goes in as both bank and lender, so either placeholder is filled.
 */
const tellOfOneKind = (kind: 'CCs' | 'Loans', { name, remaining, total }: Summary) =>
  t(`tuDrivenFdpActivationValueProps${kind}1`, { count: total, bank: name, lender: name }) +
  t(`tuDrivenFdpActivationValueProps${kind}2`, { count: remaining }) +
  t(`tuDrivenFdpActivationValueProps${kind}3`, { count: total });

const tell = (cards: Summary, loans: Summary) => {
  // The sentences for one kind need a name. Accounts without one therefore use tellOfBoth, even
  // when the other kind has none: 12 cards at an unnamed bank pass 12, 0, 0 and 12.
  const lacksName = ({ total, name }: Summary) => total > 0 && !name;
  if ((cards.total && loans.total) || lacksName(cards) || lacksName(loans)) return tellOfBoth(cards, loans);
  if (cards.name) return tellOfOneKind('CCs', cards);
  return loans.name ? tellOfOneKind('Loans', loans) : undefined;
};

/**
 * Goes by the totals, not the names, so cards at an unnamed bank still count as 'cc_only'.
 */
const nameKinds = (cards: Summary, loans: Summary) => {
  if (cards.total) return loans.total ? 'ccs_and_loans' : 'cc_only';
  return loans.total ? 'loans_only' : undefined;
};

/** What the credit report shows that isn't linked: for the member, if there is anything, and for analytics. */
export const describeOpportunities = (cardOpportunities?: Opportunities, loanOpportunities?: Opportunities) => {
  const cards = summarize(cardOpportunities);
  const loans = summarize(loanOpportunities);
  return {
    text: tell(cards, loans),
    attributes: { cc_or_loans_linked: nameKinds(cards, loans), has_clean_bank_name: !!(cards.name || loans.name) },
  };
};
