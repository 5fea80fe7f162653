/*
 * Confirms a home entered by hand, shows its amount and offers to go on to the mortgage or to
 * close. The amount comes from the Apollo cache or, failing that, from the Redux store; the query
 * sends no request. The screen saves nothing itself and leaves both ways on to its callbacks.
 */
import { netWorthSelectors } from 'net-worth';
import { useSelector } from 'react-redux';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { useGetNetWorthRealAssetByIdConfirmSelfReportedHomeValueScreenQuery } from '@/graphql/generated/hooks';
import { homeAdd } from '@/Images/netWorth';
import { t } from '@/i18n';
import { formatValue } from '../public/formatValue';
import { HomeValuePage, pageTexts } from './HomeValuePage';

interface Props {
  homeId: string;
  onContinue: () => void;
  onClose: () => void;
}

/** The member has added a home by hand, and may go on to its mortgage. */
export function ConfirmSelfReportedHomeValueScreen({ homeId, onContinue, onClose }: Props) {
  // With cache-only a miss leaves `data` without the asset instead of asking the server, which is
  // why the store is read as well.
  const { data } = useGetNetWorthRealAssetByIdConfirmSelfReportedHomeValueScreenQuery({
    variables: { id: homeId },
    fetchPolicy: 'cache-only',
  });
  // Who came by a link may never have opened the tab, which brings the cached list.
  const saved = useSelector(netWorthSelectors.getNetWorthRealAssets)?.[homeId];
  // The fallback is for the whole asset and not for its amount: a cached asset with a null amount
  // is still preferred to the one in the store. If neither has the home, formatValue gets
  // undefined.
  const homeValue = formatValue((data?._netWorthRealAssetById ?? saved)?.amount);

  return (
    <HomeValuePage
      picture={homeAdd}
      actions={
        <>
          <Button onPress={() => onContinue()}>{t('netWorthConfirmHomeValueLinkMortgageCta')}</Button>
          <Link onPress={() => onClose()}>{t('netWorthConfirmHomeValuePaidOffCta')}</Link>
        </>
      }
    >
      <AppText accessibilityRole="header" style={pageTexts.title}>
        {t('netWorthConfirmHomeValueSelfReportTitle')}
      </AppText>
      <AppText style={pageTexts.title}>{t('netWorthConfirmHomeValueSelfReportSubtitle', { homeValue })}</AppText>
      <AppText style={pageTexts.body}>{t('netWorthConfirmHomeValueSelfReportBody')}</AppText>
    </HomeValuePage>
  );
}
