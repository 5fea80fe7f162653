/**
 * Whether an answer was asked for before a moment. When the phone's clock has been set back, the moment may lie ahead:
 * then only a saved answer was, which counts as asked at 0.
 */
export const isAskedBefore = (requestStartTime: number, moment = 0) =>
  requestStartTime < (moment > Date.now() ? 1 : moment);
