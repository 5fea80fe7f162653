/*
 * Answers the queries about linked banks, called portals here, and carries a link through its
 * life: connecting, refreshing, repairing, migrating and removing it. Most changes are handed to
 * the members' link functions, with the lookups and refusals done here first. A portal goes out
 * through showPortal, which gets the member along with it. The remaining roots search the catalog
 * of institutions and compare the credit report with the banks already linked.
 */
import { findInstitution, type Institution, institutionNamed, institutions } from '../../catalog/institutions';
import { addPortal, connectPortal, findLink, finishMigration, startMigration, unlink } from '../../members/links';
import type { Member } from '../../members/member';
import { type Portal, portalsOf } from '../../members/money';
import { failure } from '../failure';
import { showPortal } from '../linkedAccounts';

const REFRESH_MS = 10_000;
/**
 * Counted from the start of the last refresh, so it also covers the ten seconds that a refresh
 * takes.
 */
const REFRESH_PAUSE_MS = 15 * 60_000;
const TOP_INSTITUTIONS = 12;

interface ById {
  financialPortalId: string;
}

/**
 * Returns the member's stored portal, so a caller that writes to it changes the member. An unknown
 * id throws, which lets callers go on without a check.
 */
const findPortal = ({ money }: Member, id: string): Portal => {
  const portal = money.portals.find((one) => one.id === id);
  if (!portal) throw failure('portal not found', { status: 404 });
  return portal;
};

const showPortals = (_: object, member: Member) => ({
  portals: portalsOf(member.money).map((portal) => showPortal(member, portal)),
});

/**
 * Links a bank anew. Both refusals come before addPortal, so a failed call leaves no half-made
 * portal behind. Only a working link counts as a duplicate: where the existing one is broken, a
 * second portal is added beside it.
 */
const connect = ({ money }: Member, institutionId: unknown): Portal => {
  const institution = findInstitution(institutionId);
  if (!institution)
    throw failure('unknown institution', { status: 412, data: { inner_error: { message: 'invalid entity' } } });
  if (findLink(money, institution)?.authState === 'AUTHENTICATED') {
    throw failure('duplicate institutions linked', { status: 409 });
  }
  // Only who says so repairs the one that doesn't work.
  return connectPortal(money, addPortal(money, institution));
};

/** Two banks of the first aggregator have to move to the second, where only one of them has a known counterpart. */
const adviseOnRepair = ({ primarySource, marketplaceInstitution: { name } }: Portal) => {
  // The source is tested first, so the bank names below matter only for portals of the other
  // aggregator.
  if (primarySource === 'PLAID') return { primaryClientAction: 'FIX' };
  if (name === 'Northlight Savings')
    return { primaryClientAction: 'MIGRATE', recommended: institutionNamed('Northlight Online') };
  return { primaryClientAction: name === 'Granite State Bank' ? 'SEARCH_TO_MIGRATE' : 'LEGACY_FIX' };
};

interface LinkEvent {
  event: string;
  financialPortalId?: string | null;
  sourceInstitutionId?: string | null;
  isMigrate?: boolean | null;
}

/** Accounts of the credit report whose banks aren't linked yet, counted by bank. */
const opportunitiesOf = ({ money, credit }: Member, isCard: boolean) => {
  // The report and the portals share no id, so banks are matched by exact name.
  const linked = new Set(money.portals.map(({ marketplaceInstitution }) => marketplaceInstitution.name));
  // The last comparison splits the accounts in two: with isCard true only cards stay, with false
  // everything but cards. Closed accounts and collections are out in both cases.
  const open = (credit.file?.accounts ?? []).filter(
    ({ institution, kind, isClosed }) =>
      !isClosed && kind !== 'collection' && !linked.has(institution) && (kind === 'card') === isCard,
  );
  // Walking the catalog gives one row per bank with its id and logo. Two open loans at one
  // unlinked bank make a row with numberOfAccounts 2; a count of 0 adds no row, and a bank that
  // the catalog lacks gets none.
  const known = institutions.flatMap(({ id, name, logoUrl }) => {
    const numberOfAccounts = open.filter(({ institution }) => institution === name).length;
    return numberOfAccounts
      ? { institutionCanonicalId: id, institutionCanonicalName: name, institutionLogoUrl: logoUrl, numberOfAccounts }
      : [];
  });
  // Nobody knows who holds a debt in collection.
  const collections = (credit.file?.accounts ?? []).filter(({ kind }) => kind === 'collection' && !isCard);
  // Collections share one row without a bank, and only in the loan list, as isCard empties them
  // for cards.
  return collections.length > 0 ? [...known, { numberOfAccounts: collections.length }] : known;
};

/**
 * The total is counted before the cut: of 40 matches with a limit of 12, 12 are listed and the
 * total says 40.
 */
const listed = (found: Institution[], limit?: number | null) => ({
  institutions: found.slice(0, limit ?? undefined),
  total: found.length,
});

export const portalRoots = {
  financialPortals: showPortals,
  linkedFinancialPortals: showPortals,
  financialPortalById: ({ financialPortalId }: ById, member: Member) =>
    showPortal(member, findPortal(member, financialPortalId)),
  // Asks whether a bank is linked, so an unknown bank or a missing link is a plain null, unlike
  // the lookup by portal id, which throws.
  financialPortalByInstitutionId: (args: { marketplaceInstitutionId: string }, member: Member) => {
    const institution = findInstitution(args.marketplaceInstitutionId);
    const portal = institution && findLink(member.money, institution);
    return portal ? showPortal(member, portal) : null;
  },
  refreshFinancialPortal: ({ financialPortalId }: ById, member: Member) => {
    const portal = findPortal(member, financialPortalId);
    // After a refresh at 12:00 a call at 12:14 is refused, and one at 12:15 goes through.
    if (Date.now() - Date.parse(portal.lastRefreshedAt) < REFRESH_PAUSE_MS) {
      throw failure('provider account state already refreshed recently');
    }
    // Two clocks start here: lastRefreshedAt, as ISO text, holds off the next refresh, and
    // refreshingUntil, in milliseconds, marks this one as running.
    portal.lastRefreshedAt = new Date().toISOString();
    portal.refreshingUntil = Date.now() + REFRESH_MS;
    return showPortal(member, portal);
  },
  deleteFinancialPortal: ({ financialPortalId }: ById, member: Member) => {
    unlink(member.money, findPortal(member, financialPortalId));
    return { success: true };
  },

  reinitializeFinancialPortal: ({ financialPortalId }: ById, member: Member) => {
    const portal = findPortal(member, financialPortalId);
    const { primaryClientAction, recommended } = adviseOnRepair(portal);
    // The advice is laid over a copy, so asking how to repair a portal doesn't change the stored
    // one.
    return {
      financialPortal: showPortal(member, { ...portal, primaryClientAction }),
      details: {
        linkToken: `link-${portal.id}`,
        publicToken: `public-${portal.id}`,
        recommendedInstitutionId: recommended?.id,
        recommendedSourceInstitutionId: recommended?.externalId,
      },
    };
  },
  finishPortalMigration: (
    { financialPortalId, shouldMigrate = true }: ById & { shouldMigrate?: boolean },
    member: Member,
  ) => ({
    portal: showPortal(member, finishMigration(member, findPortal(member, financialPortalId), shouldMigrate)),
  }),
  initializeLinkToken: () => ({ token: `link-${Date.now()}` }),
  publishFinancialDataLinkEvent: (
    { event, financialPortalId, sourceInstitutionId, isMigrate }: LinkEvent,
    member: Member,
  ) => {
    // Other events are acknowledged without touching any link.
    if (event !== 'AUTHENTICATION_SUCCESS') return { success: true, portal: null };
    // A given id has to exist, or this throws; only an event without one leads to a new link
    // below.
    const known = financialPortalId ? findPortal(member, financialPortalId) : undefined;
    // A known portal is either sent into migration towards the named bank or reconnected where it
    // is.
    if (known && isMigrate) startMigration(member.money, known, findInstitution(sourceInstitutionId));
    else if (known) connectPortal(member.money, known);
    // connect runs only when no portal was known, since the right side of ?? is skipped otherwise.
    // Its refusals therefore can't hit a repair.
    return { success: true, portal: showPortal(member, known ?? connect(member, sourceInstitutionId)) };
  },

  // The aggregator filter applies only if the named query starts with the prefix. A blank keyword
  // matches every name.
  institutionsForAccountLinkingByKeyword: ({
    keyword,
    limit,
    namedQuery,
  }: {
    keyword: string;
    limit?: number | null;
    namedQuery?: string | null;
  }) =>
    listed(
      institutions
        .filter(({ aggregatorType }) => !namedQuery?.startsWith('yodlee') || aggregatorType === 'yodlee')
        .filter(({ name }) => name.toLowerCase().includes(keyword.trim().toLowerCase())),
      limit,
    ),
  topInstitutionsForAccountLinking: ({ yodleeOnly }: { yodleeOnly?: boolean | null }) =>
    listed(
      institutions.filter(({ aggregatorType }) => !yodleeOnly || aggregatorType === 'yodlee'),
      TOP_INSTITUTIONS,
    ),
  accountAggregationInstitutionById: (args: { accountAggregationInstitutionId: string }) => ({
    institution: findInstitution(args.accountAggregationInstitutionId) ?? null,
  }),
  accountLinkingOpportunities: (_: object, member: Member) => {
    const creditCardLinkingOpportunities = opportunitiesOf(member, true);
    const loanLinkingOpportunities = opportunitiesOf(member, false);
    const hasAny = creditCardLinkingOpportunities.length + loanLinkingOpportunities.length > 0;
    // Without any portal both kinds of account are still open to linking, hence ALL. With nothing
    // to offer, NONE wins over either value.
    const eligibility = member.money.portals.length === 0 ? 'ALL' : 'CCS_AND_LOANS';
    return {
      eligibility: hasAny ? eligibility : 'NONE',
      creditCardLinkingOpportunities,
      loanLinkingOpportunities,
    };
  },
};
