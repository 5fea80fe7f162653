import { Navigation, StatusBarTextStyle } from 'shell/navigation';
import { isAndroid } from 'shell/platform';
import { getStore } from '@/boot/getStore';
import { GLOBAL_ICONS } from '@/constants/icons';
import { PresentationScreen } from '@/features/onboarding/presentation/PresentationScreen';
import { withScreenContexts } from '@/navigation/withScreenContexts';
import { DesignTokens, Fonts } from '@/theme';
import { registerListeners } from './listeners';
import { FeatureScreen } from './screens/FeatureScreen';

const { colors } = DesignTokens;

/** Once, at the start of the app. The session's flow then sets the first root. */
export const startNavigation = () => {
  setDefaults();
  registerComponents();
  registerListeners();
};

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

/** What a visitor sees first comes with the start itself; every other screen is found through its config. */
const registerComponents = () =>
  Navigation.register(
    { PresentationScreen: withScreenContexts(PresentationScreen) },
    getStore(),
    withScreenContexts(FeatureScreen),
  );
