import { onNativeEvent } from './nativeEvents';
import { isAndroid } from './platform';

export interface KeyboardState {
  isVisible: boolean;
  height: number;
}

/** Tells when the keyboard comes and goes: on iOS as it starts to move, on Android when it has arrived. */
export const onKeyboardChange = (handler: (keyboard: KeyboardState) => void) => {
  const stopShown = onNativeEvent(isAndroid ? 'keyboardDidShow' : 'keyboardWillShow', ({ endCoordinates }) =>
    handler({ isVisible: true, height: endCoordinates.height }),
  );
  const stopHidden = onNativeEvent(isAndroid ? 'keyboardDidHide' : 'keyboardWillHide', () =>
    handler({ isVisible: false, height: 0 }),
  );
  return () => {
    stopShown();
    stopHidden();
  };
};
