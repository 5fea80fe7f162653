/*
 * Lists recent transactions from the store under a tile that leads to all of them. The body is one
 * of three: a placeholder until a request has completed, a text for an empty list, or the rows.
 * The placeholder watches the transactions request by its name, and its retry loads the data of
 * the whole tab again.
 */
import { getTransactions } from 'auth-tools/actions/transactions';
import { getRecentTransactions, getTransactionData } from 'auth-tools/selectors';
import type { YodleeTransaction } from 'auth-tools/types';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { useLastKnown } from '@/components/hooks';
import { Tile } from '@/components/layout/Tile';
import { AppText } from '@/components/text/AppText';
import { TransactionListItem } from '@/features/transactions/public/TransactionListItem';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { useNavigate } from '@/navigation/useNavigate';
import { useMember } from '@/store/useMember';
import { MissingTileData } from './MissingTileData';
import { tileStyles } from './tileStyles';

const { VIEW_TRANSACTION, SEE_ALL_TRANSACTIONS } = LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.RECENT_TRANSACTIONS;

/**
 * Reports three fields of the transaction and leaves out the rest. Being outside the component, it
 * stays the same function for the rows at each render.
 */
const trackView = ({ canonical_merchant_name: merchant, date, amount }: YodleeTransaction) =>
  trackLegacyAmplitudeEvent(VIEW_TRANSACTION, { merchant, date, amount });

/**
 * Both may be left out and go on to the rows, sectionPosition under the name sectionIndex.
 */
interface Props {
  sectionName?: string;
  sectionPosition?: number;
}

/** The three newest transactions. */
export function RecentTransactionsTile({ sectionName, sectionPosition }: Props) {
  // A new bank makes the store start over.
  const transactions = useLastKnown(
    useMember((identity) =>
      getTransactionData(identity)?.lastRequestCompleted ? getRecentTransactions(identity) : undefined,
    ),
  );
  const { push } = useNavigate();

  const seeAll = () => {
    trackLegacyAmplitudeEvent(SEE_ALL_TRANSACTIONS);
    push(ScreenConfigs.FinancialData.Transactions);
  };

  // Undefined and an empty list must stay apart here: the first means that no answer is known, and
  // only the second may say that there are no transactions.
  return (
    <Tile title={t('recentTransactionsTileTitle')} onPress={seeAll}>
      {!transactions && <MissingTileData requestName={getTransactions.NAME} />}
      {transactions?.length === 0 && (
        <AppText style={tileStyles.emptyText}>{t('recentTransactionsTileEmptyStateDescriptor')}</AppText>
      )}
      {transactions?.map((transaction, index) => (
        <TransactionListItem
          key={transaction.id}
          showDate
          transaction={transaction}
          index={index}
          sectionName={sectionName}
          sectionIndex={sectionPosition}
          onPress={trackView}
        />
      ))}
    </Tile>
  );
}
