export { Num } from '@/formatters';
export * from './experiments';
export * from './loggers';
export { logger } from './logPoster';
export * from './taxonomy';
export * from './tracking';
export * as Tracking from './tracking';
export { initBrowserEvents, webAnalytics } from './webAnalytics';
