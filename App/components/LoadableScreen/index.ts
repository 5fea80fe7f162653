export { LoadableScreen } from './LoadableScreen';
