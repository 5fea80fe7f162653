import { emit } from './events';
import { EMPTY_STATE } from './model';
import { Navigation } from './Navigation';
import { changeNavigation } from './store';

const SILENT_OPERATIONS = [
  'pop',
  'popTo',
  'popToRoot',
  'dismiss',
  'back',
  'switchToTab',
  'setOverlay',
  'removeOverlay',
  'updateScreenPassProps',
] as const;

/**
 * For the tests of one file: `Navigation` records what it is asked and shows nothing. Any container id will do.
 *
 *     const navigation = fakeNavigation();
 *     expect(Navigation.push).toHaveBeenCalledWith('container-1', expect.objectContaining({ route: 'home' }));
 *     navigation.emit('modalDismissed', undefined);
 *
 * Answers are like the real ones: new ids for new screens, a new container for each modal and root.
 * Toasts do queue, show and leave as they would; every test starts without any.
 */
export const fakeNavigation = () => {
  beforeEach(() => {
    let count = 0;
    const show = async (containerId = `container-${count + 1}`) => {
      count += 1;
      return { containerId, screenIds: [`screen-${count}`] };
    };

    jest.spyOn(Navigation, 'register').mockReset();
    jest.spyOn(Navigation, 'setDefaultOptions').mockReset();
    jest.spyOn(Navigation, 'isThere').mockReset().mockReturnValue(true);
    jest.spyOn(Navigation, 'push').mockReset().mockImplementation(show);
    jest
      .spyOn(Navigation, 'replace')
      .mockReset()
      .mockImplementation(async () => {
        const { screenIds } = await show();
        return { screenIds, screenId: screenIds[0] };
      });
    for (const name of ['present', 'setRoot', 'setSingleRoot', 'showWebView'] as const) {
      jest
        .spyOn(Navigation, name)
        .mockReset()
        .mockImplementation(() => show());
    }
    for (const name of SILENT_OPERATIONS) jest.spyOn(Navigation, name).mockReset().mockResolvedValue(undefined);
    for (const name of ['enqueue', 'dismiss', 'dismissBy', 'dismissAll'] as const) {
      jest.spyOn(Navigation.toast, name).mockClear();
    }
    changeNavigation(EMPTY_STATE);
  });

  return {
    /** Plays what the layer would report. */
    emit,
  };
};
