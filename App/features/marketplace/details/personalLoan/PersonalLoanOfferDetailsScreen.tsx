/*
 * Loads one personal loan offer by its id and shows its details with an apply button. The outer
 * component owns the query, the narrowing to a loan and the legacy impression, and renders Details
 * only once there is an offer. Details can therefore read the offer without null checks; it builds
 * a single impression object and shares it between the page and the button. Unlike a mapped offer,
 * the GraphQL entity goes straight to the sections, and only its image and placement drivers are
 * converted on the way.
 */
import { PRODUCT_TYPES } from 'marketplace/entityConstants';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { trackLegacyGenericImpression } from '@/analytics/legacy';
import { ImpressionContext } from '@/components/contexts';
import { LoadableScreen } from '@/components/LoadableScreen';
import { AppText } from '@/components/text/AppText';
import { BulletList } from '@/components/text/BulletList';
import { useGetMarketplaceOfferEntityV2Query } from '@/graphql/generated/hooks';
import type { MarketplacePersonalLoansOfferV2FragmentFragment } from '@/graphql/generated/operations';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation';
import { useCloseButton } from '@/navigation/useCloseButton';
import { DesignTokens, Fonts } from '@/theme';
import { useApply } from '../../cards/useApply';
import { getDetailsImpression, type ProductImpression } from '../../marketplaceAnalytics';
import { pickImageUrl } from '../../offers/pickImageUrl';
import { transformEntityPlacementDrivers } from '../../offers/transformEntityPlacementDrivers';
import { ApplyNowCTA } from '../../public/ApplyNowCTA';
import { OfferImage } from '../../public/OfferImage';
import { OfferDetailsPage } from '../OfferDetailsPage';
import { AwardSection } from '../sections/AwardSection';
import { bulletStyles } from '../sections/bulletStyles';
import { DescriptionSection } from '../sections/DescriptionSection';
import { DriversSection } from '../sections/figureSections';
import { HeaderSection } from '../sections/HeaderSection';
import { OverviewSection, SectionSeparator } from '../sections/OverviewSection';
import { ProsAndConsSection } from '../sections/ProsAndConsSection';
import { useCompleteOffer } from '../useCompleteOffer';
import { useLegacyImpression } from '../useLegacyImpression';

/**
 * Used for the impressions as well as for the sections, so that all events from this screen name
 * the same product.
 */
const productType = PRODUCT_TYPES.PERSONAL_LOANS;

/**
 * The intersection makes the id a required string, which the impression and the description's
 * tracking rely on.
 */
type Loan = MarketplacePersonalLoansOfferV2FragmentFragment & { id: string };

interface Props {
  id?: string;
  /**
   * Where the offer stood in the list it was opened from, as far as the caller knows. It's handed
   * on to tracking and changes nothing on the screen.
   */
  productPosition?: number | null;
}

export function PersonalLoanOfferDetailsScreen({ id = '', productPosition }: Props) {
  const { data, refetch, error, loading } = useGetMarketplaceOfferEntityV2Query({
    variables: { id },
    fetchPolicy: 'cache-first',
  });
  // Takes the raw entity with the state of the request, before the type is checked, so one hook
  // can serve every kind of offer.
  const entity = useCompleteOffer(data?.marketplaceEntityV2, { error, loading });
  // An entity of another type counts as no offer: Details isn't rendered, and LoadableScreen is
  // told that there is no content.
  const offer = entity?.__typename === 'PersonalLoansOfferV2' ? entity : null;
  // The generic tracker doesn't know the product, so the callback adds it, once as the category
  // and once as the product type.
  useLegacyImpression(ScreenConfigs.Market.PersonalLoanOfferDetails, { offer, error, loading }, (seen) =>
    trackLegacyGenericImpression(seen, { category: productType, productType }),
  );
  useCloseButton();

  // The same refetch serves a refresh by hand, while refreshOnMount is off, so that mounting
  // doesn't ask for one on top of the query above.
  return (
    <LoadableScreen isLoading={loading} shouldRenderContent={!!offer} handleRefresh={refetch} refreshOnMount={false}>
      {offer && <Details offer={offer} productPosition={productPosition} />}
    </LoadableScreen>
  );
}

/**
 * Split off so that everything below has an offer in hand. The parent's condition guarantees it.
 */
function Details({ offer, productPosition }: Props & { offer: Loan }) {
  const { id, applyLink, analyticsProps, qualificationsBullets, feesBullets } = offer;
  // The institution's id is the one field here that may be missing with its parent, since
  // analyticsProps can be null.
  const impression = getDetailsImpression(
    productType,
    { id, applyLink, institutionId: analyticsProps?.institutionId },
    productPosition,
  );

  // The header gets no title; the loan's name serves as the picture's accessibility label instead.
  // The two lists after the highlights draw no line themselves, so the separator between them
  // appears only if both have bullets. With qualifications but no fees, for example, there is one
  // section and no line. The disclaimer brings its own separator for the same reason.
  return (
    <OfferDetailsPage
      entityName="personal_loans_details"
      impression={impression}
      callToAction={<ApplyNowCTASection offer={offer} impressionPayload={impression} />}
    >
      <HeaderSection
        picture={
          <OfferImage
            uri={pickImageUrl(offer.image)}
            width={198}
            height={66}
            accessibilityLabel={offer.displayName ?? undefined}
          />
        }
        rating={offer.starRating}
      />
      <AwardSection bestOfAwards={offer.bestOfAwards} />
      <DescriptionSection
        title={t('marketPersonalLoansDescriptionSectionTitle')}
        bullets={offer.keyFactsBullets}
        offerId={id}
        productType={productType}
        productPosition={productPosition}
      />
      <DriversSection
        title={t('marketPersonalLoansHighlightsSectionTitle')}
        drivers={transformEntityPlacementDrivers(offer.placementDrivers)}
        productType={productType}
      />
      <ListSection
        name="QualificationsSection"
        title={t('marketPersonalLoansQualificationsSectionTitle')}
        bullets={qualificationsBullets}
      />
      {!!qualificationsBullets?.length && !!feesBullets?.length && <SectionSeparator />}
      <ListSection name="FeesSection" title={t('marketPersonalLoansFeesSectionTitle')} bullets={feesBullets} />
      <ProsAndConsSection prosBullets={offer.prosBullets} consBullets={offer.consBullets} />
      {!!offer.disclaimer && (
        <>
          <SectionSeparator />
          <OverviewSection>
            <AppText style={styles.disclaimer}>{offer.disclaimer}</AppText>
          </OverviewSection>
        </>
      )}
    </OfferDetailsPage>
  );
}

/**
 * An empty or missing list gives false, which React renders as nothing, so no title is left
 * without bullets. The double negation matters: a bare length of 0 would be passed on as a number.
 */
const ListSection = ({ name, title, bullets }: { name: string; title: string; bullets?: readonly string[] | null }) =>
  !!bullets?.length && (
    <OverviewSection automationNodeName={name} title={title}>
      <BulletList bullets={bullets} customStyles={bulletStyles} />
    </OverviewSection>
  );

/**
 * A component of its own because it uses hooks, and because its place in the tree decides which
 * context it sees.
 */
function ApplyNowCTASection({ offer, impressionPayload }: { offer: Loan; impressionPayload: ProductImpression }) {
  // Read here and not in Details, as useContext finds the nearest provider above the calling
  // component. A provider inside the page would be out of reach from there. Without a context
  // value the id is undefined, and applying still goes ahead.
  const impressionId = useContext(ImpressionContext)?.impressionId;
  const apply = useApply();
  return (
    <ApplyNowCTA
      ctaText={offer.cta?.text || undefined}
      footer={offer.cta?.subtext}
      onPress={() => apply(offer, impressionId, impressionPayload)}
    />
  );
}

const styles = StyleSheet.create({
  disclaimer: { ...Fonts.style.legal, color: DesignTokens.colors['neutral-darker'] },
});
