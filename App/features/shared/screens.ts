export { EmptyScreen } from './EmptyScreen';
export { FetchingScreen } from './FetchingScreen';
export { GlobalLoaderScreen } from './GlobalLoaderScreen';
export { MoreScreen } from './MoreScreen';
export { PushPermissionScreen } from './PushPermissionScreen';
export { SupportScreen } from './SupportScreen';
export { TermsOfServiceScreen } from './TermsOfServiceScreen';
export { WebViewScreen } from './WebViewScreen';
