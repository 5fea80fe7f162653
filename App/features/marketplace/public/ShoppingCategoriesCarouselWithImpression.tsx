/*
 * Wraps the row of shopping categories so that its appearance is reported as an impression. The
 * same `place` feeds both the payload and the row itself, so the reported section is the one that
 * the row is given. The row counts as a single element, hence the fixed position 0.
 */
import { memo } from 'react';
import { ImpressionWrapper } from '@/components/impressions';
import { ShoppingCategoriesCarousel } from '../carousels/ShoppingCategoriesCarousel';
import { getShoppingSectionName, type ShoppingPlace } from '../carousels/ShoppingTile';

/** The row of product categories. It reaches from edge to edge and brings its own margins. */
export const ShoppingCategoriesCarouselWithImpression = memo(function ShoppingCategoriesCarouselWithImpression(
  place: ShoppingPlace,
) {
  return (
    <ImpressionWrapper
      eventType="element_impression"
      entityName="shopping_categories_carousel"
      payload={{
        section_name: getShoppingSectionName(place),
        section_position: place.sectionIndex,
        element_position: 0,
      }}
      shouldFlexContainer={false}
    >
      <ShoppingCategoriesCarousel {...place} />
    </ImpressionWrapper>
  );
});
