import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { sendNativeEvent } from 'shell/nativeEvents';
import { INERT } from '../../hidden';
import { onKeyboardChange } from '../../keyboard';
import { isTabBarVisible, shownToast } from '../model';
import { CONSTANTS, setup } from '../setup';
import { changeNavigation, getNavigationState, useNavigationPicture } from '../store';
import { useBackButton } from './backButton';
import { useDismissedKeyboard } from './dismissedKeyboard';
import { GLIDE } from './motion';
import { Pile } from './Pile';
import { RootView } from './RootView';
import { StackView } from './StackView';
import { TOAST_MARGIN, ToastStrip } from './ToastStrip';

const METRICS = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: CONSTANTS.statusBarHeight, bottom: 0, left: 0, right: 0 },
};

/**
 * Draws whatever `Navigation` is told to show, and until then nothing at all: the native shell leaves its launch picture
 * there until the app's first view appears.
 */
export function NavigationHost() {
  const root = useNavigationPicture(({ state }) => state.root);
  const modals = useNavigationPicture(({ state }) => state.modals);
  const overlay = useNavigationPicture(({ state }) => state.overlay);
  const isBlank = useNavigationPicture(({ state }) => !state.root && !state.overlay && !shownToast(state));
  // A screen without tabs has its buttons where the toast comes: it makes room for it.
  const isToastInTheWay = useNavigationPicture(({ state }) => !!shownToast(state) && !isTabBarVisible(state));
  const [toastHeight, setToastHeight] = useState(0);
  const layers = useMemo(() => (root ? [root, ...modals] : modals), [root, modals]);
  useBackButton();
  useDismissedKeyboard();
  useEffect(
    () =>
      onKeyboardChange(({ isVisible }) => {
        changeNavigation({ ...getNavigationState(), isKeyboardUp: isVisible }).catch(console.error);
      }),
    [],
  );

  if (!setup.store || isBlank) return null;
  return (
    // A store of ours has what the provider uses of a redux store.
    <Provider store={setup.store as Store}>
      <SafeAreaProvider
        initialMetrics={METRICS}
        style={styles.window}
        onLayout={({ nativeEvent }) => sendNativeEvent('windowResized', nativeEvent.layout)}
      >
        <View
          style={[styles.layers, GLIDE, isToastInTheWay && { bottom: toastHeight + TOAST_MARGIN }]}
          {...(overlay && INERT)}
        >
          {/* The first root is simply there: nothing lies under it to rise from. */}
          {layers.length > 0 && (
            <Pile items={layers} motion="rise">
              {(layer) => ('stacks' in layer ? <RootView root={layer} /> : <StackView stack={layer} isModal />)}
            </Pile>
          )}
        </View>
        {overlay && (
          <View style={StyleSheet.absoluteFill}>
            <StackView stack={overlay} />
          </View>
        )}
        <ToastStrip onHeightChange={setToastHeight} />
      </SafeAreaProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({
  // A screen that makes room for a toast would bare the phone's own window, which is black in dark mode.
  window: { flex: 1, overflow: 'hidden', backgroundColor: 'white' },
  layers: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
});
