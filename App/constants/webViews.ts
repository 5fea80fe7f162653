/** Added to every address that a web view of the app opens. */
export const WEBVIEW_TRACKING_PARAMETERS = { trk_source: 'mobile' } as const;

/** The titles of web views in test mode begin with it. */
export const QA_WEB_TITLE = 'QA: WebView';
export const QA_STRUCTURED_CONTENT_TITLE = 'QA: Structured Content';
