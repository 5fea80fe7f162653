export { PRODUCTION_DOMAIN, VALID_DEEP_LINK_WEBVIEW_HOSTNAMES } from './hosts';
export * from './parse';
export * from './phone';
export { addParamsToUrl, changeQuery } from './query';
export * from './redact';
export * from './site';
