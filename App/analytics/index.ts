export { analytics, eventQueue } from './analytics';
