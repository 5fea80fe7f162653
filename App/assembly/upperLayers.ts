// What modules need at run time of layers above them, or of modules that need them in turn. The list is closed. Each is
// loaded when it is first read.
export { analytics } from '@/analytics';
export { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
export { trackLegacyAmplitudeEvent, trackLegacyEvent } from '@/analytics/legacy';
export { tellFailureUnlessTold } from '@/components/toasts';
export { isApptentiveEnabled } from '@/devtools/overrides';
export { refillCache } from '@/features/session';
