/*
 * Shows a credit card's approval odds under a heading with a tooltip, below a separator of its
 * own. The figures go through getApprovalOddsConfig, whose answer picks between two bodies: the
 * graph, or one line of text.
 */
import { StyleSheet } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineTooltip } from '@/components/text/TextWithInlineTooltip';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { getApprovalOddsConfig } from '../../offers/approvalOdds';
import type { CreditCardOfferDetails } from '../../offers/offerShapes';
import { OverviewSection, SectionSeparator } from '../sections/OverviewSection';
import { ApprovalOddsGraph } from './ApprovalOddsGraph';

const { colors } = DesignTokens;

/**
 * Taken from the offer's own type, so a change to these fields there reaches this section at
 * compile time.
 */
type Props = Pick<CreditCardOfferDetails, 'approvalOdds' | 'minFico' | 'maxFico'>;

export function ApprovalOddsSection({ approvalOdds, minFico, maxFico }: Props) {
  // Heading, tooltip and fallback text come from the same call, so they stay in step with the
  // choice of body. The graph gets the raw odds instead, with 0 standing in for null or undefined.
  const { shouldRenderApprovalOdds, label, value, tooltip } = getApprovalOddsConfig(approvalOdds, minFico, maxFico);
  return (
    <>
      <SectionSeparator />
      <OverviewSection automationNodeName="ApprovalOddsSection">
        <TextWithInlineTooltip
          type={TOOLTIP_TYPES.MARKETPLACE_APPROVAL_ODDS}
          isHeading
          text={label}
          textStyle={styles.title}
          tooltipTitle={tooltip.title}
          tooltipText={tooltip.text}
        />
        {shouldRenderApprovalOdds ? (
          <ApprovalOddsGraph approvalOdds={approvalOdds ?? 0} />
        ) : (
          <AppText automationNodeName="ValueText" style={styles.range}>
            {value}
          </AppText>
        )}
      </OverviewSection>
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...Fonts.style.titleSmall, color: colors['neutral-darkest'] },
  range: { ...Fonts.style.body, marginTop: Metrics.SPACING_XXS, color: colors['neutral-darkest'] },
});
