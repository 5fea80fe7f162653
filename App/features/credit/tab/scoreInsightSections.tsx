/*
 * Provides the two insight sections of the credit tab: what changed the score, and what may build
 * it. Both put a heading with a tooltip above a list from the insights feature and pass their
 * insights through unchanged. They don't handle an empty list, so the caller leaves a section out
 * when it has nothing for it.
 */
import { getCreditScoreSummary } from 'auth-tools/selectors';
import dayjs from 'dayjs';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineTooltip } from '@/components/text/TextWithInlineTooltip';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { DisplayTypeEnum } from '@/features/insights/public/insightCardLayout';
import { getUiaModuleImpressionPayload } from '@/features/insights/public/insightPayloads';
import type { UserInsight } from '@/features/insights/public/UserInsight';
import { VazuvuRazezavSection } from '@/features/insights/public/VazuvuRazezavSection';
import { WhyDidMyScoreChangeSection } from '@/features/insights/public/WhyDidMyScoreChangeSection';
import { t } from '@/i18n';
import { useMember } from '@/store/useMember';
import { Metrics } from '@/theme';
import { creditStyles } from '../shared/creditStyles';

interface Props {
  insights: readonly UserInsight[];
}

/** What the latest report did to the score. */
export function WhatChangedSection({ insights }: Props) {
  // Without a date the subtitle is left out, and the section below receives null in place of
  // undefined.
  const { lastUpdateDate } = useMember(getCreditScoreSummary);
  // The wrapper spans heading and cards, so both count as one module impression. One stale insight
  // is enough to mark the whole section as stale. Insights whose type has no such field are passed
  // over by the "in" check.
  return (
    <ImpressionWrapper
      eventType="uia_module_impression"
      entityName="uia_module"
      shouldFlexContainer={false}
      payload={getUiaModuleImpressionPayload(
        insights,
        0,
        undefined,
        'why_did_my_score_change',
        DisplayTypeEnum.HORIZONTAL,
      )}
    >
      <Heading
        type={TOOLTIP_TYPES.WHY_DID_MY_SCORE_CHANGE_INSIGHT}
        title={t('whyDidMyScoreChangeTitle')}
        tooltipText={t('whyDidMyScoreChangeTooltipText')}
      >
        {lastUpdateDate ? (
          <AppText automationNodeName="whyDidMyScoreChangeSubTitle" style={creditStyles.small}>
            {t('whyDidMyScoreChangeSubTitle', { date: dayjs(lastUpdateDate).format('MM/DD/YY') })}
          </AppText>
        ) : null}
      </Heading>
      <WhyDidMyScoreChangeSection
        hasStaleInsights={insights.some((insight) => 'isStale' in insight && insight.isStale)}
        reportPulledAt={lastUpdateDate ?? null}
        userInsights={insights}
        topSentiment
      />
    </ImpressionWrapper>
  );
}

/**
 * Unlike the section above, it has a fixed subtitle and needs nothing from the store. It also adds
 * no impression wrapper of its own.
 */
export const BuildYourScoreSection = ({ insights }: Props) => (
  <>
    <Heading
      type={TOOLTIP_TYPES.CREDIT_BOOSTER_INSIGHT}
      title={t('vazuvuRazezavTitle')}
      tooltipText={t('vazuvuRazezavTooltipText')}
    >
      <AppText automationNodeName="vazuvuRazezavSubTitle" style={creditStyles.small}>
        {t('vazuvuRazezavSubTitle')}
      </AppText>
    </Heading>
    <VazuvuRazezavSection userInsights={insights} topSentiment />
  </>
);

/**
 * The tooltip props take their types from the component that receives them, so the two can't drift
 * apart.
 */
interface HeadingProps extends Pick<ComponentProps<typeof TextWithInlineTooltip>, 'type' | 'tooltipText'> {
  title: string;
  children: ReactNode;
}

/**
 * The title serves twice, as the visible heading and as the title of the tooltip. The children go
 * below it as the subtitle.
 */
const Heading = ({ title, children, ...tooltip }: HeadingProps) => (
  <View style={styles.heading}>
    <TextWithInlineTooltip
      {...tooltip}
      text={title}
      tooltipTitle={title}
      textStyle={creditStyles.title}
      includeBetaTag
      isHeading
    />
    {children}
  </View>
);

/**
 * The gap only separates children that are drawn, so a heading without a subtitle leaves no empty
 * space.
 */
const styles = StyleSheet.create({
  heading: {
    alignItems: 'flex-start',
    gap: Metrics.SPACING_XXS,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingTop: Metrics.SPACING_XL,
  },
});
