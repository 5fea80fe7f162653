/*
 * Shows a titled list of bullets that collapses when long, and reports to both legacy trackers
 * when the member opens the rest.
 */
import type { ProductType } from 'marketplace/entityConstants';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent, trackLegacyElementInteraction } from '@/analytics/legacy';
import { MARKET_ELEMENT_TYPES } from '@/constants/marketplace';
import { bulletStyles } from './bulletStyles';
import { CollapsedBulletList } from './CollapsedBulletList';
import { OverviewSection } from './OverviewSection';

interface Props {
  title: string;
  bullets?: readonly string[] | null;
  offerId?: string;
  productType: ProductType;
  productPosition?: number | null;
}

/** What is good to know about an account or a loan. */
export function DescriptionSection({ title, bullets, offerId, productType, productPosition }: Props) {
  // Without bullets there is no section, so the title never stands alone.
  if (!bullets?.length) return null;

  // Made anew on each render, which CollapsedBulletList allows for. It fires at most once per
  // mounted list, as that list can't be closed and opened again.
  const trackOpened = () => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MARKET.ELEMENT_INTERACTION, {
      productType,
      productPosition,
      elementType: MARKET_ELEMENT_TYPES.SEE_MORE,
      elementValue: offerId,
    });
    // The second tracker gets the element's type first and no offer id; only the event above says
    // which offer was opened.
    trackLegacyElementInteraction(MARKET_ELEMENT_TYPES.SEE_MORE, { productType, productPosition });
  };

  return (
    <OverviewSection automationNodeName="DescriptionSection" title={title}>
      <CollapsedBulletList bullets={bullets} customStyles={bulletStyles} onToggleOpen={trackOpened} />
    </OverviewSection>
  );
}
