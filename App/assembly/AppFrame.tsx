import { DialogHost } from 'shell/dialogs';
import { NavigationHost } from 'shell/navigation';
import { useAppFonts } from './useAppFonts';

/** Everything that is ever drawn: the screens, and the phone's own dialogs above them. */
export const AppFrame = () =>
  useAppFonts() && (
    <DialogHost>
      <NavigationHost />
    </DialogHost>
  );
