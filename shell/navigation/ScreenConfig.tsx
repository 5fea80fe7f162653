/*
 * After each render, sends its options to the surrounding screen through updateScreen, filed under
 * an id of its own so that they can be withdrawn when it unmounts. The screen gets handlers that
 * stay the same and look up the newest ones in a ref, so a deep comparison with what was last
 * applied can skip renders that change nothing.
 */
import isEqual from 'fast-deep-equal';
import { type ReactNode, useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { setOptions } from './screen';
import { useScreenIds } from './screenContext';
import { updateScreen } from './store';
import type { ScreenOptions, TopBar, TopBarButton } from './types';

interface Props extends ScreenOptions {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Sets the top bar and the other options of the screen around it, for as long as it is there. */
export function ScreenConfig({ style, children, ...options }: Props) {
  const { screenId } = useScreenIds();
  const source = useId();
  const applied = useRef<ScreenOptions>(null);
  const latest = useRef<ScreenOptions>({});

  // Handlers are new in every render. The layer gets lasting ones, and so hears of real changes only.
  const [handlers] = useState(() => ({
    left: (...press: PressArguments) => latest.current.topBar?.leftButton?.onPress?.(...press),
    right: (...press: PressArguments) => latest.current.topBar?.rightButton?.onPress?.(...press),
    any: (...press: Parameters<NonNullable<TopBar['onButtonPress']>>) =>
      latest.current.topBar?.onButtonPress?.(...press),
    back: () => latest.current.overrideBackPress?.(),
  }));

  const apply = (next: ScreenOptions | null) => {
    // Returns before anything is recorded as applied, so a later render tries again.
    if (!screenId) return;
    applied.current = next;
    updateScreen(screenId, (screen) => setOptions(screen, source, next));
  };

  // Has no dependency list on purpose: the ref needs the newest handlers even when nothing is
  // sent.
  useLayoutEffect(() => {
    latest.current = options;
    const next = {
      ...options,
      topBar: options.topBar && withHandlers(options.topBar, handlers),
      overrideBackPress: options.overrideBackPress && handlers.back,
    };
    if (!isEqual(next, applied.current)) apply(next);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only when the element goes
  useEffect(() => () => apply(null), []);

  // Children passed as null still get the View; only absent ones render nothing.
  return children === undefined ? null : <View style={style ?? styles.fill}>{children}</View>;
}

type Press = NonNullable<TopBarButton['onPress']>;
type PressArguments = Parameters<Press>;

/**
 * Puts in a lasting handler only where the caller gave one, so a button without onPress still
 * counts as having none and is reported as screenButtonPressed.
 */
const withHandlers = (
  { leftButton, rightButton, ...topBar }: TopBar,
  { left, right, any }: { left: Press; right: Press; any: NonNullable<TopBar['onButtonPress']> },
): TopBar => ({
  ...topBar,
  leftButton: leftButton?.onPress ? { ...leftButton, onPress: left } : leftButton,
  rightButton: rightButton?.onPress ? { ...rightButton, onPress: right } : rightButton,
  onButtonPress: topBar.onButtonPress && any,
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
