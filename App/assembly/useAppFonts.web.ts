import { FONT_FILES } from '@/theme/fontFiles';
import { Fonts } from '@/theme/fonts';

const faces = Object.entries(FONT_FILES).map(
  ([name, address]) => `@font-face { font-family: '${name}'; src: url('${address}'); font-display: swap }`,
);

/** A browser needn't wait: it fetches a face when a text first wants it, and shows the text in another until then. */
const style = document.createElement('style');
style.textContent = faces.join('\n');
document.head.append(style);
// The first screen begins with a headline: its face comes while the script still runs.
document.fonts.load(`1em ${Fonts.type.dovuzezivDisplaySemi}`).catch(console.warn);

export const useAppFonts = () => true;
