/*
 * Shows an account that has no bank connection, and lets the member edit or delete it. The screen
 * component owns the query and the deletion, and Content draws what they yield. Editing runs in a
 * separate flow, which receives the delete callback, so a deletion chosen there is carried out
 * here, with a status line in place of the details. After the server has confirmed it, the net
 * worth queries and the profile in the store are read again.
 */
import { readYodleeProfile } from 'auth-tools/actions';
import { deleteOnce } from 'auth-tools/core';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { useScreen } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { getStore } from '@/boot/getStore';
import { ListItemSeparator } from '@/components/cells/ListItemSeparator';
import { useDeletion } from '@/components/forms/useDeletion';
import { QHImage } from '@/components/images/QHImage';
import { ImpressionWrapper } from '@/components/impressions';
import { LoadableScreen } from '@/components/LoadableScreen';
import { RefreshControl } from '@/components/scrolling/RefreshControl';
import { RefreshControlContext } from '@/components/scrolling/RefreshControlContext';
import { VisibilityScrollView } from '@/components/scrolling/VisibilityScrollView';
import { Body } from '@/components/text/Body';
import { getFormattedAccountBalance, getIsDebtAccountType } from '@/features/accountLinking/public/accountDisplay';
import { getApolloClient } from '@/graphql/client';
import { rereadQueries } from '@/graphql/client/rereadQueries';
import { useGetSelfReportedFinancialAccountDetailsByIdQuery } from '@/graphql/generated/hooks';
import {
  DeleteSelfReportedFinancialAccountDetailsScreenDocument,
  type GetSelfReportedFinancialAccountDetailsByIdQuery,
} from '@/graphql/generated/operations';
import { selfReportedAccount, selfReportedCard } from '@/Images/netWorth';
import { t } from '@/i18n';
import { PageImpression } from '@/navigation/PageImpression';
import { Metrics } from '@/theme';
import { EditFinancialAccountFSM } from '../flows/EditFinancialAccountFSM';
import { NET_WORTH_SCREEN_REFETCH_QUERIES } from '../netWorthScreenRefetchQueries';
import { AccountDetailsHeaderOverview } from '../public/AccountDetailsHeaderOverview';
import { AccountDetailsContent } from './AccountDetailsContent';
import { getAccountAttributes, getAccountTypeText } from './describeAccount';

/**
 * The query may return null for the account; the content works with the type that excludes it.
 */
type Account = NonNullable<GetSelfReportedFinancialAccountDetailsByIdQuery['financialAccountById']>;

/** An account that the member entered by hand. */
export function SelfReportedFinancialAccountDetailsScreen({ financialAccountId }: { financialAccountId: string }) {
  // With notifyOnNetworkStatusChange, Apollo also sets loading to true during a refetch, not just
  // during the first load.
  const { data, loading, refetch } = useGetSelfReportedFinancialAccountDetailsByIdQuery({
    variables: { financialAccountId },
    notifyOnNetworkStatusChange: true,
  });
  // The content is drawn from what the deletion hook returns and not from data directly, so the
  // hook decides whether there is still an account to show.
  const {
    thing: account,
    remove,
    isRemoving,
  } = useDeletion(data?.financialAccountById, { send: () => deleteAccount(financialAccountId) });

  // While a deletion runs, the screen counts as loading and pulling to refresh is turned off, so
  // the member cannot start a refetch of the account that is being removed.
  return (
    <LoadableScreen
      isLoading={loading || isRemoving}
      shouldRenderContent={!!account}
      refreshOnMount={false}
      enableRefreshControl={!isRemoving}
      handleRefresh={() => refetch()}
    >
      {account && <Content account={account} isDeleting={isRemoving} onDelete={() => void remove()} />}
    </LoadableScreen>
  );
}

interface ContentProps {
  account: Account;
  isDeleting: boolean;
  /**
   * Starts the deletion and returns at once: the promise is discarded, so a caller cannot wait for
   * the end or catch a failure. Progress comes back through isDeleting.
   */
  onDelete: () => void;
}

function Content({ account, isDeleting, onDelete }: ContentProps) {
  const { containerId } = useScreen();
  // The refresh state arrives by context, not by props. The indicator is held back during a
  // deletion even if refreshing is true, which leaves the status text as the only sign of
  // progress.
  const { refreshing, onRefresh } = useContext(RefreshControlContext);
  // The visibility is a constant, as the details shown here have no switch for hiding. The keys
  // after the spread win over equal names within it.
  const attributes = { ...getAccountAttributes(account), visibility: 'visible', manual_account_type: 'account' };
  // Two pictures cover all types: the card for debts, the account picture for the rest.
  const picture = getIsDebtAccountType(account.type) ? selfReportedCard : selfReportedAccount;

  const edit = () => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.NET_WORTH.MANUAL_ACCOUNT_DETAILS.EDIT_ACCOUNT);
    // isSelfReported and onDelete set this apart from the edit of a linked account, which passes
    // false and no callback. The callback travels in the flow's data because the delete button
    // belongs to the flow's form and the deletion to this screen.
    const data = { containerId, financialAccountId: account.id, isSelfReported: true, onDelete };
    EditFinancialAccountFSM.create(data).$performNextTransition();
  };

  return (
    <PageImpression entityName="account_aggregation_account_details">
      <VisibilityScrollView
        refreshControl={<RefreshControl refreshing={refreshing && !isDeleting} onRefresh={onRefresh} />}
      >
        <ImpressionWrapper
          eventType="net_worth_account_details_impression"
          entityName="net_worth_account_details"
          payload={{ additional_attributes: attributes }}
          shouldFlexContainer={false}
        >
          <AccountDetailsHeaderOverview
            IconComponent={<QHImage source={picture} style={styles.picture} />}
            title={account.name}
            subtitle={t('manuallyAdded')}
            lastUpdatedTime={account.updatedAt}
            isRefreshing={false}
            isSelfReported
          />
        </ImpressionWrapper>
        {isDeleting ? (
          <Body size="SM" color="neutral-darker" role="status" style={styles.deleting}>
            {t('deleting')}
          </Body>
        ) : (
          <>
            <ListItemSeparator />
            <AccountDetailsContent
              detailsList={[
                { key: 'Name', title: t('name'), valueText: account.name },
                { key: 'Type', title: t('type'), valueText: getAccountTypeText(account) },
                { key: 'Balance', title: t('balance'), valueText: getFormattedAccountBalance(account) },
              ]}
              onPressEdit={edit}
            />
          </>
        )}
      </VisibilityScrollView>
    </PageImpression>
  );
}

/**
 * The order matters: the mutation is awaited first, so rereading cannot fetch the account as it
 * was before. If the mutation rejects, nothing is read again and the error goes on to the deletion
 * hook.
 */
const deleteAccount = async (financialAccountId: string) => {
  const client = getApolloClient();
  await deleteOnce(client, 'deleteUserFinancialAccount', {
    mutation: DeleteSelfReportedFinancialAccountDetailsScreenDocument,
    variables: { financialAccountId },
  });
  // Neither this nor the dispatch below is awaited. The deletion counts as done once the server
  // has confirmed it, however long the rereading takes.
  rereadQueries(NET_WORTH_SCREEN_REFETCH_QUERIES);
  // The queries above go through Apollo, while the profile is read through the app's store, so
  // each needs its own refresh.
  getStore().dispatch(readYodleeProfile());
};

const styles = StyleSheet.create({
  picture: { width: Metrics.icons.large, height: Metrics.icons.large },
  deleting: { margin: Metrics.SPACING_MEDIUM, textAlign: 'center' },
});
