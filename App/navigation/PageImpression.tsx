import { memo, type ReactNode, useContext, useMemo } from 'react';
import { useScreenIds } from 'shell/navigation';
import { mergeDeep } from '@/boot/mergeDeep';
import { AnalyticsContext } from '@/components/contexts';
import { ImpressionWrapper } from '@/components/impressions';
import { snakeCase } from '@/formatters/letterCase';
import { TopBarButtonAnalytics } from './topBarAnalytics';

interface Props {
  /** The screen's config has names for the rest; what is given here wins. */
  entityName?: string;
  eventType?: string;
  payload?: Record<string, unknown>;
  children: ReactNode;
}

/** Tells analytics each time the member sees the screen, or the page of a screen that has several. */
export const PageImpression = memo(function PageImpression({ entityName, eventType, payload, children }: Props) {
  const { componentName = '' } = useScreenIds();
  const config = useContext(AnalyticsContext)?.pageImpressionConfig;
  const { event_type: ownEventType, ...fields } = useMemo(
    () => mergeDeep({ ...config?.payloadFields }, payload),
    [config, payload],
  );
  return (
    <ImpressionWrapper
      eventType={eventType ?? (ownEventType ? String(ownEventType) : 'page_impression')}
      entityName={entityName || config?.entityName || snakeCase(componentName)}
      payload={fields}
    >
      <TopBarButtonAnalytics>{children}</TopBarButtonAnalytics>
    </ImpressionWrapper>
  );
});
