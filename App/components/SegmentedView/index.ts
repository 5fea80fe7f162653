export type { SegmentConfig } from './Segment';
export { SegmentedView } from './SegmentedView';
