import { type NativeEvents, onNativeEvent } from './nativeEvents';
import { isAndroid } from './platform';

export interface KeyboardState {
  isVisible: boolean;
  /** How much of the window lies under it. */
  height: number;
}

const HIDDEN: KeyboardState = { isVisible: false, height: 0 };

const followIos = (handler: (keyboard: KeyboardState) => void) => [
  onNativeEvent('keyboardWillShow', ({ endCoordinates: { height } }) => handler({ isVisible: true, height })),
  onNativeEvent('keyboardWillHide', () => handler(HIDDEN)),
];

/** Up to Android 14 a window may end above the keyboard by itself, and tells so a little later. */
const followAndroid = (handler: (keyboard: KeyboardState) => void) => {
  let windowHeight = 0;
  let keyboard: NativeEvents['keyboardDidShow']['endCoordinates'] | undefined;
  const report = () => {
    if (keyboard) handler({ isVisible: true, height: windowHeight > keyboard.screenY ? keyboard.height : 0 });
  };
  return [
    onNativeEvent('keyboardDidShow', ({ endCoordinates }) => {
      keyboard = endCoordinates;
      report();
    }),
    onNativeEvent('keyboardDidHide', () => {
      keyboard = undefined;
      handler(HIDDEN);
    }),
    onNativeEvent('windowResized', ({ height }) => {
      windowHeight = height;
      report();
    }),
  ];
};

/** Tells when the keyboard comes and goes: on iOS as it starts to move, on Android when it has arrived. */
export const onKeyboardChange = (handler: (keyboard: KeyboardState) => void) => {
  const stops = (isAndroid ? followAndroid : followIos)(handler);
  return () => {
    for (const stop of stops) stop();
  };
};
