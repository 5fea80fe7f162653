export { VALID_DEEP_LINK_WEBVIEW_HOSTNAMES } from './hosts';
export * from './parse';
export * from './phone';
export { addParamsToUrl } from './query';
export * from './redact';
export * from './site';
