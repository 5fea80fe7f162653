/*
 * Loads a linked account and its net worth entry with two queries and shows the details once both
 * are there. The overview, name and type, and the visibility switches take their data from these
 * results, and a connection that needs relinking adds a button to the account management screen.
 * Editing starts a separate flow. If an account that was already shown disappears from the query,
 * the screen navigates back as soon as it is the topmost one.
 */
import { useEffect, useState } from 'react';
import { useScreen, useShownScreen, useTopBarButtonPressed } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Button } from '@/components/buttons/Button';
import { ListItemSeparator } from '@/components/cells/ListItemSeparator';
import { useLatest } from '@/components/hooks';
import { LoadableScreen } from '@/components/LoadableScreen';
import { VisibilityScrollView } from '@/components/scrolling/VisibilityScrollView';
import { FeatureFlagNames } from '@/constants/featureFlags';
import { shouldRelinkPortal } from '@/features/accountLinking/public/portalPredicates';
import { NetWorthWalletCardModule } from '@/features/wallet/public/NetWorthWalletCardModule';
import { useIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import {
  useGetFinancialAccountByIdQuery,
  useGetNetWorthAccountByFinancialAccountIdQuery,
} from '@/graphql/generated/hooks';
import { FinancialAccountType } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import { Buttons } from '@/navigation/buttons';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { EditFinancialAccountFSM } from '../flows/EditFinancialAccountFSM';
import { AccountDetailsContent } from './AccountDetailsContent';
import { getAccountTypeText, type LinkedAccount } from './describeAccount';
import { FDPAccountDetails } from './FDPAccountDetails';
import { FDPAccountDetailsOverview } from './FDPAccountDetailsOverview';
import { LinkedAccountImpressions } from './LinkedAccountImpressions';

interface Props {
  accountId?: string;
  refreshEnabled?: boolean;
  /**
   * Handed down to the overview unchanged. It is separate from the refetch that LoadableScreen
   * gets, which only reads the two queries again.
   */
  refreshAccount?: () => void;
}

/** One account of a linked institution. */
export function FDPAccountDetailsScreen({ accountId = '', refreshEnabled, refreshAccount }: Props) {
  const { push } = useNavigate();
  // Both queries look up by the financial account's id; the second one finds the net worth entry
  // that belongs to it.
  const variables = { financialAccountId: accountId };
  const accountQuery = useGetFinancialAccountByIdQuery({ variables });
  const netWorthQuery = useGetNetWorthAccountByFinancialAccountIdQuery({ variables });
  const account = accountQuery.data?.financialAccountById;
  const netWorthAccount = netWorthQuery.data?.netWorthAccountByFinancialAccountId?.account;
  // Waits for both, because the content needs both results: the switches send the net worth
  // entry's own id and read its flag.
  const isLoading = accountQuery.loading || netWorthQuery.loading;
  // Watches the account alone, so a missing net worth entry does not make the screen leave. While
  // it is true the screen counts as loading, so the missing account is not presented as a failed
  // load on the way out.
  const hasVanished = useLeaveWhenVanished(!!account);
  const hasWallet = useIsFeatureFlagEnabled(FeatureFlagNames.MyWalletNetWorth);

  const manageAccounts = () => push(ScreenConfigs.FinancialData.ManageAccounts);
  // The top bar button and the button for a broken connection lead to the same place.
  useTopBarButtonPressed(({ buttonId }) => {
    if (buttonId === Buttons.manageAccountsButton.id) manageAccounts();
  });

  return (
    <LoadableScreen
      isLoading={isLoading || hasVanished}
      shouldRenderContent={!!account && !!netWorthAccount}
      refreshOnMount={false}
      handleRefresh={() => Promise.all([accountQuery.refetch(), netWorthQuery.refetch()])}
    >
      {account && netWorthAccount && (
        <LinkedAccountImpressions account={account} isHiddenFromNetWorth={netWorthAccount.isHiddenFromNetWorth}>
          <VisibilityScrollView showsVerticalScrollIndicator={false}>
            <FDPAccountDetailsOverview
              account={account}
              isHidden={account.isHidden || netWorthAccount.isHiddenFromNetWorth}
              refreshEnabled={refreshEnabled}
              refreshAccount={refreshAccount}
            />
            <ListItemSeparator />
            <NameAndType account={account} />
            <ListItemSeparator />
            <FDPAccountDetails account={account} netWorthAccount={netWorthAccount} />
            {hasWallet && account.type === FinancialAccountType.CreditCard && (
              <NetWorthWalletCardModule account={account} />
            )}
          </VisibilityScrollView>
          {shouldRelinkPortal(account.financialPortal) && (
            <Button onPress={manageAccounts}>{t('accountDetailsFixAccount')}</Button>
          )}
        </LinkedAccountImpressions>
      )}
    </LoadableScreen>
  );
}

/**
 * The edit link appears only under the recategorization flag. The name of a matched wallet card is
 * placed below the account type.
 */
function NameAndType({ account }: { account: LinkedAccount }) {
  const { containerId } = useScreen();
  const canEdit = useIsFeatureFlagEnabled(FeatureFlagNames.FinancialAccountRecategorization);
  const cardName = account._walletCard?.offer?.displayName ?? undefined;

  const edit = () => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.NET_WORTH.ACCOUNT_DETAILS.EDIT_ACCOUNT);
    // The containerId of this screen goes along for the flow to work with. No onDelete is passed,
    // unlike for an account entered by hand.
    const data = { containerId, financialAccountId: account.id, isSelfReported: false };
    EditFinancialAccountFSM.create(data).$performNextTransition();
  };

  return (
    <AccountDetailsContent
      detailsList={[
        { key: 'Name', title: t('name'), valueText: account.name },
        { key: 'Type', title: t('type'), valueText: getAccountTypeText(account), valueSubtext: cardName },
      ]}
      shouldShowEdit={canEdit}
      onPressEdit={edit}
    />
  );
}

/** The member may remove the account's connection on a screen above this one. Then there is nothing to come back to. */
const useLeaveWhenVanished = (isPresent: boolean) => {
  // Part of the effect's dependencies: if the account vanishes while another screen lies on top,
  // nothing happens until that one is gone, and then the effect runs again and goes back.
  const { isTopmostScreen } = useShownScreen();
  // Kept in a ref, so the effect calls the latest navigate without running again when that object
  // changes.
  const navigate = useLatest(useNavigate());
  const [wasShown, setShown] = useState(false);
  // Setting state during rendering makes React render again at once. The !wasShown guard is what
  // ends this after one round, and the flag is not reset later.
  if (isPresent && !wasShown) setShown(true);

  // Tells a vanished account from one that has not loaded: during the first load isPresent and
  // wasShown are both false, which gives false. Once shown, wasShown is true, and a refetch
  // without the account gives true.
  const hasVanished = wasShown && !isPresent;
  useEffect(() => {
    if (hasVanished && isTopmostScreen) navigate.current.goBack();
  }, [hasVanished, isTopmostScreen, navigate]);
  return hasVanished;
};
