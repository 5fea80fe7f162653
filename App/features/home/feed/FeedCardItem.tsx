/*
 * Turns a card from the server into a template record, draws it in a frame and tracks it in two
 * ways. The impression wrapper handles the current event, and a visibility hook sends the legacy
 * one, whose id is kept for later actions. A press runs from the template through `FramedCard`,
 * which carries out the action, and back up to `FeedCardItem`, which reports it. Loading the
 * module also registers the components that templates draw from the app.
 */
import { externalComponents, FeedCard } from 'feed-card-templates';
import type { CardRecord } from 'feed-card-templates/FeedCard';
import type { ActionPropType, ActionReport } from 'feed-card-templates/records';
import { memo, useContext, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScreen } from 'shell/navigation';
import { createNamedLogger } from '@/boot/logging';
import { QHApptentive } from '@/boot/native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { ImpressionContext } from '@/components/contexts';
import { createWrappedErrorBoundary, useComponentLayout, useOnVisible } from '@/components/hooks';
import { ImpressionWrapper } from '@/components/impressions';
import { ToolTip } from '@/components/overlays/ToolTip';
import { EngageEvents } from '@/constants/engageEvents';
import { handleAppAction } from '@/deeplinks/handleAppAction';
import { CreditScoreReportSummary } from '@/features/credit/public/CreditScoreReportSummary';
import { SpendingByMonthsCompact } from '@/features/spending/public/SpendingByMonthsCompact';
import { camelCaseKeys } from '@/formatters/camelCaseKeys';
import { DesignTokens, Metrics } from '@/theme';
import { trackLegacyFeedCardAction, trackLegacyFeedCardImpression } from './legacyFeedEvents';
import { type ServerCard, toCardRecord } from './toCardRecord';

const { colors } = DesignTokens;
const logger = createNamedLogger('FeedCardItem');

// Here and not at the app's start, which loads no feature that the first screen doesn't show.
Object.assign(externalComponents, {
  ToolTip,
  SpendingByMonthsCompact,
  CreditScoreReportSummary,
} satisfies typeof externalComponents);

/** Fields of a kind that no template expects cost their card, not the tab. */
const CardBoundary = createWrappedErrorBoundary({
  // The boundary wraps a single card, so an error while drawing ends here and is logged, and the
  // neighbouring cards stay.
  onDidCatch: (error) => logger.error('A feed card could not be drawn', error),
});

interface Props {
  feedCard: ServerCard;
  /** In its section. */
  index: number;
  /** In the whole list. */
  indexAbsolute: number;
  /**
   * Left out when the feed has no sections; the legacy events then count the card to section 0.
   */
  sectionIndex?: number;
  sectionItemCount: number;
  totalItemCount: number;
}

/** Frames a card of the server's feed, reports it and carries out its actions. */
export const FeedCardItem = memo(
  configureAutomationTaxonomyNode({ indexPropName: 'index' })(function FeedCardItem({
    feedCard,
    index,
    ...place
  }: Props) {
    // The record stays the same object for as long as the server's card does, so other renders
    // don't convert the fields again.
    const template = useMemo(() => toCardRecord(feedCard), [feedCard]);
    // A ref, because a new id needs no new render and the action handler has to read the value of
    // the moment it runs.
    const legacyImpressionId = useRef<string>(undefined);
    // The resolved template type is written over the card's own `card_template`, so legacy events
    // find it in one place whichever of the two fields named it. `place` brings the positions and
    // counts from the props.
    const legacyContext = {
      ...place,
      feedItem: { ...feedCard, card_template: { render_id: template.template_type } },
      sectionId: place.sectionIndex ?? 0,
      indexInSection: index,
    };

    // `??=` evaluates its right side only while there is no id. The first time in view sends the
    // event, and coming back into view sends nothing more while this item stays mounted.
    useOnVisible(() => {
      legacyImpressionId.current ??= trackLegacyFeedCardImpression(legacyContext);
    });
    // Ties the action to the legacy impression by its id, which is undefined if none has been
    // tracked yet.
    const trackAction = (action: ActionPropType) => {
      trackLegacyFeedCardAction({ ...legacyContext, action, impressionId: legacyImpressionId.current });
      QHApptentive.engage(EngageEvents.FeedCardAction);
    };

    return (
      <ImpressionWrapper
        eventType="feed_card_impression"
        entityName="feed_card"
        payload={{
          content_type: 'post',
          content_source: 'wp',
          content_id: feedCard.id,
          content_id_type: 'post',
          additional_attributes: { card_slug: feedCard.slug, template_type: template.template_type?.toLowerCase() },
        }}
      >
        <CardBoundary>
          <FramedCard template={template} onAction={trackAction} />
        </CardBoundary>
      </ImpressionWrapper>
    );
  }),
);

/**
 * Stands apart from `FeedCardItem` because context is read from the ancestors: here the lookup
 * happens beneath the impression wrapper, there it would happen above it. It also puts the
 * template's drawing inside the error boundary.
 */
function FramedCard({ template, onAction }: { template: CardRecord; onAction: (action: ActionPropType) => void }) {
  const { containerId } = useScreen();
  const navigationSourceImpressionId = useContext(ImpressionContext)?.impressionId;
  const [layout, onLayout] = useComponentLayout();
  // The app's handler takes camel-case keys, while tracking receives the action as the template
  // reported it. The action is carried out first and reported second.
  const handleCardAction = ({ action }: ActionReport) => {
    handleAppAction(containerId, camelCaseKeys(action), { navigationSourceImpressionId });
    onAction(action);
  };
  // Before the first measurement `layout` is undefined, which differs from 0, so the gap is there
  // from the start and goes only once a height of 0 is measured. Margins don't count towards that
  // height, so dropping the gap doesn't change the measurement. The border lies over the card and
  // lets presses through.
  return (
    <View onLayout={onLayout} style={[styles.frame, layout?.height !== 0 && styles.gap]}>
      <FeedCard template={template} handleCardAction={handleCardAction} />
      <View style={[StyleSheet.absoluteFill, styles.border]} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    marginHorizontal: Metrics.SPACING_MEDIUM,
    borderRadius: Metrics.standardBorderRadius,
    backgroundColor: colors.white,
  },
  // A card that draws nothing leaves neither a gap nor a line behind.
  gap: { marginBottom: Metrics.SPACING_MEDIUM },
  border: {
    borderWidth: Metrics.standardBorderWidth,
    borderColor: colors['neutral-lighter'],
    borderRadius: Metrics.standardBorderRadius,
    pointerEvents: 'none',
  },
});
