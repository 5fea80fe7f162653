/*
 * Checks the props of a page view, starts the view and then tracks its event with the memory
 * figures added.
 */
import { FlowId } from 'auth-tools/constants';
import { ELEMENT_TYPES, LEGACY_DWH_EVENT_TYPES } from '@/constants/analytics';
import { startPageView } from '@/sdk/pageView';
import { optional } from '../events/defineEvent';
import { checkProps } from './checkProps';
import { readMemoryUsage } from './memoryUsage';
import { type LegacyProps, trackLegacyEvent } from './trackLegacyEvent';

const PAGE_VIEW_PROPS = {
  prevRoute: optional('string'),
  timePrevRouteShown: optional('number'),
  flowId: optional(FlowId),
  flowOriginRoute: optional('string'),
  flowOriginElement: optional(ELEMENT_TYPES),
  flowOriginElementIdentifier: optional('string'),
};

/** Begins a page view: events and requests belong to it until the next one. */
export const trackLegacyPageView = async (url: string, eventData: LegacyProps) => {
  checkProps(eventData, PAGE_VIEW_PROPS, LEGACY_DWH_EVENT_TYPES.PAGE_VIEW_EVENT);
  // Comes before the wait, so events tracked while the memory is being read already belong to the
  // new page.
  startPageView(url);
  const memory = await readMemoryUsage();
  // The props stay nested under eventData, where a memory figure replaces a prop of the same name.
  trackLegacyEvent(LEGACY_DWH_EVENT_TYPES.PAGE_VIEW_EVENT, { eventData: { ...eventData, ...memory } });
};
