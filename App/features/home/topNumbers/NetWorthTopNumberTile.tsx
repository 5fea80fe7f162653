/*
 * Shows the member's net worth as one tile of the home screen. The total comes from the Apollo
 * cache alone and the status from the Redux store; together they decide whether the shared tile
 * shows the amount or its locked face. The same text serves as the line under the number and as
 * the message in the impression.
 */
import { useSelector } from 'react-redux';
import { useGetTotalNetWorthBalanceQuery } from '@/graphql/generated/hooks';
import { moneyTree, moneyTreeUnactivated } from '@/Images/memberHome';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { getNetWorthProfileCompletionData } from '@/store/selectors/profileCompletion';
import { FROM_CACHE, type TilePlace, TopNumberTile } from './TopNumberTile';
import { TopNumberTileMoneyValue, TopNumberTileSubText } from './tileParts';

export function NetWorthTopNumberTile(place: TilePlace) {
  const { status } = useSelector(getNetWorthProfileCompletionData);
  const { data } = useGetTotalNetWorthBalanceQuery(FROM_CACHE);
  const total = data?.netWorthBalancesByFinancialDataCategorization?.totalNetWorthIncludingHomeEquity;
  // The test is on the type, so a total of 0 counts as activated. The status covers the case where
  // the feature is set up but the cache holds no total.
  const isActivated = typeof total === 'number' || status === 'Activated';
  const message = isActivated ? t('seeAllAccounts') : null;

  return (
    <TopNumberTile
      {...place}
      title={t('netWorth')}
      rootField="netWorthBalancesByFinancialDataCategorization"
      destination={ScreenConfigs.NetWorth.NetWorth}
      isActivated={isActivated}
      imgSource={moneyTree}
      imgSourceLocked={moneyTreeUnactivated}
      report={{ featureName: 'net_worth', isEnrolled: isActivated, message }}
    >
      <TopNumberTileMoneyValue value={total} />
      <TopNumberTileSubText text={message} textColor="blue" />
    </TopNumberTile>
  );
}
