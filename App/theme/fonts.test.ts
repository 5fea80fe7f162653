/**
 * Loads the fonts module afresh for a given platform and brand, and returns two font families,
 * because that module makes its choice while loading.
 */
const loadFonts = (isAndroid: boolean, brand: string) => {
  jest.resetModules();
  jest.doMock('shell/platform', () => ({ ...jest.requireActual('shell/platform'), isAndroid }));
  jest.doMock('shell/modules/QHDevice', () => ({ QHDevice: { systemInfo: { brand } } }));
  const { Fonts } = require('./fonts') as typeof import('./fonts');
  return [Fonts.style.body, Fonts.style.feedStatement].map(({ fontFamily }) => fontFamily);
};

// An undefined family means the phone's own font. The display face keeps its name even on OnePlus,
// where plain text is forced to Roboto.
it.each([
  { isAndroid: true, brand: 'OnePlus', fonts: ['Roboto', 'dovuzeziv_display_semibold'] },
  { isAndroid: true, brand: 'google', fonts: [undefined, 'dovuzeziv_display_semibold'] },
  { isAndroid: false, brand: 'Apple', fonts: [undefined, 'DovuzezivDisplay-Semi'] },
])('leaves plain text to the phone, but for OnePlus: $brand', ({ isAndroid, brand, fonts }) => {
  expect(loadFonts(isAndroid, brand)).toEqual(fonts);
});
