import { type Context, useContext, useEffect, useRef } from 'react';
import { useLatest } from 'shell/useLatest';
import { ImpressionContext, NavigationContext, VisibilityContext } from '../contexts';

interface VisibilityOptions {
  visibilityContext?: Context<boolean | undefined>;
  /** Not for the first time. */
  skipFirst?: boolean;
}

/** Hears whenever this part of the screen comes into view or leaves it. A part that starts out of view has not left it. */
export const useOnVisibilityChange = (
  callback: (isVisible: boolean) => void,
  { visibilityContext = VisibilityContext, skipFirst = false }: VisibilityOptions = {},
) => {
  const isVisible = useContext(visibilityContext) === true;
  const report = useLatest(callback);
  const seen = useRef({ isVisible: false, hasChanged: false });
  useEffect(() => {
    const isFirst = !seen.current.hasChanged;
    if (isVisible === seen.current.isVisible) return;
    seen.current = { isVisible, hasChanged: true };
    if (!(isFirst && skipFirst)) report.current(isVisible);
  }, [isVisible, skipFirst, report]);
};

export const useOnVisible = (callback: () => void, options?: VisibilityOptions) =>
  useOnVisibilityChange((isVisible) => isVisible && callback(), options);

export const useOnInvisible = (callback: () => void, options?: VisibilityOptions) =>
  useOnVisibilityChange((isVisible) => !isVisible && callback(), options);

/** Hears each new id of the impression around the component. */
export const useImpressionIdChangeEffect = <Argument>(
  callback: (impressionId: string, argument: Argument) => void,
  argument: Argument,
) => {
  const impressionId = useContext(ImpressionContext)?.impressionId;
  const report = useLatest((id: string) => callback(id, argument));
  useEffect(() => {
    if (impressionId) report.current(impressionId);
  }, [impressionId, report]);
};

/** Hears each time the component comes into view. */
export const useComponentBecameVisible = (callback?: () => void) => useOnVisible(() => callback?.());

/**
 * Hears once for each time the screen comes to the top, as soon as no dependency is undefined: what the callback
 * reports may still have to load.
 */
export const useScreenBecameLoadedAndVisible = (callback: () => void, dependencies: unknown[] = []) => {
  const isTopmostScreen = useContext(NavigationContext)?.isTopmostScreen === true;
  const isLoaded = !dependencies.includes(undefined);
  const isPending = useRef(false);
  const report = useLatest(callback);

  useEffect(() => {
    if (isTopmostScreen) isPending.current = true;
  }, [isTopmostScreen]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen that comes to the top may be loaded already
  useEffect(() => {
    if (!isLoaded || !isPending.current) return;
    isPending.current = false;
    report.current();
  }, [isTopmostScreen, isLoaded, report]);
};
