import { useFonts } from 'expo-font';
import { FONT_FILES } from '@/theme/fontFiles';

/** May the app draw? Without its own faces it is still readable. */
export const useAppFonts = (): boolean => {
  const [areLoaded, failure] = useFonts(FONT_FILES);
  return areLoaded || !!failure;
};
