import { memo, type ReactNode, useContext, useEffect, useRef } from 'react';
import {
  Navigation,
  type PressSource,
  type ScreenContext,
  type ShownTopBar,
  type TopBarButton,
  TopBarButtonId,
  useInstrumentationHandler,
} from 'shell/navigation';
import { analytics } from '@/analytics';
import { ImpressionContext, NavigationContext, VisibilityContext } from '@/components/contexts';
import { snakeCase } from '@/formatters/letterCase';

type ImpressionIds = Record<string, string>;

/** By screen and button. A press looks its impression up here: the button's handler is older than the impression. */
const impressionIds = new Map<string, ImpressionIds>();

const findSource = (screenId: string, buttonId: string): PressSource => ({
  navigationSourceImpressionId: impressionIds.get(screenId)?.[buttonId],
});

/**
 * The layer draws the buttons of a screen's top bar, out of reach for `ImpressionWrapper` and `Touchable`. This
 * reports them: that they are seen, that they are pressed, and that a press led to the next screen.
 */
export const TopBarButtonAnalytics = memo(function TopBarButtonAnalytics({ children }: { children: ReactNode }) {
  const screen = useContext(NavigationContext);
  const isVisible = useContext(VisibilityContext) ?? screen?.isTopmostScreen ?? false;
  const parentImpressionId = useContext(ImpressionContext)?.impressionId;
  const known = useRef<ImpressionIds>({});

  useEffect(() => {
    if (screen) instrumentTopBar(screen);
  }, [screen]);

  useEffect(() => {
    if (!screen || !isVisible) return;
    const unknown = buttonsOf(screen).filter(({ id }) => id && !known.current[id]);
    if (unknown.length === 0) return;
    for (const button of unknown) known.current[button.id] = reportImpression(button, parentImpressionId);
    const { screenId } = screen;
    impressionIds.set(screenId, known.current);
    Navigation.updateScreenPassProps(screenId, { topBarButtonIdToImpressionId: { ...known.current } }).catch(ignore);
  }, [screen, isVisible, parentImpressionId]);

  const screenId = screen?.screenId ?? '';
  useEffect(() => () => void impressionIds.delete(screenId), [screenId]);

  useInstrumentationHandler((_event, { buttonId }) => {
    const button = screen && buttonsOf(screen).find(({ id }) => id === buttonId);
    if (!button?.analytics?.suppressEvent) reportPress(button ?? { id: buttonId }, known.current[buttonId]);
  }, isVisible);

  return children;
});

/** The screen may be gone already. */
const ignore = () => {};

const buttonsOf = ({ payload: { topBar, passProps } }: ScreenContext): TopBarButton[] => [
  ...(topBar.leftButton ? [topBar.leftButton] : []),
  ...topBar.rightButtons,
  ...(passProps.syntheticCloseButtonVisible ? [{ id: TopBarButtonId.SyntheticClose }] : []),
  ...(passProps.backButtonVisible ? [{ id: TopBarButtonId.Back }] : []),
];

const entityNameFromButtonId = (id: string) => `top_bar_${snakeCase(id)}_button`;

const reportImpression = ({ id, analytics: settings }: TopBarButton, parentImpressionId: string | undefined) => {
  const impressionId = analytics.uuid();
  analytics.track(settings?.impressionEventType ?? 'element_impression', {
    entity_name: settings?.entityName ?? entityNameFromButtonId(id),
    impression_id: impressionId,
    parent_impression_id: parentImpressionId,
    ...settings?.impressionPayload,
  });
  return impressionId;
};

const reportPress = ({ id, analytics: settings }: TopBarButton, impressionId: string | undefined) =>
  analytics.track(settings?.interactedEventType ?? 'element_interacted', {
    entity_name: settings?.entityName ?? entityNameFromButtonId(id),
    action: 'open',
    interaction_type: 'press',
    impression_id: impressionId,
    navigation_id: analytics.getState('navigation_id'),
    ...settings?.interactedPayload,
  });

/** Handlers that say what led to the press. The layer gives them back with the next picture of the screen. */
const instrumented = new WeakSet<object>();

const instrumentButton = (screenId: string, button: TopBarButton): TopBarButton | undefined => {
  const { onPress } = button;
  if (!onPress || instrumented.has(onPress)) return;
  const sourcedPress: typeof onPress = (pressed) => {
    const source = findSource(screenId, button.id);
    analytics.setPendingNavigationSourceImpressionId(source.navigationSourceImpressionId);
    onPress(pressed, source);
  };
  instrumented.add(sourcedPress);
  return { ...button, onPress: sourcedPress };
};

/** For buttons without a handler of their own: they belong to the top bar's handler, or else to the screen. */
const instrumentButtonPress = (screen: ScreenContext): ShownTopBar['onButtonPress'] => {
  const { onButtonPress } = screen.payload.topBar;
  const hasButton = buttonsOf(screen).some(({ id, onPress }) => !onPress && id !== TopBarButtonId.Back);
  if (!hasButton || (onButtonPress && instrumented.has(onButtonPress))) return;
  const sourcedPress: typeof onButtonPress = (event) => {
    const source = findSource(screen.screenId, event.buttonId);
    if (onButtonPress) onButtonPress(event, source);
    else Navigation.invokeScreenLifecycleEvent(screen.screenId, 'topBarButtonPressed', event, source);
  };
  instrumented.add(sourcedPress);
  return sourcedPress;
};

const instrumentTopBar = (screen: ScreenContext) => {
  const { screenId, containerId, componentName, payload } = screen;
  const { leftButton, rightButtons } = payload.topBar;
  const buttons = [...(leftButton ? [leftButton] : []), ...rightButtons].flatMap(
    (button) => instrumentButton(screenId, button) ?? [],
  );
  const onButtonPress = instrumentButtonPress(screen);
  if (buttons.length === 0 && !onButtonPress) return;
  // The layer finds the buttons by their ids, on whichever side they are.
  const topBar = { rightButtons: buttons, ...(onButtonPress && { onButtonPress }) };
  Navigation.update({ topBar, screenId, containerId, componentName }).catch(ignore);
};
