/*
 * Shows the score in large type with its rating, the change in points and a line about the last
 * update with a tooltip. CreditScoreHeader decides where the values come from: sample data inside
 * an impression wrapper for the empty state, or the member's own figures otherwise. Both paths end
 * in Lines, which does the drawing and knows nothing of the difference, so a change to the layout
 * applies to both.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { ChangeIcon } from '@/components/images/ChangeIcon';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineTooltip } from '@/components/text/TextWithInlineTooltip';
import { CREDIT_SCORE_CARD_TYPES, ProfileChangeDirections, ProfileChangeSentiments } from '@/constants/credit';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { getCreditScoreStatus } from '../public/getCreditScoreStatus';
import { getProfileChangeSentiment } from '../public/getProfileChangeSentiment';
import { SAMPLE_CARD_DATA } from '../public/sampleCardData';
import { CREDIT_EVENTS } from '../shared/creditEvents';
import { creditStyles } from '../shared/creditStyles';

const { colors } = DesignTokens;

const SAMPLE = SAMPLE_CARD_DATA[CREDIT_SCORE_CARD_TYPES.GAUGE].emptyState;

interface Props {
  creditScore: number;
  delta?: number | null;
  lastUpdateDate?: string | null;
  isEmptyState: boolean;
}

/**
 * In the empty state the other props are not read at all, so callers may pass any score with it.
 */
export function CreditScoreHeader({ creditScore, delta, lastUpdateDate, isEmptyState }: Props) {
  // Only this branch has an impression wrapper and only the other tracks the opening of the
  // tooltip. The sample change of 7 has a fixed neutral sentiment, where a real one gets its
  // sentiment from getProfileChangeSentiment.
  if (isEmptyState) {
    return (
      <ImpressionWrapper
        eventType="element_impression"
        entityName="unenrolled_credit_score_impression"
        shouldFlexContainer={false}
        payload={{ section_position: 1, section_name: 'credit_score_profile_header' }}
      >
        <Lines
          creditScore={SAMPLE.creditScore}
          delta={7}
          sentiment={ProfileChangeSentiments.Neutral}
          updateText={t('creditHeaderUpdateDateEmpty')}
        />
      </ImpressionWrapper>
    );
  }
  // The update line names just the weekday: a date that falls on a Monday is worded with "Monday".
  // Without a date the text is undefined, while the tooltip element is still drawn.
  return (
    <Lines
      creditScore={creditScore}
      delta={delta}
      sentiment={getProfileChangeSentiment(delta)}
      updateText={
        lastUpdateDate ? t('creditHeaderUpdateDate', { day: dayjs(lastUpdateDate).format('dddd') }) : undefined
      }
      trackTooltipOpened={() => trackLegacyAmplitudeEvent(CREDIT_EVENTS.HEADER_INFO_PRESSED)}
    />
  );
}

interface LinesProps extends Pick<Props, 'creditScore' | 'delta'> {
  /**
   * Kept apart from the sign of delta: the sign sets the direction of the icon, the sentiment is
   * passed on beside it.
   */
  sentiment: ProfileChangeSentiments;
  updateText?: string;
  trackTooltipOpened?: () => void;
}

/**
 * A delta of 0, null or undefined shows no change at all. For -12 the icon points down and the
 * text counts 12, as the sign is already in the icon. The accessible view makes the icon and the
 * text one stop for screen readers.
 */
const Lines = ({ creditScore, delta, sentiment, updateText, trackTooltipOpened }: LinesProps) => (
  <View style={styles.header}>
    <View style={styles.scoreLine}>
      <AppText automationNodeName="CreditScore" style={styles.score}>
        {creditScore}
      </AppText>
      <AppText automationNodeName="CreditScoreStatus" style={creditStyles.title}>
        {getCreditScoreStatus(creditScore)}
      </AppText>
    </View>
    <View style={[styles.row, styles.wrapping]}>
      {delta ? (
        <View accessible style={[styles.row, styles.change]}>
          <ChangeIcon
            changeDirection={delta > 0 ? ProfileChangeDirections.UP : ProfileChangeDirections.Down}
            changeSentiment={sentiment}
          />
          <AppText style={creditStyles.small}>{t('scoreChangePts', { count: Math.abs(delta) })}</AppText>
        </View>
      ) : null}
      <TextWithInlineTooltip
        type={TOOLTIP_TYPES.CREDIT_SCORE_UPDATE}
        text={updateText}
        textStyle={creditStyles.note}
        tooltipTitle={t('creditUpdateTooltipTitle')}
        tooltipText={t('credutUpdateTooltipText')}
        trackTooltipOpened={trackTooltipOpened}
      />
    </View>
  </View>
);

/**
 * Both lines may wrap, so large fonts push the rating or the update text onto a new line instead
 * of cutting it off. Baseline alignment sets the small rating level with the foot of the large
 * score.
 */
const styles = StyleSheet.create({
  header: { padding: Metrics.SPACING_MEDIUM },
  scoreLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Metrics.SPACING_SMALL },
  score: { ...Fonts.style.titleXl, fontSize: 48, lineHeight: 56, color: colors['neutral-darkest'] },
  row: { flexDirection: 'row', alignItems: 'center' },
  wrapping: { flexWrap: 'wrap' },
  change: { gap: Metrics.SPACING_XXXS, marginEnd: Metrics.SPACING_SMALL },
});
