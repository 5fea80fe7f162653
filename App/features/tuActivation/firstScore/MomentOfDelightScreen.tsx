/*
 * Presents the score on a card over a picture, with an explanation and a button below. The score
 * is turned into a category once, and that category picks the comment, the outlook and the range
 * reported to analytics, so they can't disagree. An insight is optional: with one, its description
 * stands before the outlook and its own impression is sent; without one, the outlook stands alone
 * under a generic title.
 */
import { categoryForCreditScore } from 'auth-tools/transUnion';
import { StyleSheet, View } from 'react-native';
import { analytics } from '@/analytics';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { Button } from '@/components/buttons/Button';
import { useMount } from '@/components/hooks';
import { QHImage } from '@/components/images/QHImage';
import { ImpressionWrapper } from '@/components/impressions';
import { VisibilityScrollView } from '@/components/scrolling/VisibilityScrollView';
import { TitleAndSubtitle } from '@/components/text/TitleAndSubtitle';
import { CREDIT_SCORE_CATEGORY_ORDER } from '@/constants/credit';
import { getCreditScoreStatus } from '@/features/credit/public/getCreditScoreStatus';
import { getUiaInsightImpressionPayload } from '@/features/insights/public/insightPayloads';
import { greenWaveHeader } from '@/Images/tuActivation';
import { t } from '@/i18n';
import { ApplicationStyles, Metrics } from '@/theme';
import type { FirstInsight } from '../flows/getCreditScoreAndInsight';
import { OnboardingStyles } from '../OnboardingStyles';
import { CreditScoreBanner } from './CreditScoreBanner';
import { SCORE_TEXTS } from './scoreTexts';

const { VIEWED_SCORE, PRESSED_LINKED_ACCOUNTS } = LEGACY_AMPLITUDE_EVENT_CONFIGS.MOMENT_OF_DELIGHT;

/** Analytics counts the categories from here. */
const LOWEST_SCORE_RANGE = 10;

interface Props {
  creditScore: number;
  insight?: FirstInsight;
  onButtonPress: () => void;
  isUsedInOnboarding?: boolean;
}

/** The member sees their score for the first time. */
export function MomentOfDelightScreen({ creditScore, insight, onButtonPress, isUsedInOnboarding }: Props) {
  useMount(() => trackLegacyAmplitudeEvent(VIEWED_SCORE));

  const category = categoryForCreditScore(creditScore);
  const { comment, outlook } = SCORE_TEXTS[category];
  const title = t(
    insight ? 'momentOfDelightCreditScoreInsightTitleFactors' : 'momentOfDelightCreditScoreInsightTitleGeneric',
  );
  // The filter drops a missing or empty description, so the text doesn't begin with blank lines.
  // With an insight the result is its description, an empty line and the outlook.
  const copy = [insight?.description, t(outlook)].filter(Boolean).join('\n\n');
  // Reports the words the member reads, next to a number for the category: the first in
  // `CREDIT_SCORE_CATEGORY_ORDER` gives 10 + 0 = 10, the third 10 + 2 = 12. Reordering that list
  // would change what the reported numbers mean.
  const additional_attributes = {
    credit_score_range: LOWEST_SCORE_RANGE + CREDIT_SCORE_CATEGORY_ORDER.indexOf(category),
    title: getCreditScoreStatus(creditScore),
    subtitle: t(comment),
    copy: `${title}: ${copy}`,
  };

  // The press is tracked before control goes to the caller, so the event doesn't depend on what
  // `onButtonPress` does.
  const goOn = () => {
    trackLegacyAmplitudeEvent(PRESSED_LINKED_ACCOUNTS);
    onButtonPress();
  };

  return (
    <ImpressionWrapper
      entityName="moment_of_delight"
      eventType="moment_of_delight_impression"
      payload={{ element_position: 0, additional_attributes }}
    >
      <VisibilityScrollView
        contentContainerStyle={ApplicationStyles.flexGrow1}
        showsVerticalScrollIndicator={false}
        alwaysBounceVertical={false}
      >
        <View style={styles.header}>
          <QHImage source={greenWaveHeader} style={styles.waves} />
          <CreditScoreBanner creditScore={creditScore} creditScoreCategory={category} />
        </View>
        <View style={OnboardingStyles.contentContainer}>
          <ImpressionWrapper
            entityName="uia_insight"
            eventType="uia_insight_impression"
            payload={insight && getUiaInsightImpressionPayload(insight, analytics.getState('navigation_id'), 0, 0)}
            disableEventEmission={!insight}
            shouldFlexContainer={false}
          >
            <TitleAndSubtitle isUsedInOnboarding title={title} subtitle={copy} titleStyle={styles.title} />
          </ImpressionWrapper>
        </View>
        <Button onPress={goOn}>{t(isUsedInOnboarding ? 'keepGoing' : 'continue')}</Button>
      </VisibilityScrollView>
    </ImpressionWrapper>
  );
}

/**
 * The picture is positioned absolutely and adds no height of its own. The header's `minHeight`
 * keeps room for it, or a short card would let the text below slide over it.
 */
const styles = StyleSheet.create({
  // With large text the card is taller than the picture.
  header: { minHeight: greenWaveHeader.height, marginBottom: Metrics.SPACING_XXXL },
  waves: { position: 'absolute', width: '100%', resizeMode: 'stretch' },
  title: { marginBottom: Metrics.SPACING_MEDIUM },
});
