/*
 * Offers two switches that hide an account, either from the net worth or everywhere, and shows its
 * balance below them. Each switch reads its position from the props and, when pressed, asks for
 * the opposite. Where turning one on would leave both on, its handler first awaits turning the
 * other off. The two settings are written by different actions, so a toggle can take two requests.
 */
import { updateFinancialAccountVisibility } from 'auth-tools/actions';
import { netWorthActions } from 'net-worth';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Cell } from '@/components/cells/Cell';
import { SwitchCell } from '@/components/cells/SwitchCell';
import { useSave } from '@/components/forms';
import { NetWorthAccountVisibilityType } from '@/constants/accounts';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { getFormattedAccountBalance } from '@/features/accountLinking/public/accountDisplay';
import { t } from '@/i18n';
import { useAppDispatch } from '@/store/useAppDispatch';
import type { LinkedAccount } from './describeAccount';

interface Props {
  account: LinkedAccount;
  /**
   * Its id differs from that of the financial account; the net worth action takes both.
   */
  netWorthAccount: { id: string; isHiddenFromNetWorth: boolean };
}

/** Two ways to hide an account, of which one at most is on, and its balance. */
export function FDPAccountDetails({ account, netWorthAccount }: Props) {
  const dispatch = useAppDispatch();
  // No local copy of either flag is kept here: the toggles work from the values of the last
  // render, so fresh props are what moves a switch and sets the direction of the next press.
  const { isHidden } = account;
  const { isHiddenFromNetWorth } = netWorthAccount;

  // The action speaks of enabling, the switch of hiding, hence the negation: hide = true sends
  // qhEnabled: false.
  const hideEverywhere = (hide: boolean) =>
    dispatch(updateFinancialAccountVisibility({ id: account.id, qhEnabled: !hide }));
  const hideFromNetWorth = (hide: boolean) =>
    dispatch(
      netWorthActions.updateNetWorthAccountVisibility({
        netWorthAccountId: netWorthAccount.id,
        financialAccountId: account.id,
        isHiddenFromNetWorth: hide,
      }),
    );

  // The other way ends first: if the connection breaks in between, the member can still press the switch that they want.
  const [toggleEverywhere] = useSave({
    canLeave: true,
    // With isHidden false and isHiddenFromNetWorth true, a press sends hideFromNetWorth(false) and
    // then hideEverywhere(true). If the first one rejects, the second is not sent. With isHidden
    // true, the press only sends hideEverywhere(false).
    send: async () => {
      // Tracked ahead of the requests, so the event records what the member asked for, even if
      // saving then fails.
      trackVisibility(account, !isHidden, NetWorthAccountVisibilityType.HideEverywhere);
      if (!isHidden && isHiddenFromNetWorth) await hideFromNetWorth(false);
      await hideEverywhere(!isHidden);
    },
  });
  const [toggleNetWorth] = useSave({
    canLeave: true,
    // The mirror image: for an account that is hidden everywhere, a press here sends
    // hideEverywhere(false) and then hideFromNetWorth(true).
    send: async () => {
      trackVisibility(account, !isHiddenFromNetWorth, NetWorthAccountVisibilityType.HideFromNetWorthOnly);
      if (!isHiddenFromNetWorth && isHidden) await hideEverywhere(false);
      await hideFromNetWorth(!isHiddenFromNetWorth);
    },
  });

  return (
    <>
      <SwitchCell
        automationNodeName="HideNetWorthAccountSwitchCell"
        label={t('accountDetailsHideFromNetWorthTitle')}
        tooltipType={TOOLTIP_TYPES.HIDE_FINANCIAL_ACCOUNT_FROM_NET_WORTH}
        tooltipTitle={t('accountDetailsHideFromNetWorthTitle')}
        tooltipText={t('accountDetailsHideFromNetWorthBody')}
        value={isHiddenFromNetWorth}
        onChange={() => toggleNetWorth()}
      />
      <SwitchCell
        automationNodeName="HideAccountSwitchCell"
        label={t('accountDetailsHideEverywhereTitle')}
        tooltipType={TOOLTIP_TYPES.HIDE_FINANCIAL_ACCOUNT_FROM_EVERYWHERE}
        tooltipTitle={t('accountDetailsHideEverywhereTitle')}
        tooltipText={t('accountDetailsHideEverywhereBody')}
        value={isHidden}
        onChange={() => toggleEverywhere()}
      />
      <Cell automationNodeName="BalanceCell" title={t('balance')} detail={getFormattedAccountBalance(account)} />
    </>
  );
}

/**
 * Here isHidden is the value being switched to, not the present one, and visibilityType tells
 * which of the two switches it belongs to. An account without a portal is still tracked, with the
 * provider fields undefined.
 */
const trackVisibility = (account: LinkedAccount, isHidden: boolean, visibilityType: NetWorthAccountVisibilityType) =>
  trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.YODLEE.UPDATED_ACCOUNT_VISIBILITY, {
    isHidden,
    visibilityType,
    accountId: account.id,
    accountName: account.name,
    accountStatus: account.status,
    accountType: account.type,
    providerAccountStateId: account.financialPortal?.id,
    providerName: account.financialPortal?.marketplaceInstitution?.name,
  });
