/*
 * Checks darkening and opacity on six-digit colours, with or without "#".
 */
import { addAlphaToHexColor, changeHexColorByAmount } from './colorFunctions';

// F7 is 247; times 0.92 gives 227.24, so e3. Three digits pass unchanged.
it.each([
  ['#ffffff', '#ebebeb'],
  ['FFFFFF', '#ebebeb'],
  ['#F7F7F7', '#e3e3e3'],
  ['#EEF7FF', '#dbe3eb'],
  ['#000', '#000'],
])('darkens %s to %s', (color, darker) => {
  expect(changeHexColorByAmount(color, 0.92)).toBe(darker);
});

// Half of 255 rounds to 128: 80.
it.each([
  ['#EEF7FF', 0.5, '#eef7ff80'],
  ['#ffffff', 1, '#ffffffff'],
  ['#ffffff', 0, '#ffffff00'],
  ['#EEF7FF', undefined, '#eef7ff'],
])('gives %s the opacity %s', (color, alpha, result) => {
  expect(addAlphaToHexColor(color, alpha)).toBe(result);
});
