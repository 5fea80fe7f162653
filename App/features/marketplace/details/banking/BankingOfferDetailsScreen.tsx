/*
 * Loads a banking offer by its id, maps it to the shape the sections use, and shows it in the
 * common details frame. The outer component owns the query, the completion of the entity and the
 * legacy impression; Details is mounted only once there is a mapped offer, so its code needs no
 * null checks for it. The legacy impression id and the impression payload meet again in the apply
 * handler, which ties a press to the view it came from.
 */
import { PRODUCT_TYPES } from 'marketplace/entityConstants';
import { StyleSheet } from 'react-native';
import { trackLegacyGenericImpression } from '@/analytics/legacy';
import { LoadableScreen } from '@/components/LoadableScreen';
import { AppText } from '@/components/text/AppText';
import { useGetMarketplaceOfferEntityV2Query } from '@/graphql/generated/hooks';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation';
import { useCloseButton } from '@/navigation/useCloseButton';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { useApply } from '../../cards/useApply';
import { getDetailsImpression } from '../../marketplaceAnalytics';
import { isAvailable } from '../../offers/fallbacks';
import { type BankingOfferDetails, mapQuery0BankingOfferDetailsV2 } from '../../offers/mapQuery0BankingOfferDetailsV2';
import type { ProductOverviewInfo } from '../../offers/offerShapes';
import { ApplyNowCTA } from '../../public/ApplyNowCTA';
import { OfferImage } from '../../public/OfferImage';
import { OfferDetailsPage } from '../OfferDetailsPage';
import { AwardSection } from '../sections/AwardSection';
import { DescriptionSection } from '../sections/DescriptionSection';
import { DriversSection, FeesSection } from '../sections/figureSections';
import { HeaderSection } from '../sections/HeaderSection';
import { OverviewSection } from '../sections/OverviewSection';
import { useCompleteOffer } from '../useCompleteOffer';
import { useLegacyImpression } from '../useLegacyImpression';

/**
 * One constant for the impressions and the sections, so that the events of this screen agree on
 * the product type.
 */
const productType = PRODUCT_TYPES.BANKING;

interface Props {
  id?: string;
  productPosition?: number | null;
  /** The rates of a certificate of deposit by term. They take the place of the offer's own figures. */
  detailedDrivers?: ProductOverviewInfo[] | null;
}

/**
 * The rest, origin, holds what the opener knows and the query doesn't: the position in the list
 * and the rates by term. It goes to Details untouched.
 */
export function BankingOfferDetailsScreen({ id = '', ...origin }: Props) {
  const { data, refetch, error, loading } = useGetMarketplaceOfferEntityV2Query({
    variables: { id },
    fetchPolicy: 'cache-first',
  });
  // Takes the query's error and loading state along with the entity, and everything below works
  // with its result instead of the raw data.
  const entity = useCompleteOffer(data?.marketplaceEntityV2, { error, loading });
  // The type name narrows the union for the mapper. An entity of another type gives null, just as
  // a missing one does, and then the content isn't rendered.
  const offer = entity?.__typename === 'BankingOfferV2' ? mapQuery0BankingOfferDetailsV2(entity) : null;
  // The callback gets the offer as the hook passes it on, and the id that comes back is kept for
  // the apply handler.
  const legacyImpressionId = useLegacyImpression(
    ScreenConfigs.Market.BankingOfferDetails,
    { offer, error, loading },
    (seen) => trackLegacyGenericImpression(seen, { category: productType, productType }),
  );
  useCloseButton();

  return (
    <LoadableScreen isLoading={loading} shouldRenderContent={!!offer} handleRefresh={refetch}>
      {offer && <Details {...origin} offer={offer} legacyImpressionId={legacyImpressionId} />}
    </LoadableScreen>
  );
}

interface DetailsProps extends Props {
  offer: BankingOfferDetails;
  legacyImpressionId?: string;
}

/**
 * Being a component of its own lets it call useApply and build the impression with an offer that
 * is sure to exist; in the parent, hooks can't wait for the data.
 */
function Details({ offer, productPosition, detailedDrivers, legacyImpressionId }: DetailsProps) {
  const apply = useApply();
  // The same object serves the page's impression and the press on the button, so both report equal
  // data.
  const impression = getDetailsImpression(productType, offer, productPosition);
  // Null, undefined and an empty list all become undefined, so the ?? below falls back to the
  // offer's highlights. An empty list alone would pass the ?? and leave the section without
  // figures. With two terms, those two are shown and the button loses its header.
  const ratesByTerm = detailedDrivers?.length ? detailedDrivers : undefined;

  return (
    <OfferDetailsPage
      entityName="banking_details"
      impression={impression}
      callToAction={
        <ApplyNowCTA
          header={ratesByTerm ? null : offer.ctaHeader}
          ctaText={t('learnMore')}
          footer={offer.ctaFooter}
          onPress={() => apply(offer, legacyImpressionId, impression)}
        />
      }
    >
      <HeaderSection
        picture={<OfferImage automationNodeName="OfferImage" uri={offer.imageUrl} width={180} height={64} />}
        title={offer.title}
        rating={offer.rating}
        annotation={offer.annotation}
      />
      <AwardSection bestOfAwards={offer.bestOfAwards} />
      <DescriptionSection
        title={t('marketBankingDetailsDescriptionTitle')}
        bullets={offer.details}
        offerId={offer.id}
        productType={productType}
        productPosition={productPosition}
      />
      <DriversSection drivers={ratesByTerm ?? offer.highlights} productType={productType} />
      <FeesSection fees={offer.fees} productType={productType} />
      {isAvailable(offer.bonusDetails) && (
        <OverviewSection automationNodeName="BonusDetailsSection" title={t('marketBankingDetailsBonusDetailsTitle')}>
          <AppText automationNodeName="DetailsText" style={styles.bonus}>
            {offer.bonusDetails}
          </AppText>
        </OverviewSection>
      )}
    </OfferDetailsPage>
  );
}

const styles = StyleSheet.create({
  bonus: { ...Fonts.style.bodySmall, marginTop: Metrics.SPACING_SMALL, color: DesignTokens.colors['neutral-darkest'] },
});
