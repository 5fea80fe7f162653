export { LoadableScreen } from './LoadableScreen';
export { WithPageImpression } from './WithPageImpression';
