export { useComponentBecameVisible, useScreenBecameLoadedAndVisible } from '../hooks/visibility';
export { type ImpressionSettings, ImpressionWrapper } from './ImpressionWrapper';
export { doRangesIntersect, ScrollableElementVisibilityDetector } from './ScrollableElementVisibilityDetector';
