export { modal, modalPush, push } from './mixins/presentation';
export { type ProgressProps, progress } from './mixins/progress';
export { promptToDismiss } from './mixins/promptToDismiss';
export { skippable } from './mixins/skippable';
export { valueProps } from './mixins/valueProps';
export { type DataWatch, NativeBaseFSM } from './NativeBaseFSM';
export { type LoadFunction, NativeNavigationFSM } from './NativeNavigationFSM';
export {
  type AlertPress,
  type AlertRequest,
  openAlert,
  openAppSettingsAlert,
  openNotificationSettingsAlert,
} from './openAlert';
