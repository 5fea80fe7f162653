export { getMarketplaceData } from './getMarketplaceData';
export * from './plain';
export * from './requests';
