/*
 * Reports the buttons of a screen's top bar from within the screen's React tree. While the screen
 * is visible, an effect sends one impression per new button and hands the resulting ids to the
 * screen's pass props. Presses come in through the instrumentation handler, which looks up the
 * same ids, so an impression and a later press share one `impression_id`.
 */
import { memo, type ReactNode, useContext, useEffect, useRef } from 'react';
import {
  Navigation,
  type ScreenContext,
  type TopBarButton,
  TopBarButtonId,
  useInstrumentationHandler,
} from 'shell/navigation';
import { analytics } from '@/analytics';
import { ImpressionContext, NavigationContext, VisibilityContext } from '@/components/contexts';
import { snakeCase } from '@/formatters/letterCase';

/**
 * The layer draws the buttons of a screen's top bar, out of reach for `ImpressionWrapper` and `Touchable`. This
 * reports them: that they are seen, that they are pressed, and that a press led to the next screen.
 */
export const TopBarButtonAnalytics = memo(function TopBarButtonAnalytics({ children }: { children: ReactNode }) {
  const screen = useContext(NavigationContext);
  // The nearest `VisibilityContext` decides, even when it says false. Without one, being the
  // topmost screen counts, and outside a screen nothing is visible.
  const isVisible = useContext(VisibilityContext) ?? screen?.isTopmostScreen ?? false;
  const parentImpressionId = useContext(ImpressionContext)?.impressionId;
  // Impression ids by button id. A ref outlives renders and visits, so a button isn't reported
  // again when the member returns to the screen.
  const known = useRef<Record<string, string>>({});

  useEffect(() => {
    if (!screen || !isVisible) return;
    // Once all buttons are known the effect ends here, so an update of the pass props can't set
    // off another round of reports.
    const unknown = buttonsOf(screen).filter(({ id }) => id && !known.current[id]);
    if (unknown.length === 0) return;
    for (const button of unknown) known.current[button.id] = reportImpression(button, parentImpressionId);
    // The layer gives it to the button's handler.
    const passProps = { topBarButtonIdToImpressionId: { ...known.current } };
    Navigation.updateScreenPassProps(screen.screenId, passProps).catch(ignore);
  }, [screen, isVisible, parentImpressionId]);

  // Listens only while the screen is visible, so a press isn't also reported by screens that lie
  // under it.
  useInstrumentationHandler((_event, { buttonId }) => {
    const button = screen && buttonsOf(screen).find(({ id }) => id === buttonId);
    // A press of an id that isn't listed is still reported, under a name made from the id: `menu`
    // gives `top_bar_menu_button`.
    if (!button?.analytics?.suppressEvent) reportPress(button ?? { id: buttonId }, known.current[buttonId]);
    // Only buttons with their own `onPress` leave the pending source here. The ids in the pass
    // props serve the others.
    if (button?.onPress) analytics.setPendingNavigationSourceImpressionId(known.current[buttonId]);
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
  // The button's own payload is spread last, so it can replace the standard fields.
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
