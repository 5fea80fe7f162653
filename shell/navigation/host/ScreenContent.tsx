/*
 * Finds the component registered under the payload's `componentName` and draws it inside two
 * contexts and an error boundary. `ids` change only with the screen itself, `context` also with
 * its payload and with being topmost, so what reads just the ids isn't drawn again for the others.
 */
import { type ComponentType, type Ref, useEffect, useMemo, useRef } from 'react';
import { listen } from '../events';
import { WEB_PAGE } from '../screen';
import { NavigationContext, ScreenIdsContext } from '../screenContext';
import { setup } from '../setup';
import type { PassProps, PressSource, ScreenContext, TopBarButtonPress } from '../types';
import { WebPage } from '../WebPage';
import { ScreenBoundary } from './ScreenBoundary';

/** A class screen hears of its top-bar buttons by this method. */
interface ScreenInstance {
  topBarButtonPressed?(event: TopBarButtonPress, source?: PressSource): void;
}

type Props = Pick<ScreenContext, 'containerId' | 'payload' | 'isTopmostScreen'>;

/** The registered component with its properties and its context. */
export function ScreenContent({ containerId, payload, isTopmostScreen }: Props) {
  const { componentName, screenId } = payload;
  // The last is the top bar's affair, and new whenever a button was seen.
  const { topBarButtonIdToImpressionId, ...passProps } = payload.passProps;
  const instance = useRef<ScreenInstance>(null);
  const ids = useMemo(() => ({ containerId, screenId, componentName }), [containerId, screenId, componentName]);
  const context = useMemo(() => ({ ...ids, payload, isTopmostScreen }), [ids, payload, isTopmostScreen]);

  useEffect(
    () =>
      listen('screenButtonPressed', (press) => {
        // Every mounted screen hears each press, so the id picks the one that is meant. A function
        // screen that ignores its `ref` leaves `instance` empty, and nothing is called.
        if (press.screenId === screenId) instance.current?.topBarButtonPressed?.(press.event, press.source);
      }),
    [screenId],
  );

  // A name that isn't registered gets the fallback. The ids are passed after `passProps`, so they
  // win over properties of the same name.
  const registered = componentName === WEB_PAGE ? WebPage : (setup.components[componentName] ?? setup.fallback);
  const Screen = registered as ComponentType<PassProps & { ref: Ref<ScreenInstance> }>;

  return (
    <ScreenIdsContext.Provider value={ids}>
      <NavigationContext.Provider value={context}>
        <ScreenBoundary>
          <Screen {...passProps} ref={instance} containerId={containerId} screenId={screenId} />
        </ScreenBoundary>
      </NavigationContext.Provider>
    </ScreenIdsContext.Provider>
  );
}
