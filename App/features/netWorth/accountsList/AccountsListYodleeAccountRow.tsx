/*
 * Draws a linked account, in either of two shapes, as a row of the accounts list. The account is
 * first brought to one set of facts, so the rest needs no case for the shapes. Its portal is then
 * looked up in the Apollo cache by id, and the portal's state gives the row its status and logo.
 * ListImpression reports the facts and AccountsListFinancialDataRow shows them.
 */
import {
  getAccountDisplayName,
  getFormattedAccountBalance,
  getFormattedAccountBalanceYodlee,
} from '@/features/accountLinking/public/accountDisplay';
import { getSubAccountOverviewLogo } from '@/features/accountLinking/public/institutionLogos';
import { getIsPortalLinkingOrRefreshing, shouldRelinkPortal } from '@/features/accountLinking/public/portalPredicates';
import { formatLastUpdatedDateRealTime } from '@/formatters';
import { snakeCase } from '@/formatters/letterCase';
import { useGetAccountsListYodleeAccountRowDataQuery } from '@/graphql/generated/hooks';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import type { LegacyAccount, ListedAccount } from '../public/accountGroups';
import { getCategoryAttributes } from '../public/getCategoryAttributes';
import { getDaysSince } from '../tracking';
import { AccountsListFinancialDataRow } from './AccountsListFinancialDataRow';
import { Status } from './AccountsListRow';
import { ListImpression, type ListPlace } from './ListImpression';

/** The same facts of both shapes of account. */
const describe = (account: ListedAccount | LegacyAccount) =>
  '_isHiddenFromNetWorth' in account
    ? {
        portalId: account.financialPortal?.id,
        institution: account.financialPortal?.marketplaceInstitution?.name,
        name: account.name,
        mask: account.mask,
        updatedAt: account.lastSyncedAt,
        balance: getFormattedAccountBalance(account),
        isHiddenEverywhere: !!account.isHidden,
        isHiddenFromNetWorth: account._isHiddenFromNetWorth,
        categories: getCategoryAttributes(account),
      }
    : {
        portalId: account.provider_account_state_id,
        institution: account.provider_name,
        name: account.account_name,
        mask: account.account_number_last_4,
        updatedAt: account.last_refreshed,
        balance: getFormattedAccountBalanceYodlee(account),
        isHiddenEverywhere: account.qh_enabled === false,
        isHiddenFromNetWorth: !!account.isHiddenFromNetWorth,
      };

/** A linked account. Its status is that of its institution. */
export function AccountsListYodleeAccountRow({
  account,
  ...place
}: ListPlace & { account: ListedAccount | LegacyAccount }) {
  const { push } = useNavigate();
  // The presence of the key '_isHiddenFromNetWorth' tells the shapes apart, so a value of false
  // still means ListedAccount. For the other shape qh_enabled must be exactly false to hide the
  // account everywhere; undefined doesn't. That shape has no categories, and spreading undefined
  // below adds nothing.
  const facts = describe(account);
  // 'cache-only' sends no request, so a list of many rows costs none; until something else has
  // filled the cache, data is undefined and no portal is found.
  const { data } = useGetAccountsListYodleeAccountRowDataQuery({ fetchPolicy: 'cache-only' });
  const portal = data?.financialPortals.find(({ id }) => id === facts.portalId);
  const isBroken = shouldRelinkPortal(portal);
  // Refreshing comes before broken: a portal that is both shows LOADING, while analytics still
  // reports the state 'error'.
  const restingStatus = isBroken ? Status.ERROR : Status.ACTIVE;
  // Being hidden everywhere outranks this value in the report; isHidden is set for either.
  const visibility = facts.isHiddenFromNetWorth ? 'hidden_from_net_worth' : 'visible';

  return (
    <ListImpression
      {...place}
      attributes={{
        ...facts.categories,
        account_id: account.id,
        account_name: snakeCase(facts.name ?? ''),
        days_since_last_update: getDaysSince(facts.updatedAt),
        display_type: 'tile',
        institution_name: snakeCase(facts.institution ?? ''),
        state: isBroken ? 'error' : 'linked',
        visibility: facts.isHiddenEverywhere ? 'hidden_everywhere' : visibility,
      }}
    >
      <AccountsListFinancialDataRow
        institutionLogoSource={getSubAccountOverviewLogo(portal?.marketplaceInstitution)}
        status={getIsPortalLinkingOrRefreshing(portal) ? Status.LOADING : restingStatus}
        titleLabel={facts.institution}
        title={getAccountDisplayName(facts)}
        lastSyncedTime={formatLastUpdatedDateRealTime(facts.updatedAt)}
        balance={facts.balance}
        isHidden={facts.isHiddenEverywhere || facts.isHiddenFromNetWorth}
        onPress={() => push(withProps(ScreenConfigs.FinancialData.Details, { accountId: account.id }))}
      />
    </ListImpression>
  );
}
