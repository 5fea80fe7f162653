import type { Action } from 'redux';

/** What a web page reported as seen since it was opened: by element, the event or just `true`. */
export type ImpressionsState = Readonly<Record<string, unknown>> & { preventPageviewReset: boolean };

export const IMPRESSION_REPORTED = 'IMPRESSION_REPORTED';
export const PREVENT_IMPRESSIONS_RESET_ON_PAGEVIEW = 'PREVENT_IMPRESSIONS_RESET_ON_PAGEVIEW';
/** Spelled like this by everybody who sends it. */
export const RESET_IMPRESSONS = 'RESET_IMPRESSONS';
export const UPDATE_PATH = '@@router/UPDATE_PATH';
export const LOCATION_CHANGE = '@@router/LOCATION_CHANGE';
export const UPDATE_HISTORY = '@@router/CALL_HISTORY_METHOD';

export const impressionReported = (elementId: string | number, eventData?: object) => ({
  type: IMPRESSION_REPORTED,
  elementId,
  eventData,
});

const NOTHING_SEEN: ImpressionsState = { preventPageviewReset: false };

/** Each element counts once for each page. */
export const reducer = (state = NOTHING_SEEN, action: Action): ImpressionsState => {
  switch (action.type) {
    case IMPRESSION_REPORTED: {
      const { elementId, eventData = true } = action as ReturnType<typeof impressionReported>;
      return { ...state, [elementId]: eventData };
    }
    case PREVENT_IMPRESSIONS_RESET_ON_PAGEVIEW:
      return { ...state, preventPageviewReset: true };
    case RESET_IMPRESSONS:
    case UPDATE_PATH:
    case LOCATION_CHANGE:
    case UPDATE_HISTORY:
      return state.preventPageviewReset ? state : NOTHING_SEEN;
    default:
      return state;
  }
};
