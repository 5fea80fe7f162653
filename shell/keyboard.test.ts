/*
 * Plays window and keyboard events to onKeyboardChange, with the platform set to Android.
 */
import { onKeyboardChange } from './keyboard';
import { sendNativeEvent } from './nativeEvents';

jest.mock('./platform', () => ({ ...jest.requireActual('./platform'), isAndroid: true }));

it('tells how much of an Android window is covered, which may shrink out of the way by itself', () => {
  const heights: number[] = [];
  onKeyboardChange(({ height }) => heights.push(height));
  const show = () => sendNativeEvent('keyboardDidShow', { endCoordinates: { height: 300, screenY: 500 } });

  sendNativeEvent('windowResized', { height: 848 });
  show();
  sendNativeEvent('keyboardDidHide');
  expect(heights).toEqual([300, 0]);

  show();
  // The window now ends at 476, above the keyboard's top at 500, so nothing is covered; at 848 it
  // reached below it.
  sendNativeEvent('windowResized', { height: 476 });
  expect(heights.slice(2)).toEqual([300, 0]);
});
