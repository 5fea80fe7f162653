import { BestOfAwardsBanner, useAwardOfTheYear } from '../../cards/BestOfAwardsBanner';
import type { ProductOfferDetails } from '../../offers/offerShapes';
import { SectionSeparator } from './OverviewSection';

/** The line under the banner goes with it, or it would double the header's. */
export const AwardSection = ({ bestOfAwards }: Pick<ProductOfferDetails, 'bestOfAwards'>) =>
  !!useAwardOfTheYear(bestOfAwards) && (
    <>
      <BestOfAwardsBanner bestOfAwards={bestOfAwards} enableOfferDetailStyle />
      <SectionSeparator />
    </>
  );
