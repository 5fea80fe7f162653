import { useFonts } from 'expo-font';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { DialogHost } from 'shell/dialogs';
import { NavigationHost } from 'shell/navigation';
import { FONT_FILES } from '@/components/theme';

/** Everything that is ever drawn: the screens, and the phone's own dialogs above them. */
export const AppFrame = () => {
  const [areLoaded, failure] = useFonts(FONT_FILES);
  // Without its own faces the app is still readable.
  if (!areLoaded && !failure) return null;

  return (
    <SafeAreaProvider>
      <NavigationHost />
      <DialogHost />
    </SafeAreaProvider>
  );
};
