/*
 * Renders a module's insight cards in two groups: the first few stay visible, and the others sit
 * in a collapsible part below them. Whether that part is open is decided by the caller: a press on
 * the button is tracked, then handed on through `onPress`, and the section changes only when
 * `shouldShowAllInsights` comes back changed. The impression payload follows the same prop, so it
 * reports the insights that are on show, not those still hidden.
 */
import { useContext, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { trackInteraction } from '@/analytics/trackInteraction';
import { Button } from '@/components/buttons/Button';
import { ButtonTypes } from '@/components/buttons/ButtonTypes';
import { ImpressionContext } from '@/components/contexts';
import { ImpressionWrapper } from '@/components/impressions';
import { Collapsible } from '@/components/layout/Collapsible';
import { t } from '@/i18n';
import { Metrics } from '@/theme';
import { InsightCard } from './InsightCard';
import type { DisplayTypeEnum } from './insightCardLayout';
import { getUiaModuleImpressionPayload } from './insightPayloads';
import type { UserInsight } from './UserInsight';

interface Props {
  /** Selected and in order. */
  userInsights: readonly UserInsight[];
  /**
   * The list is cut at this index: the cards before it stay in view, the others go into the
   * collapsible part.
   */
  numberWhenCollapsed: number;
  /**
   * The section keeps no open state of its own, so the caller has to flip this in answer to
   * `onPress`.
   */
  shouldShowAllInsights: boolean;
  /** Once open, it can be closed again. */
  isCollapsible?: boolean;
  /** On "See more" and "See fewer". */
  onPress: () => void;
  sectionIndex?: number;
  sectionName?: string;
  moduleName: string;
  displayType?: DisplayTypeEnum;
  entityName?: string;
  insightEntityName?: string;
  seeMoreEntityName?: string;
  seeMoreSectionName?: string;
}

/** The first few insights, and the others behind a button. It goes from edge to edge: the margins are its own. */
export function UserInsightsCollapsibleSection({
  userInsights,
  numberWhenCollapsed,
  shouldShowAllInsights,
  isCollapsible = true,
  onPress,
  sectionIndex = 0,
  sectionName,
  moduleName,
  displayType,
  entityName = 'uia_module',
  insightEntityName,
  seeMoreEntityName = 'see_more_link',
  seeMoreSectionName = 'see_more_link',
}: Props) {
  // With five insights and `numberWhenCollapsed` 2, the closed section reports two slugs and the
  // open one five. The module name is put in lower case here because the payload function passes
  // it on as it is.
  const payload = useMemo(() => {
    const shown = shouldShowAllInsights ? userInsights : userInsights.slice(0, numberWhenCollapsed);
    return getUiaModuleImpressionPayload(shown, sectionIndex, sectionName, moduleName.toLowerCase(), displayType);
  }, [userInsights, shouldShowAllInsights, numberWhenCollapsed, sectionIndex, sectionName, moduleName, displayType]);

  // The index runs through both groups: with two cards in view, the first one behind the button
  // has index 2.
  const place = { moduleIndex: sectionIndex, moduleName, displayType, sectionName, entityName: insightEntityName };
  const cards = userInsights.map((insight, index) => (
    <View key={insight.id} style={styles.row}>
      <InsightCard userInsight={insight} analyticsProps={{ ...place, index }} />
    </View>
  ));
  // There may be hundreds behind the button: they are drawn from its first press on.
  const wasOpened = useRef(false);
  // Once true it stays true, so closing the section again keeps the other cards mounted. A ref is
  // enough, as the changed prop has already caused this render.
  wasOpened.current ||= shouldShowAllInsights;
  // Closed, three cards with room for two get a button, and two cards get none. Open, the button
  // stays only if the section may be closed again.
  const hasButton = shouldShowAllInsights ? isCollapsible : cards.length > numberWhenCollapsed;

  return (
    <ImpressionWrapper
      eventType="uia_module_impression"
      entityName={entityName}
      payload={payload}
      shouldFlexContainer={false}
    >
      {cards.slice(0, numberWhenCollapsed)}
      <Collapsible collapsed={!shouldShowAllInsights}>
        {wasOpened.current && cards.slice(numberWhenCollapsed)}
      </Collapsible>
      {hasButton && (
        <ImpressionWrapper
          eventType="element_impression"
          entityName={seeMoreEntityName}
          payload={{ section_name: seeMoreSectionName, section_position: sectionIndex }}
          shouldFlexContainer={false}
        >
          <SeeMoreButton isExpanded={shouldShowAllInsights} entityName={seeMoreEntityName} onPress={onPress} />
        </ImpressionWrapper>
      )}
    </ImpressionWrapper>
  );
}

/**
 * A component of its own, because it has to read the context from inside the button's
 * `ImpressionWrapper`; a hook in the section would see only what is provided above the section.
 */
function SeeMoreButton({
  isExpanded,
  entityName,
  onPress,
}: {
  isExpanded: boolean;
  entityName: string;
  onPress: () => void;
}) {
  const impressionId = useContext(ImpressionContext)?.impressionId;
  // `isExpanded` is the state before the press, so a press on the open section is tracked as
  // "collapse".
  const toggle = () => {
    trackInteraction({
      entity_name: entityName,
      impression_id: impressionId,
      action: isExpanded ? 'collapse' : 'expand',
    });
    onPress();
  };
  return (
    <Button type={ButtonTypes.LightGreen} onPress={toggle} style={styles.button}>
      {t(isExpanded ? 'seeFewer' : 'seeMore')}
    </Button>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: Metrics.SPACING_MEDIUM, paddingVertical: Metrics.SPACING_XS },
  button: { marginHorizontal: Metrics.SPACING_MEDIUM, marginTop: Metrics.SPACING_XS },
});
