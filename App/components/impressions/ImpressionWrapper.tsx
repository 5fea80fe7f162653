import { memo, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { AnalyticsContext, ImpressionContext, ScrollDetailsContext, VisibilityContext } from '../contexts';
import { useLatest } from '../hooks';
import { ScrollableElementVisibilityDetector } from './ScrollableElementVisibilityDetector';

/** Impression settings that a component takes as one property. */
export interface ImpressionSettings {
  eventType: string;
  entityName?: string;
  /** Further fields of the event. */
  payload?: Record<string, unknown>;
}

interface Props extends ImpressionSettings {
  children?: ReactNode;
  /** Draws the children only. What happens in them counts for the impression around this one. */
  disableEventEmission?: boolean;
  /** In a scroll container the children get a view of their own. It fills its parent unless this is false. */
  shouldFlexContainer?: boolean;
}

/** Tells analytics each time its children come into view. */
export const ImpressionWrapper = memo(function ImpressionWrapper({
  disableEventEmission,
  shouldFlexContainer,
  ...impression
}: Props) {
  const { verticalScrollDetails, horizontalScrollDetails } = useContext(ScrollDetailsContext) ?? {};
  if (disableEventEmission) return impression.children;
  if (!verticalScrollDetails && !horizontalScrollDetails) return <Impression {...impression} />;
  return (
    <ScrollableElementVisibilityDetector shouldFlexContainer={shouldFlexContainer}>
      <Impression {...impression} />
    </ScrollableElementVisibilityDetector>
  );
});

interface ImpressionProps extends ImpressionSettings {
  children?: ReactNode;
}

function Impression({ children, ...settings }: ImpressionProps) {
  const analytics = useContext(AnalyticsContext);
  const isVisible = useContext(VisibilityContext) === true && analytics !== undefined;
  const [{ wasVisible, impressionId }, setSighting] = useState<{ wasVisible: boolean; impressionId?: string }>({
    wasVisible: false,
  });
  // The children know the id from the first moment that they are in view.
  if (isVisible !== wasVisible) {
    setSighting({ wasVisible: isVisible, impressionId: isVisible ? analytics.uuid() : impressionId });
  }
  const context = useMemo(() => ({ impressionId }), [impressionId]);
  return (
    <ImpressionContext.Provider value={context}>
      <Report {...settings} impressionId={impressionId} />
      {children}
    </ImpressionContext.Provider>
  );
}

/** Stands before the children, because effects run in the order of the tree: the whole is reported before its parts. */
function Report({ eventType, entityName, payload, impressionId }: ImpressionSettings & { impressionId?: string }) {
  const analytics = useContext(AnalyticsContext);
  const track = useLatest((id: string) => {
    analytics?.track(eventType, { entity_name: entityName, impression_id: id, ...payload });
  });
  useEffect(() => {
    if (impressionId) track.current(impressionId);
  }, [impressionId, track]);
  return null;
}
