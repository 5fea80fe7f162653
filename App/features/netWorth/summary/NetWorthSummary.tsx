/*
 * Shows the net worth tile followed by the breakdown tiles in a carousel with a page indicator,
 * and reports what the member views and swipes. NetWorthSummary feeds it figures from the cache;
 * the carousel can also be given figures directly. The current page lives in state, while the
 * impression ids that the tiles report are kept by index in a map. A swipe joins the two: it looks
 * up the id of the page being left and then moves on.
 */
import { useRef, useState } from 'react';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { trackInteraction } from '@/analytics/trackInteraction';
import { useOnce } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { PageIndicator } from '@/components/scrolling/PageIndicator';
import { QHCarousel } from '@/components/scrolling/QHCarousel';
import type { NetWorthBreakdownItems } from '@/constants/netWorth';
import { DesignTokens, Metrics } from '@/theme';
import { NET_WORTH_EVENTS } from '../tracking';
import { AccountTypeBreakdownSummary } from './AccountTypeBreakdownSummary';
import { getBreakdownItems, type SummaryValues, useSummaryValues } from './breakdownItems';
import { NetWorthBreakdownSummary } from './NetWorthBreakdownSummary';
import { TileImpression } from './TileImpression';

/**
 * The literal type sets this tile apart from the breakdown items, so the check in renderItem
 * narrows the others to what AccountTypeBreakdownSummary takes.
 */
const NET_WORTH_TILE = { type: 'NetWorth', analyticsName: 'net_worth_tile' } as const;

interface Props {
  initialCarouselItemKey?: NetWorthBreakdownItems;
}

/** The top of the tab for members without the history. */
export const NetWorthSummary = (props: Props) => <NetWorthSummaryCarousel {...useSummaryValues()} {...props} />;

/** The carousel itself, for any figures. */
export function NetWorthSummaryCarousel({ initialCarouselItemKey = 'NetWorth', ...values }: Props & SummaryValues) {
  // Optional tiles appear once their totals are known, so the length and the later indexes can
  // change between renders.
  const tiles = [NET_WORTH_TILE, ...getBreakdownItems(values)];
  // The net worth tile is at 0, so Assets opens at 1 and Debts at 2.
  const initialPage = useOnce(tiles.findIndex(({ type }) => type === initialCarouselItemKey));
  const [page, setPage] = useState(initialPage);
  // A ref, because a newly reported id should not cause a render; the ids are read only at the
  // next swipe.
  const impressionIds = useRef(new Map<number, string>()).current;

  const turnTo = (next: number) => {
    // The legacy event names the tile arrived at. The interaction below uses page, which still
    // holds the tile being left because setPage takes effect with the next render: going from 0 to
    // 1 sends card Assets with the impression id of tile 0.
    trackLegacyAmplitudeEvent(NET_WORTH_EVENTS.BROWSED_CAROUSEL, { carouselCard: tiles[next].type });
    trackInteraction({
      entity_name: 'net_worth_tile_swipe',
      action: 'browse',
      interaction_type: 'swipe',
      impression_id: impressionIds.get(page),
    });
    setPage(next);
  };

  return (
    <ImpressionWrapper
      eventType="net_worth_carousel_impression"
      entityName="net_worth_carousel"
      payload={{
        additional_attributes: {
          feature_name: 'net_worth',
          carousel_tiles_included: tiles.map(({ analyticsName }) => analyticsName),
        },
      }}
      shouldFlexContainer={false}
    >
      <QHCarousel
        data={tiles}
        initialItem={initialPage}
        keyExtractor={({ type }) => type}
        onSnapToItem={turnTo}
        renderItem={({ item, index }) => (
          <TileImpression
            index={index}
            analyticsName={item.analyticsName}
            onImpressionIdChange={(id) => impressionIds.set(index, id)}
          >
            {item.type === 'NetWorth' ? (
              <NetWorthBreakdownSummary
                totalNetWorth={values.totalNetWorth}
                totalAssets={values.totalAssets}
                totalLiabilities={values.totalDebtsIncludingMortgages}
              />
            ) : (
              <AccountTypeBreakdownSummary {...item} />
            )}
          </TileImpression>
        )}
      />
      <PageIndicator
        totalPages={tiles.length}
        currentPage={page}
        bulletColor={DesignTokens.colors['neutral-light']}
        style={{ marginBottom: Metrics.SPACING_MEDIUM }}
      />
    </ImpressionWrapper>
  );
}
