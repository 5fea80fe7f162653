export { LoadableScreen, useRefreshTimeout } from './LoadableScreen';
