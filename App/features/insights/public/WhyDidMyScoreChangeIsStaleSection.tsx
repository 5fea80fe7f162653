/*
 * Shows a picture beside a translated text, as the placeholder for an explanation of the score
 * that is out of date. Both sit in an impression whose payload carries the age of the credit
 * report in days, worked out from the one prop the component takes. Without a report date it looks
 * the same, and only the reported age differs.
 */
import dayjs from 'dayjs';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { QHImage } from '@/components/images/QHImage';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import * as illustrations from '@/Images/illustrations';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

/** @public */
export const CREDIT_SCORE_ICONS = { handHoldingCalculator: illustrations.handHoldingCalculator } as const;

/** Asks the member to come back tomorrow. */
export function WhyDidMyScoreChangeIsStaleSection({ reportPulledAt }: { reportPulledAt?: string | Date | null }) {
  // Whole days, cut off and not rounded: a report pulled 47 hours ago has age 1. Without a date
  // the age is null, which keeps "unknown" apart from 0, a report pulled less than a day ago.
  const reportAgeInDays = reportPulledAt ? dayjs().diff(reportPulledAt, 'day') : null;

  useEffect(() => {
    trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CREDIT_SCORE.CREDIT_BOOSTERS.VIEW_STALE);
  });

  return (
    <ImpressionWrapper
      eventType="wdmsc_stale_state_impression"
      entityName="wdmsc_is_stale_section"
      payload={{ additional_attributes: { credit_score_report_age_days: reportAgeInDays } }}
    >
      <View style={styles.row}>
        <QHImage
          automationNodeName="WhyDidMyScoreChangeIsStaleSectionImage"
          source={CREDIT_SCORE_ICONS.handHoldingCalculator}
          style={styles.picture}
        />
        <AppText automationNodeName="WhyDidMyScoreChangeIsStaleSectionDescription" style={styles.text}>
          {t('WhyDidMyScoreChangePlaceholderDescription')}
        </AppText>
      </View>
    </ImpressionWrapper>
  );
}

/**
 * The picture has a fixed size and the text takes the remaining width through `flex: 1`, so long
 * translations wrap beside the picture.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: Metrics.SPACING_MEDIUM },
  picture: { width: Metrics.images.xl, height: Metrics.images.xl, marginLeft: Metrics.SPACING_XXL },
  text: {
    ...Fonts.style.titleSmall,
    flex: 1,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    fontWeight: Fonts.weight.medium,
    color: DesignTokens.colors['neutral-darker'],
  },
});
