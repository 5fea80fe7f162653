/*
 * Answers the net worth queries and changes from the member's wealth: real assets, hidden
 * accounts, history and home values. Roots that name an asset look it up through one function that
 * throws a 404 failure, then work on the stored object itself, so their changes last. Linked
 * accounts aren't copied into wealth; only the ids of the hidden ones are kept there, and the
 * account view is built anew for each answer.
 */
import { findHomeValue, findHomeValues, valueOfProperty } from '../../members/homeValues';
import type { Member } from '../../members/member';
import { accountsOf } from '../../members/money';
import {
  type Address,
  balancesOf,
  createReportedAsset,
  createValuedHome,
  FULL_HISTORY_DAYS,
  type HistoryFilter,
  historyOf,
  type ReportedAsset,
  type ValuedHome,
} from '../../members/wealth';
import { failure } from '../failure';
import { withoutGaps } from '../withoutGaps';

interface ById {
  netWorthRealAssetId: string;
}

/**
 * Returns the stored asset, not a copy. The edit and hide roots rely on this, since they write
 * straight into the result.
 */
const findAsset = ({ wealth }: Member, { netWorthRealAssetId }: ById) => {
  const asset = wealth.assets.find(({ id }) => id === netWorthRealAssetId);
  if (!asset) throw failure('real asset not found', { status: 404 });
  return asset;
};

/** A linked account as the net worth sees it. */
const toNetWorthAccount = ({ wealth }: Member, financialAccountId: string) => ({
  id: `net-worth-${financialAccountId}`,
  financialAccountId,
  isHiddenFromNetWorth: wealth.hiddenAccountIds.has(financialAccountId),
});

/**
 * The answer holds the very object that was stored, with the id under which later calls can find
 * it.
 */
const add = (member: Member, asset: ValuedHome | ReportedAsset) => {
  member.wealth.assets.push(asset);
  return { asset };
};

export const netWorthRoots = {
  netWorthBalancesByFinancialDataCategorization: (_: object, { money, wealth }: Member) => balancesOf(money, wealth),
  netWorthAccounts: (_: object, member: Member) => ({
    accounts: accountsOf(member.money).map(({ id }) => toNetWorthAccount(member, id)),
  }),
  // An id that isn't among the member's linked accounts gives a null account, not a failure.
  netWorthAccountByFinancialAccountId: ({ financialAccountId }: { financialAccountId: string }, member: Member) => ({
    account: accountsOf(member.money).some(({ id }) => id === financialAccountId)
      ? toNetWorthAccount(member, financialAccountId)
      : null,
  }),
  updateNetWorthAccountVisibility: (
    args: { netWorthAccountId: string; isHiddenFromNetWorth: boolean },
    member: Member,
  ) => {
    // Undoes the prefix that toNetWorthAccount puts on: net-worth-42 becomes 42, the form in which
    // the set holds ids. Change the prefix in both places together.
    const accountId = args.netWorthAccountId.replace('net-worth-', '');
    // Adding or deleting in a set can be repeated without harm, so sending the same choice twice
    // changes nothing.
    if (args.isHiddenFromNetWorth) member.wealth.hiddenAccountIds.add(accountId);
    else member.wealth.hiddenAccountIds.delete(accountId);
    return { account: toNetWorthAccount(member, accountId) };
  },
  netWorthHistory: (args: { netWorthFilter: HistoryFilter; effectiveDate: string }, { money, wealth }: Member) => ({
    netWorthFilter: args.netWorthFilter,
    history: historyOf(money, wealth, args.netWorthFilter, args.effectiveDate),
  }),
  // The notice shows as long as the member's history is shorter than the full span; at exactly
  // FULL_HISTORY_DAYS it is gone.
  netWorthHistorySnapshotNotification: (_: object, { wealth }: Member) => ({
    showSnapshotNotification: wealth.historyDays < FULL_HISTORY_DAYS,
  }),

  netWorthRealAssets: (_: object, { wealth }: Member) => ({ assets: wealth.assets }),
  netWorthRealAsset: (args: ById, member: Member) => ({ asset: findAsset(member, args) }),
  addNetWorthHomeIntegrated: (
    { address, externalInfo }: { address: Address; externalInfo: ValuedHome['externalInfo'] },
    member: Member,
  ) => add(member, createValuedHome(address, externalInfo)),
  addNetWorthRealAssetSelfReported: (facts: Pick<ReportedAsset, 'type' | 'amount' | 'nickname'>, member: Member) =>
    add(member, createReportedAsset(facts)),
  // The id is split off so that it doesn't become a field of the asset. The time is merged last
  // and moves forward on every edit, even one without changes.
  editNetWorthRealAssetSelfReported: (
    { netWorthRealAssetId, ...changes }: ById & Partial<Pick<ReportedAsset, 'amount' | 'nickname'>>,
    member: Member,
  ) => ({
    asset: Object.assign(findAsset(member, { netWorthRealAssetId }), withoutGaps(changes), {
      lastReportedOrSyncedAt: new Date().toISOString(),
    }),
  }),
  // Hiding isn't a new report of the value, so lastReportedOrSyncedAt stays as it was.
  updateNetWorthRealAssetIsHiddenFromNetWorth: (args: ById & { isHiddenFromNetWorth: boolean }, member: Member) => ({
    asset: Object.assign(findAsset(member, args), { isHiddenFromNetWorth: args.isHiddenFromNetWorth }),
  }),
  deleteNetWorthRealAsset: (args: ById, member: Member) => {
    // Looking the asset up first makes an unknown id fail with 404 instead of reporting success.
    const asset = findAsset(member, args);
    // Puts a new array in place of the old one, so a list read from wealth earlier still holds the
    // asset.
    member.wealth.assets = member.wealth.assets.filter((one) => one !== asset);
    return { success: true };
  },

  netWorthHomeValueResultByAddress: ({ address }: { address: Address }, { wealth }: Member) =>
    findHomeValue(address, wealth),
  netWorthHomeValueResultWithPossibilitiesByAddress: ({ address }: { address: Address }, { wealth }: Member) =>
    findHomeValues(address, wealth),
  // The value follows from the property id alone; the source is only echoed back.
  netWorthHomeValueResultByPropertyId: ({ propertyId, source }: { propertyId: string; source: string }) => ({
    data: { type: 'RESULT', source, propertyId, value: valueOfProperty(propertyId) },
    error: null,
  }),

  /** There is nothing to recommend before a bank is linked. */
  wealthRecommenderUser: (_: object, { id, money, wealth }: Member) => {
    if (money.portals.length === 0) return null;
    // The stored settings use snake_case names. A target of 0 is kept, since only a missing one
    // turns into null, and the warning counts as dismissed only if the stored value is exactly
    // true.
    const { checking_target_balance, savings_target_balance, is_debt_warning_dismissed } = wealth.recommenderUser;
    return {
      id: `wealth-${id}`,
      checkingTargetBalance: checking_target_balance ?? null,
      savingsTargetBalance: savings_target_balance ?? null,
      recommendedChecking: 3000,
      recommendedSavings: 12000,
      isDebtWarningDismissed: is_debt_warning_dismissed === true,
    };
  },
  netWorthRecommendations: () => ({ recommendations: [] }),
  netWorthContributionSummaries: () => ({ contributionSummaries: [] }),
};
