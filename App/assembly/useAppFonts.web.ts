import { FONT_FILES, ICON_FONT_FILES, PHONE_FACE_FILES } from '@/theme/fontFiles.web';
import { Fonts } from '@/theme/fonts';

/** What a text without a face of its own is drawn in, unless the machine has the phone's. */
const NEXT_TO_PHONE_FACE = 'Segoe UI';

const toRule = (name: string, address: string | number, weight = 'normal', display = 'swap') =>
  `@font-face { font-family: '${name}'; font-weight: ${weight}; src: url('${address}'); font-display: ${display} }`;

const rules = [
  ...Object.entries(FONT_FILES).map(([name, address]) => toRule(name, address)),
  ...Object.entries(PHONE_FACE_FILES).map(([weight, address]) => toRule(NEXT_TO_PHONE_FACE, address, weight)),
  // In another face an icon would be a box.
  ...Object.entries(ICON_FONT_FILES).map(([name, address]) => toRule(name, address, 'normal', 'block')),
];

/** A browser needn't wait: it fetches a face when a text first wants it, and shows the text in another until then. */
const style = document.createElement('style');
// Icons look here for their fonts. One whose font isn't listed waits for 12 seconds, and then never shows.
style.id = 'expo-generated-fonts';
style.textContent = rules.join('\n');
document.head.append(style);
// Those of the first screen come while the script still runs.
for (const face of [Fonts.type.dovuzezivDisplaySemi, NEXT_TO_PHONE_FACE]) {
  for (const weight of ['normal', 'bold']) document.fonts.load(`${weight} 1em '${face}'`).catch(console.warn);
}

export const useAppFonts = () => true;
