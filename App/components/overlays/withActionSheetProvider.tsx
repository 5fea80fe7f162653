import { type ComponentType, createContext, useCallback, useContext, useState } from 'react';
import { Navigation, useBackButtonPressed, useShownScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { ActionSheet, type ActionSheetRequest } from './ActionSheet';

const logger = createNamedLogger('withActionSheetProvider');

const ActionSheetContext = createContext<((request: ActionSheetRequest) => void) | undefined>(undefined);

/** Answers the function that opens the screen's action sheet. */
export const useActionSheet = () => {
  const showActionSheet = useContext(ActionSheetContext);
  if (!showActionSheet) throw new Error('useActionSheet() needs withActionSheetProvider around its screen');
  return showActionSheet;
};

/** A screen whose config keeps the back key from the navigation layer has to go back by itself. */
function OwnWayBack() {
  const { containerId, payload } = useShownScreen();
  useBackButtonPressed(() => {
    if (!payload.cancelDefaultBackPress || !payload.passProps.backButtonVisible) return;
    Navigation.pop(containerId).catch((error) => logger.error('the screen was not left', error));
  });
  return null;
}

/** Gives a screen an action sheet. While that is open, the back key cancels it and leaves the screen alone. */
export const withActionSheetProvider = <Props extends object>(Screen: ComponentType<Props>) => {
  function WithActionSheet(props: Props) {
    // The request stays after the choice: the sheet fades out with its options.
    const [sheet, setSheet] = useState<ActionSheetRequest & { isOpen: boolean }>();
    const show = useCallback((request: ActionSheetRequest) => setSheet({ ...request, isOpen: true }), []);

    return (
      <ActionSheetContext.Provider value={show}>
        <Screen {...props} />
        <OwnWayBack />
        {sheet && <ActionSheet {...sheet} onClose={() => setSheet({ ...sheet, isOpen: false })} />}
      </ActionSheetContext.Provider>
    );
  }
  WithActionSheet.displayName = `withActionSheetProvider(${Screen.displayName ?? Screen.name})`;
  return WithActionSheet;
};
