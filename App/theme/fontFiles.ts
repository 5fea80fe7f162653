import { Inter_400Regular_Italic } from '@expo-google-fonts/inter/400Regular_Italic';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { SourceSerif4_600SemiBold } from '@expo-google-fonts/source-serif-4/600SemiBold';
import { Fonts } from './fonts';

/** The app's own faces under the names that `Fonts.type` uses; the frame loads them before the first screen. */
export const FONT_FILES = {
  [Fonts.type.bold]: Inter_700Bold,
  [Fonts.type.emphasis]: Inter_400Regular_Italic,
  [Fonts.type.dovuzezivDisplaySemi]: SourceSerif4_600SemiBold,
};
