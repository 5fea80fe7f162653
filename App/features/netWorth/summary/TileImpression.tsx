/*
 * Wraps a tile so that its impression is tracked with its position and name, and passes the
 * impression id on to a caller that wants it. The hook that listens for the id sits in ReportId so
 * that it runs beneath ImpressionWrapper and not above it.
 */
import type { ReactNode } from 'react';
import { useImpressionIdChangeEffect } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';

interface Props {
  /**
   * Counts from zero and is sent unchanged as the element's position.
   */
  index: number;
  analyticsName: string;
  /**
   * Optional: the carousel stores the id for its swipe events, while the vertical list does
   * without it.
   */
  onImpressionIdChange?: (impressionId: string, index: number) => void;
  children: ReactNode;
}

export const TileImpression = (props: Props) => (
  <ImpressionWrapper
    eventType="net_worth_tile_impression"
    entityName="net_worth_tile"
    payload={{
      element_position: props.index,
      additional_attributes: { feature_name: 'net_worth', tile_name: props.analyticsName, display_type: 'tile' },
    }}
    shouldFlexContainer={false}
  >
    <ReportId {...props} />
  </ImpressionWrapper>
);

function ReportId({ index, onImpressionIdChange, children }: Props) {
  useImpressionIdChangeEffect((id) => onImpressionIdChange?.(id, index), index);
  return children;
}
