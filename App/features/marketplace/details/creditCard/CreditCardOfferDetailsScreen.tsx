/*
 * Loads one credit card offer by its id and lays out its details as a column of sections. The
 * query result passes through useCompleteOffer, is narrowed to a credit card, and is then mapped
 * to the plain shape that the sections read. The entity itself is still used for its ids, while
 * texts and figures come from the mapped offer. One impression object serves both the page and the
 * apply button, so the two report the same data.
 */
import { PRODUCT_TYPES } from 'marketplace/entityConstants';
import { trackLegacyCCImpression } from '@/analytics/legacy';
import { readList } from '@/boot/readPath';
import { LoadableScreen } from '@/components/LoadableScreen';
import { FeatureFlagNames } from '@/constants/featureFlags';
import { useGetMarketplaceCreditCardEntityV2Query } from '@/graphql/generated/hooks';
import { ScreenConfigs } from '@/navigation';
import { useCloseButton } from '@/navigation/useCloseButton';
import { getDetailsImpression } from '../../marketplaceAnalytics';
import { MirroredCardImage } from '../../public/MirroredCardImage';
import { mapQuery0CreditCardOfferDetailsV2 } from '../../public/mapQuery0CreditCardOfferDetailsV2';
import { OfferDetailsPage } from '../OfferDetailsPage';
import { AwardSection } from '../sections/AwardSection';
import { DriversSection, FeesSection } from '../sections/figureSections';
import { HeaderSection } from '../sections/HeaderSection';
import { ProsAndConsSection } from '../sections/ProsAndConsSection';
import { useCompleteOffer } from '../useCompleteOffer';
import { useLegacyImpression } from '../useLegacyImpression';
import { ApplyNowCTASection } from './ApplyNowCTASection';
import { ApprovalOddsSection } from './ApprovalOddsSection';
import { BadgeDescriptionSection } from './BadgeDescriptionSection';
import { DetailsSection } from './DetailsSection';

const productType = PRODUCT_TYPES.CREDIT_CARDS;

interface Props {
  id?: string;
  /**
   * Goes into the impression only; the layout doesn't depend on it.
   */
  elementPosition?: number | null;
  /** Where the member found the offer. Recorded with the visit, and shown nowhere. */
  selectedCategory?: string | null;
}

/** Some issuers don't want their cards to be shown upside down. */
const forbidsMirror = (flagData: unknown, issuerName?: string | null) =>
  readList(flagData, 'excludedIssuersForMirrorEffect').includes(issuerName);

export function CreditCardOfferDetailsScreen({ id = '', elementPosition }: Props) {
  // The flag is named in the same query, and its data comes back beside the entity. It's read
  // further down for the issuers whose cards get no mirror image.
  const { data, refetch, error, loading } = useGetMarketplaceCreditCardEntityV2Query({
    variables: { id, featureFlagName: FeatureFlagNames.MarketCreditCardDetails },
    fetchPolicy: 'cache-first',
  });
  // Error and loading go along with the entity, so the hook can tell an unfinished answer from a
  // final one.
  const entity = useCompleteOffer(data?.marketplaceEntityV2, { error, loading });
  // The query can return other kinds of offer. Any of them becomes null here, and the screen then
  // has no content to render, just as with no entity at all.
  const card = entity?.__typename === 'CreditCardsOfferV2' ? entity : null;
  const offer = mapQuery0CreditCardOfferDetailsV2(card);
  // Built on every render, also before the offer is there, hence the optional chaining. The apply
  // link is the mapped one, while the ids come from the entity.
  const impression = getDetailsImpression(
    productType,
    { id: card?.id, institutionId: card?.institution?.id, applyLink: offer?.applyLink },
    elementPosition,
  );
  // Hooks stay above the JSX and outside any condition, as React needs the same order on each
  // render. This one is therefore called without an offer too, and gets the loading state and
  // error with it.
  useLegacyImpression(ScreenConfigs.Market.CreditCardOfferDetails, { offer, error, loading }, trackLegacyCCImpression);
  useCloseButton();

  // The check inside repeats shouldRenderContent for a reason: JSX children are evaluated before
  // LoadableScreen can decide anything, so without it offer.imageUrl would be read from null.
  // Award and badge text share one place, and the award comes first.
  return (
    <LoadableScreen isLoading={loading} shouldRenderContent={!!offer} handleRefresh={refetch}>
      {card && offer && (
        <OfferDetailsPage
          entityName="credit_card_details"
          impression={impression}
          callToAction={
            <ApplyNowCTASection offerDetails={offer} legacyId={card.legacyId} impressionPayload={impression} />
          }
        >
          <HeaderSection
            picture={
              <MirroredCardImage
                uri={offer.imageUrl}
                width={295}
                height={184}
                hasMirror={!forbidsMirror(data?._featureFlagData, offer.issuerName)}
              />
            }
            title={offer.title}
            rating={offer.rating}
          />
          {offer.bestOfAwards ? (
            <AwardSection bestOfAwards={offer.bestOfAwards} />
          ) : (
            <BadgeDescriptionSection description={offer.badgeDescription} />
          )}
          <DetailsSection details={offer.details} termsAndFeesLink={offer.termsAndFeesLink} />
          <ApprovalOddsSection approvalOdds={offer.approvalOdds} minFico={offer.minFico} maxFico={offer.maxFico} />
          <DriversSection drivers={offer.highlights} productType={productType} />
          <FeesSection fees={offer.fees} productType={productType} />
          <ProsAndConsSection prosBullets={offer.prosBullets} consBullets={offer.consBullets} />
        </OfferDetailsPage>
      )}
    </LoadableScreen>
  );
}
