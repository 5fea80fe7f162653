import { getTransactions } from 'auth-tools/actions/transactions';
import { getRecentTransactions, getTransactionData } from 'auth-tools/selectors';
import type { YodleeTransaction } from 'auth-tools/types';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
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

const trackView = ({ canonical_merchant_name: merchant, date, amount }: YodleeTransaction) =>
  trackLegacyAmplitudeEvent(VIEW_TRANSACTION, { merchant, date, amount });

interface Props {
  sectionName?: string;
  sectionPosition?: number;
}

/** The three newest transactions. */
export function RecentTransactionsTile({ sectionName, sectionPosition }: Props) {
  const transactions = useMember(getRecentTransactions);
  const isLoaded = useMember((identity) => !!getTransactionData(identity)?.lastRequestCompleted);
  const { push } = useNavigate();

  const seeAll = () => {
    trackLegacyAmplitudeEvent(SEE_ALL_TRANSACTIONS);
    push(ScreenConfigs.FinancialData.Transactions);
  };

  return (
    <Tile title={t('recentTransactionsTileTitle')} onPress={seeAll}>
      {!isLoaded && <MissingTileData requestName={getTransactions.NAME} />}
      {isLoaded && transactions.length === 0 && (
        <AppText style={tileStyles.emptyText}>{t('recentTransactionsTileEmptyStateDescriptor')}</AppText>
      )}
      {transactions.map((transaction, index) => (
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
