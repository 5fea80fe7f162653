export { useComponentBecameVisible, useScreenBecameLoadedAndVisible } from '../hooks/visibility';
export { type ImpressionSettings, ImpressionWrapper } from './ImpressionWrapper';
export { mergePayloads } from './mergePayloads';
export { doRangesIntersect, ScrollableElementVisibilityDetector } from './ScrollableElementVisibilityDetector';
