/*
 * Creates the plain actions that start, stop, fill and move flows, and the one that records where
 * a visit came from. None of them sends a request. The tracking action reads the page's address
 * and taxonomy while it is being created, so its payload is a snapshot of that moment.
 */
import { Channel, Element, FlowDirection, type FlowId, FlowStoppedReason, Mode } from '../constants';
import { createAction } from '../core';

export interface FlowOptions extends Record<string, unknown> {
  initialData?: Record<string, unknown>;
  /** Keeps the data of the last time under `initialData`. */
  resumeFlow?: boolean;
}

export const startFlow = createAction('Start flow', (flowId: FlowId, options?: FlowOptions) => ({ flowId, options }));
/**
 * Without a reason the flow counts as closed.
 */
export const stopFlow = createAction(
  'Stop flow',
  (flowId: FlowId, reason: FlowStoppedReason = FlowStoppedReason.CLOSED) => ({ flowId, reason }),
);
export const addFlowData = createAction('Add flow data', (flowId: FlowId, data: Record<string, unknown>) => ({
  flowId,
  data,
}));
export const removeFlowData = createAction('Remove flow data', (flowId: FlowId, key: string) => ({ flowId, key }));
export const resetFlow = createAction('Reset flow', (flowId: FlowId) => ({ flowId }));
export const changeFlowStep = createAction(
  'Change flow step',
  (flowId: FlowId, step?: Record<string, unknown>, direction: FlowDirection = FlowDirection.FORWARD) => ({
    flowId,
    step,
    direction,
  }),
);
export const stepForward = createAction<unknown>('Advance flow step');
export const stepBack = createAction<unknown>('Flow step back');
export const changeAuthType = createAction<unknown>('Switch between reg/signin steps');

type Texts = Record<string, string | undefined>;

/** What the address of a web page, and what the page says about itself, tell of the visit. */
const trackingParamsOfPage = (): Texts => {
  // Outside a browser `location` is undefined; the query and `page` are then empty objects and
  // only the fixed defaults remain. Of a parameter given twice, the last value wins.
  const { location, qhPageTaxonomy: page = {} } = globalThis as { location?: Location; qhPageTaxonomy?: Texts };
  const query: Texts = Object.fromEntries(new URLSearchParams(location?.search));
  const isFromEmail = query.utm_medium === Channel.EMAIL;
  // A visit from an e-mail lacks the last six keys altogether, since spreading `false` adds
  // nothing. For others the query goes before the page: `?trk_topic=a` beats `page.topic`, and so
  // does an empty `?trk_topic=`, as `??` passes over only null and undefined.
  return {
    trk_origin: query.trk_origin,
    trk_source: query.trk_source,
    trk_version: query.trk_version,
    trk_location: query.trk_location,
    trk_format: query.trk_format,
    trk_mode: Mode.EMBED,
    trk_channel: isFromEmail ? Channel.EMAIL : Channel.WEB,
    ...(!isFromEmail && {
      trk_vertical: query.trk_vertical ?? page.vertical,
      trk_topic: query.trk_topic ?? page.topic,
      trk_nldt: query.trk_nldt ?? page.pageType,
      trk_pagetype: query.trk_pagetype ?? page.contentType,
      trk_element: query.trk_element ?? Element.DEFAULT,
      trk_copy: query.trk_copy,
    }),
  };
};

interface TrackingParams {
  trk?: Texts;
  amplitudeOnlyTrk?: Record<string, unknown>;
  appName?: string;
}

/**
 * The caller's `trk` is spread last and so wins over the page, even where it holds a key set to
 * undefined.
 */
export const updateTrackingParams = createAction(
  'TRACK: Update tracking params',
  ({ trk, amplitudeOnlyTrk = {}, appName }: TrackingParams) => ({
    trk: { ...trackingParamsOfPage(), ...trk },
    amplitudeOnlyTrk,
    appName,
  }),
);
