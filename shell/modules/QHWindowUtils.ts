import { nativeModule } from '../nativeModule';

/** Android only: what the window does when the keyboard comes. */
interface QHWindowUtilsModule {
  INPUT_MODE_SOFT_INPUT_ADJUST_RESIZE: number;
  INPUT_MODE_SOFT_INPUT_ADJUST_PAN: number;
  setWindowSoftInput(mode: number): void;
}

export const QHWindowUtils = nativeModule<QHWindowUtilsModule>('QHWindowUtils', {
  INPUT_MODE_SOFT_INPUT_ADJUST_RESIZE: 16,
  INPUT_MODE_SOFT_INPUT_ADJUST_PAN: 32,
  setWindowSoftInput() {},
});
