/*
 * Prepares navigation before anything is shown: it sets the app-wide look, registers the screen
 * components by name and then starts the listeners. No root is set here.
 */
import { Navigation, StatusBarTextStyle } from 'shell/navigation';
import { isAndroid } from 'shell/platform';
import { registerListeners } from '@/boot/listeners';
import { DesignTokens, Fonts } from '@/components/theme';
import { GLOBAL_ICONS } from '@/constants/images';
import { getStore } from '@/store/getStore';
import { screens, UnbuiltScreen } from './screens';
import { withScreenContexts } from './withScreenContexts';

const { colors } = DesignTokens;

/** Once, at the start of the app. The session's flow then sets the first root. */
export const startNavigation = () => {
  setDefaults();
  registerComponents();
  registerListeners();
};

/**
 * These apply app-wide, but a screen config can carry values of its own, as `CreditCheckLoading`
 * does with `nativeBackgroundColor`.
 */
const setDefaults = () =>
  Navigation.setDefaultOptions({
    topBar: { showBorder: false, backgroundColor: colors.white, tintColor: colors['neutral-darkest'] },
    tabBar: {
      tintColor: colors['neutral-light'],
      selectedTintColor: colors['neutral-darkest'],
      titleColor: colors['neutral-darker'],
      selectedTitleColor: colors['neutral-darkest'],
    },
    screen: {
      systemStatusBar: { backgroundColor: colors.white, textStyle: StatusBarTextStyle.Dark },
      nativeBackgroundColor: colors.white,
      defaultCloseButtonImage: GLOBAL_ICONS.close,
      // iOS has an arrow of its own.
      defaultBackButtonImage: isAndroid ? GLOBAL_ICONS.backArrow : undefined,
      disableDismissGesture: true,
    },
    fonts: { regular: Fonts.type.base, strong: Fonts.type.bold },
  });

/**
 * The names are kept as they are, because configs refer to a component by its `componentName`.
 * Registering a lazy screen doesn't fetch its script, which is loaded in an effect once the screen
 * is rendered.
 */
const registerComponents = () =>
  Navigation.register(
    Object.fromEntries(Object.entries(screens).map(([name, screen]) => [name, withScreenContexts(screen)])),
    getStore(),
    withScreenContexts(UnbuiltScreen),
  );
