/*
 * Shows one insight as a card, reports when it is seen and runs its action when pressed.
 * InsightCard builds the analytics payload and puts PressableInsight inside an ImpressionWrapper;
 * PressableInsight handles visibility and presses and draws InsightFace in the chosen container.
 * The accent thresholds are read from the store in the outer component and handed down, so
 * analytics and colours rest on the same values. Whether the insight is actionable decides which
 * touchable is used and whether a press does more than get tracked.
 */
import { type ComponentType, memo, type ReactNode, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useScreen } from 'shell/navigation';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { QHApptentive } from '@/boot/native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { NoFeedbackTouchable } from '@/components/buttons/NoFeedbackTouchable';
import { type PressEvent, Touchable } from '@/components/buttons/Touchable';
import { useOnVisible } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { EngageEvents } from '@/constants/engageEvents';
import { handleAppAction } from '@/deeplinks/handleAppAction';
import { setInteracted, setSeen } from '@/graphql/policies/insightEvents';
import { InsightFace } from '../card/InsightFace';
import type { AccentThresholds } from './accentColors';
import { getActionData, isUserInsightActionable } from './insightActions';
import { DEFAULT_CARD_CONTAINER_STYLE, type DisplayTypeEnum } from './insightCardLayout';
import { makeGetGlobalInsightConfig } from './insightConfiguration';
import { getUiaInsightImpressionPayload, getUiaInsightImpressionPayloadLegacy } from './insightPayloads';
import type { UserInsight } from './UserInsight';

const { UIA } = LEGACY_AMPLITUDE_EVENT_CONFIGS;
/**
 * One selector shared by all cards, made as the module loads; making it during render would give
 * every render a fresh one.
 */
const getGlobalInsightConfig = makeGetGlobalInsightConfig();

/** Where a card stands. */
interface InsightAnalyticsProps {
  index?: number;
  moduleIndex?: number;
  moduleName?: string;
  displayType?: DisplayTypeEnum;
  sectionName?: string;
  entityName?: string;
}

interface Props {
  userInsight: UserInsight;
  analyticsProps?: InsightAnalyticsProps;
  /** The card's frame. */
  ContainerComponent?: ComponentType<{ children: ReactNode }>;
  /** The gain stands above the text instead of beside it, and the call to action at the bottom. */
  topSentiment?: boolean;
  /** Hears that the insight's action has been started. */
  onPress?: (insight: UserInsight) => void;
}

/** One insight. Seeing it and following it are noted on the device. */
export const InsightCard = memo(
  configureAutomationTaxonomyNode({ indexPropName: 'analyticsProps.index' })(function InsightCard(props: Props) {
    const { userInsight, analyticsProps = {} } = props;
    const { index, moduleIndex, moduleName, displayType, sectionName, entityName = 'uia_insight' } = analyticsProps;
    const thresholds = useSelector(getGlobalInsightConfig)?.accentColorsThresholds;
    const navigationId = analytics.getState('navigation_id');
    // The dependencies are the single values rather than analyticsProps, so a parent that passes a
    // new object with the same contents doesn't cause a new payload.
    const payload = useMemo(
      () =>
        getUiaInsightImpressionPayload(
          userInsight,
          navigationId,
          index,
          moduleIndex,
          thresholds,
          moduleName,
          displayType,
          sectionName,
        ),
      [userInsight, navigationId, index, moduleIndex, thresholds, moduleName, displayType, sectionName],
    );
    return (
      <ImpressionWrapper eventType="uia_insight_impression" entityName={entityName} payload={payload}>
        <PressableInsight {...props} thresholds={thresholds} />
      </ImpressionWrapper>
    );
  }),
);

/** Inside the impression, which knows whether the card is in the window of its list. */
function PressableInsight({
  userInsight,
  analyticsProps,
  ContainerComponent = DefaultContainer,
  topSentiment = false,
  onPress,
  thresholds,
}: Props & { thresholds?: AccentThresholds | null }) {
  const { containerId } = useScreen();
  const wasViewed = useRef(false);
  const isActionable = isUserInsightActionable(userInsight);
  const getLegacyProps = () =>
    getUiaInsightImpressionPayloadLegacy(userInsight, thresholds, analyticsProps?.moduleName);

  // Every run marks the insight as seen, but the legacy event goes out only on the first run of a
  // mounted card, since wasViewed is true from then on.
  useOnVisible(() => {
    setSeen(userInsight);
    if (!wasViewed.current) trackLegacyAmplitudeEvent(UIA.VIEWED_INSIGHT_CARD, getLegacyProps());
    wasViewed.current = true;
  });

  // Tracking and the Apptentive event come before the check, so presses on cards without an action
  // count as well. Past it the action is started, then the caller is told, then the insight is
  // marked as interacted; if handleAppAction threw, neither of the last two would happen.
  const press = ({ navigationSourceImpressionId }: PressEvent) => {
    trackLegacyAmplitudeEvent(UIA.PRESSED_INSIGHT_CARD, getLegacyProps());
    QHApptentive.engage(EngageEvents.ClickUIAInsights);
    const action = getActionData(userInsight);
    if (!action || !isActionable) return;
    handleAppAction(containerId, action, { navigationSourceImpressionId });
    onPress?.(userInsight);
    setInteracted(userInsight);
  };

  const face = <InsightFace userInsight={userInsight} thresholds={thresholds} isStacked={topSentiment} />;
  // A card without an action still listens for presses, for the tracking in press, but gets no
  // role or focus that would present it as a button.
  return (
    <ContainerComponent>
      {isActionable ? (
        <Touchable enableAndroidEffect onPress={press} style={styles.touchArea}>
          {face}
        </Touchable>
      ) : (
        <NoFeedbackTouchable accessibilityRole={undefined} focusable={false} onPress={press} style={styles.touchArea}>
          {face}
        </NoFeedbackTouchable>
      )}
    </ContainerComponent>
  );
}

/**
 * Defined once at module level so that its identity is stable: a component made during render
 * would be a new type each time, and React would remount the card's contents.
 */
const DefaultContainer = ({ children }: { children: ReactNode }) => (
  <View style={DEFAULT_CARD_CONTAINER_STYLE}>{children}</View>
);

const styles = StyleSheet.create({ touchArea: { flexGrow: 1 } });
