export { ContentSearchScreen } from './search/ContentSearchScreen';
