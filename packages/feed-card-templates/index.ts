/*
 * Gathers the package's public exports, with constants and tracking helpers as namespaces.
 */
import * as Constants from './constants';
import * as trackingUtils from './trackingFields';

export { externalComponents } from './externalComponents';
export { FeedCard } from './FeedCard';
export { isCardTemplateSupported, SupportedTemplateTypes } from './templateRegistry';
export { Constants, trackingUtils };
