import ionicons from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/Ionicons.ttf';
import materialIcons from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialIcons.ttf';
import italic from '@fontsource/inter/files/inter-latin-400-italic.woff2';
import regular from '@fontsource/inter/files/inter-latin-400-normal.woff2';
import medium from '@fontsource/inter/files/inter-latin-500-normal.woff2';
import bold from '@fontsource/inter/files/inter-latin-700-normal.woff2';
import serif from '@fontsource/source-serif-4/files/source-serif-4-latin-600-normal.woff2';
import { Fonts } from './fonts';

/** Stand in for the phone's own face, by weight. */
export const PHONE_FACE_FILES = { 400: regular, 500: medium, 700: bold };

/** A browser gets the Latin letters alone: a twentieth of the bytes. */
export const FONT_FILES = {
  [Fonts.type.bold]: bold,
  [Fonts.type.emphasis]: italic,
  [Fonts.type.dovuzezivDisplaySemi]: serif,
};

/** Under the names that the icons use. */
export const ICON_FONT_FILES = { ionicons, material: materialIcons };
