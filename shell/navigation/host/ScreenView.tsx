/*
 * Lays out one screen: status bar and top bar above, the tab bar below, and the content behind
 * them. For each edge, the payload decides whether the content is padded to keep clear of the bars
 * or runs under them. In the second case it learns their height as safe area insets, while
 * `WindowInsets` still gives the window's own.
 */
import { memo, type ReactNode, useMemo } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { WindowInsets } from 'shell/windowInsets';
import { StatusBarTextStyle } from '../constants';
import { type Screen, toPayload } from '../screen';
import { CONSTANTS, setup } from '../setup';
import { useNavigationPicture } from '../store';
import { useBackSwipe } from './backSwipe';
import { ScreenContent } from './ScreenContent';
import { TAB_BAR_HEIGHT } from './TabBar';
import { TopBar } from './TopBar';

interface Props {
  screen: Screen;
  containerId: string;
  isFirst: boolean;
  isModal: boolean;
  tabBar?: ReactNode;
}

/** One screen with its bars. */
export const ScreenView = memo(function ScreenView({ screen, containerId, isFirst, isModal, tabBar }: Props) {
  const isTopmostScreen = useNavigationPicture(({ topmostScreenIds }) => topmostScreenIds.includes(screen.id));
  const insets = useSafeAreaInsets();
  // `ScreenContent` builds its context from this object, so a new one at each drawing would redraw
  // all that reads the context.
  const payload = useMemo(() => toPayload(screen, isFirst, isModal), [screen, isFirst, isModal]);
  const { topBar, drawUnderTopBar, drawUnderBottomBar, drawUnderSystemStatusBar } = payload;
  const defaults = setup.defaults.screen;
  const swipeHandlers = useBackSwipe(!!payload.passProps.backButtonVisible);

  // An example: with an inset of 47 and a top bar of 44, `barsAbove` is 91. Content below the bars
  // gets 91 as padding and a covered top of 0; content under them gets 0 and 91. The two always
  // add up to the bars' height.
  const barsAbove = insets.top + (topBar.hidden ? 0 : CONSTANTS.topBarHeight);
  const barsBelow = insets.bottom + (tabBar ? TAB_BAR_HEIGHT : 0);
  // Without a top bar only the status bar is left to draw under, so the other flag decides.
  const top = (topBar.hidden ? drawUnderSystemStatusBar : drawUnderTopBar) ? 0 : barsAbove;
  const bottom = drawUnderBottomBar ? 0 : barsBelow;
  const covered = useMemo(
    () => ({ top: barsAbove - top, bottom: barsBelow - bottom, left: 0, right: 0 }),
    [barsAbove, barsBelow, top, bottom],
  );

  const statusBar = { ...defaults?.systemStatusBar, ...payload.systemStatusBar };
  // The screen's own color wins. The default color is used only if nothing is drawn under the bar,
  // as it would hide the content there.
  const statusBarColor =
    payload.systemStatusBar?.backgroundColor ?? (top === 0 ? 'transparent' : statusBar.backgroundColor);

  return (
    <View
      {...swipeHandlers}
      style={[
        styles.fill,
        { backgroundColor: payload.nativeBackgroundColor ?? defaults?.nativeBackgroundColor ?? 'white' },
      ]}
    >
      <View style={[styles.above, { paddingTop: insets.top, backgroundColor: statusBarColor }]}>
        {isTopmostScreen && (
          <StatusBar barStyle={statusBar.textStyle === StatusBarTextStyle.Dark ? 'dark-content' : 'default'} />
        )}
        {!topBar.hidden && <TopBar containerId={containerId} payload={payload} />}
      </View>
      <View style={[styles.fill, { paddingTop: top, paddingBottom: bottom }]} collapsable={false}>
        <WindowInsets.Provider value={insets}>
          <SafeAreaInsetsContext.Provider value={covered}>
            <ScreenContent payload={payload} containerId={containerId} isTopmostScreen={isTopmostScreen} />
          </SafeAreaInsetsContext.Provider>
        </WindowInsets.Provider>
      </View>
      {tabBar && <View style={styles.below}>{tabBar}</View>}
    </View>
  );
});

/**
 * `above` comes before the content in the tree and needs its `zIndex` to lie over it; `below`
 * comes after and needs none.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  above: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  below: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
