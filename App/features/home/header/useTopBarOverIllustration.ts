/*
 * Ties the colours of the bars to how far a list has scrolled. The screen must spread screenConfig
 * and the list must report to onScroll, or the bars never turn solid.
 */
import { useCallback, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { ScreenOptions } from 'shell/navigation';
import { DesignTokens, Metrics } from '@/theme';

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const barsIn = (backgroundColor: string, showBorder: boolean): ScreenOptions => ({
  systemStatusBar: { backgroundColor },
  topBar: { backgroundColor, showBorder },
});

/**
 * Both sets are built once, so scrolling on one side of the threshold gives the screen the same
 * object on each render.
 */
const TRANSPARENT_BARS = barsIn(DesignTokens.colors.transparent, false);
const SOLID_BARS = barsIn(DesignTokens.colors.white, true);

/** The bars let the illustration show until the list has scrolled under them. */
export const useTopBarOverIllustration = () => {
  const [isTransparent, setIsTransparent] = useState(true);
  const onScroll = useCallback(
    ({ nativeEvent }: ScrollEvent) =>
      setIsTransparent(nativeEvent.contentOffset.y < Metrics.showTransparentNavBarThreshold),
    [],
  );
  return { screenConfig: isTransparent ? TRANSPARENT_BARS : SOLID_BARS, onScroll };
};
