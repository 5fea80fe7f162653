/** The device that shows a web page. The app itself has no such text and gets only noes. */
const userAgent = globalThis.navigator?.userAgent ?? '';

const isAppleMobileDevice = /iPhone|iPad|iPod/i.test(userAgent);

/** @public */
export const isAndroidMobileDevice = /Android/i.test(userAgent);
export const isAnyMobileDevice = isAppleMobileDevice || isAndroidMobileDevice || /Mobile/i.test(userAgent);
/** @public */
export const isNonAppleMobileDevice = isAnyMobileDevice && !isAppleMobileDevice;

/** The page is shown by the app. @public */
export const isInWebView = () => userAgent.startsWith('Quillhaven/');
