export { showAccountLinkingToastForStatus, updateAccountLinkingErrorToast } from './accountLinkingToasts';
export {
  enqueueToastWithAnalyticsTracking,
  showErrorToast,
  showInfoToast,
  type ToastMessage,
  type ToastType,
} from './enqueueToast';
export { tellFailure, tellFailureUnlessTold, withdrawFailure } from './tellFailure';
