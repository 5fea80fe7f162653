/*
 * Merges the config of a flex event with the caller's props and the last view from the store,
 * formats the result and hands it to trackLegacyEvent.
 */
import { recursiveSnakeCase, stringifyNestedProperties } from '@/formatters';
import type { AnalyticsState, FlexEventConfig } from '@/store/slices/analytics';
import { trackLegacyEvent } from './trackLegacyEvent';

interface FlexEvent {
  eventConfig: FlexEventConfig;
  eventProps?: Readonly<Record<string, unknown>>;
}

/** Tracks an event that names the screen before it, as the store knew it when the event happened. */
export const trackFlexEvent = ({ eventConfig, eventProps }: FlexEvent, last: AnalyticsState) => {
  const { flexEventType, flexConfig } = eventConfig;
  const lastView =
    flexEventType === 'BETA_APP_VIEW_EVENT'
      ? {
          priorViewApplicationName: last.lastApplicationName,
          priorViewApplicationEventName: last.lastApplicationEventName,
          priorViewNavElement: null,
        }
      : {
          parentViewApplicationName: last.lastApplicationName,
          parentViewApplicationEventName: last.lastApplicationEventName,
        };
  // The order of the spreads decides: eventProps replace fields of flexConfig, and lastView
  // replaces both, so a caller can't set the last view by hand.
  trackLegacyEvent(
    flexEventType,
    stringifyNestedProperties(recursiveSnakeCase({ ...flexConfig, ...eventProps, ...lastView })),
  );
};
