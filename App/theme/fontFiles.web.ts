import italic from '@fontsource/inter/files/inter-latin-400-italic.woff2';
import bold from '@fontsource/inter/files/inter-latin-700-normal.woff2';
import serif from '@fontsource/source-serif-4/files/source-serif-4-latin-600-normal.woff2';
import { Fonts } from './fonts';

/** A browser gets the Latin letters alone: a twentieth of the bytes. */
export const FONT_FILES = {
  [Fonts.type.bold]: bold,
  [Fonts.type.emphasis]: italic,
  [Fonts.type.dovuzezivDisplaySemi]: serif,
};
