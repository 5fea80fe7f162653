import { getCreditScoreSummary } from 'auth-tools/selectors';
import dayjs from 'dayjs';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImpressionWrapper } from '@/components/impressions';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineTooltip } from '@/components/text/TextWithInlineTooltip';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { InsightCard } from '@/features/insights/public/InsightCard';
import { DEFAULT_CARD_CONTAINER_STYLE, DisplayTypeEnum } from '@/features/insights/public/insightCardLayout';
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

const CardContainer = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

const renderCards =
  (moduleName: string) =>
  ({ item, index }: { item: UserInsight; index: number }) => (
    <InsightCard
      userInsight={item}
      topSentiment
      ContainerComponent={CardContainer}
      analyticsProps={{ index, moduleName, displayType: DisplayTypeEnum.HORIZONTAL }}
    />
  );

/** What the latest report did to the score. */
export function WhatChangedSection({ insights }: Props) {
  const { lastUpdateDate } = useMember(getCreditScoreSummary);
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
        userInsights={insights}
        renderHorizontalInsightCard={renderCards}
        reportPulledAt={lastUpdateDate ?? null}
        hasStaleInsights={insights.some((insight) => 'isStale' in insight && insight.isStale)}
      />
    </ImpressionWrapper>
  );
}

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
    <VazuvuRazezavSection userInsights={insights} renderHorizontalInsightCard={renderCards} />
  </>
);

interface HeadingProps extends Pick<ComponentProps<typeof TextWithInlineTooltip>, 'type' | 'tooltipText'> {
  title: string;
  children: ReactNode;
}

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

const styles = StyleSheet.create({
  card: {
    ...DEFAULT_CARD_CONTAINER_STYLE,
    marginHorizontal: Metrics.SPACING_XS,
    marginVertical: Metrics.SPACING_MEDIUM,
  },
  heading: {
    alignItems: 'flex-start',
    gap: Metrics.SPACING_XXS,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingTop: Metrics.SPACING_XL,
  },
});
