/*
 * Reports analytics events to the event log of the debugging tool. Both loggers pass through one
 * helper, which hands tellTapir a callback, so an event logged before the client runs can wait
 * there with the other messages.
 */
import { tellTapir } from './tapir';

/** How far an event of the queue has come. */
export const TapirAnalyticStatusType = {
  PENDING: 'analytics/pending',
  SENDING: 'analytics/sending',
  SUCCESS: 'analytics/success',
  ERROR: 'analytics/error',
} as const;
export type TapirAnalyticStatus = (typeof TapirAnalyticStatusType)[keyof typeof TapirAnalyticStatusType];

export const TapirLegacyAnalyticStatusType = {
  SUCCESS: 'legacy-analytics/success',
  ERROR: 'legacy-analytics/error',
} as const;
export type TapirLegacyAnalyticStatus =
  (typeof TapirLegacyAnalyticStatusType)[keyof typeof TapirLegacyAnalyticStatusType];

interface QueuedEvent {
  /** Its id in the queue: the same one in each report of the event. */
  id: string;
  eventType: string;
  payload: unknown;
  error?: unknown;
}

const report = (data: { id: string; subtype: string; event: object }) =>
  tellTapir(({ eventLog }) => eventLog.send({ type: 'analytics', level: 'info', data }));

/**
 * The whole record goes along as the event, including its error if it has one.
 */
export const logAnalyticEventToTapir = (record: QueuedEvent, status: TapirAnalyticStatus) =>
  report({ id: record.id, subtype: status, event: record });

let legacyEventCount = 0;

export const logLegacyAnalyticEventToTapir = (
  eventType: string,
  payload: unknown,
  subtype: TapirLegacyAnalyticStatus,
) => {
  // Legacy callers pass no id, so a running count since the module was loaded serves as one,
  // beginning with '1'.
  legacyEventCount += 1;
  const id = String(legacyEventCount);
  report({ id, subtype, event: { eventType, payload, id } });
};
