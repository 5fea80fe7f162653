import { useState } from 'react';
import { eventQueue } from '@/analytics/analytics';
import { Metrics } from '@/theme';
import { DrillableObjectView } from '../public/DrillableObjectView';
import { InspectorScrollView } from './InspectorScrollView';

/** The events that waited to be sent when the screen was opened. */
export function AnalyticsEventQueueScreen() {
  const [queue] = useState(eventQueue.getDiagnosticData);
  return (
    <InspectorScrollView>
      <DrillableObjectView
        keyName="AnalyticsEventQueue"
        value={queue}
        autoExpandDepth={3}
        marginLeft={Metrics.SPACING_MEDIUM}
      />
    </InspectorScrollView>
  );
}
