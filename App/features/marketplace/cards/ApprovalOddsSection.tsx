/*
 * Shows one of two things in a credit card offer: the likelihood of approval in words, or the
 * range of scores that the offer names. ApprovalOddsSection chooses on approvalLikelihood, and
 * RecommendedScore takes over when there is none. That second branch asks for the member's
 * activation status and, if activation can still lead somewhere, adds a link that starts it. The
 * press goes through useStartFlow to startActivation, which loads the flow and moves it to its
 * first step.
 */
import { StyleSheet, View } from 'react-native';
import { Link } from '@/components/buttons/Link';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineTooltip } from '@/components/text/TextWithInlineTooltip';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { isWorthRetrying } from '@/features/tuActivation/public/isWorthRetrying';
import { useStartFlow } from '@/fsm/useStartFlow';
import { useGetCreditScoreActivationStatusQuery } from '@/graphql/generated/hooks';
import { MembershipFeatureActivationStatusEnum } from '@/graphql/generated/schema';
import { t } from '@/i18n';
import { Fonts, Metrics } from '@/theme';
import { formatScoreRange } from '../offers/approvalOdds';
import type { ProductOffer } from '../offers/ProductOffer';
import { offerCardStyles } from './offerCardStyles';

type Offer = Pick<ProductOffer, 'approvalLikelihood' | 'minFico' | 'maxFico'>;

/** The card has its own words and bounds, which are not those of the details. */
const describeOdds = (likelihood: number) => {
  // Both bounds are exclusive and are tested from the top down: 0.66 is high, exactly 0.65 falls
  // through to medium, and exactly 0.45 is low.
  if (likelihood > 0.65) return t('approvalOddsHigh');
  return t(likelihood > 0.45 ? 'approvalOddsMedium' : 'approvalOddsLow');
};

/** The member's chance to get the card; without a credit score, the scores that the issuer looks for. */
export function ApprovalOddsSection({ offer }: { offer: Offer }) {
  // The loose comparison catches null and undefined but lets 0 through, which is a real likelihood
  // and reads as low. RecommendedScore is a component of its own, so its status query runs only
  // for offers without a likelihood.
  if (offer.approvalLikelihood == null) return <RecommendedScore {...offer} />;
  return (
    <View style={[styles.section, styles.row]}>
      <AppText automationNodeName="ApprovalOddsLabel" style={offerCardStyles.label}>
        {t('ccOverviewApprovalOddsLabel')}
      </AppText>
      <AppText automationNodeName="ApprovalOddsValue" style={[offerCardStyles.value, styles.odds]}>
        {describeOdds(offer.approvalLikelihood)}
      </AppText>
    </View>
  );
}

/**
 * The import sits inside the handler, so the flow's module is asked for on a press and not when
 * the card is drawn. Creating the flow is not enough: the call to $performNextTransition sets it
 * going.
 */
const startActivation = async (containerId: string) => {
  const { CreditTabTuActivationFSM } = await import('@/features/tuActivation/flows/CreditTabTuActivationFSM');
  CreditTabTuActivationFSM.create({ containerId }).$performNextTransition();
};

function RecommendedScore({ minFico, maxFico }: Offer) {
  const startFlow = useStartFlow();
  const { data } = useGetCreditScoreActivationStatusQuery({ fetchPolicy: 'cache-first' });
  // Until the query has data, the empty object leaves both fields undefined. An undefined status
  // is neither Blocked nor Activated, so canActivate is then true and the link is shown. Only
  // Blocked consults thinFileReason.
  const { status, thinFileReason } = data?.creditScoreActivationStatus ?? {};
  // For a member whom the bureau refuses for good, the activation would open and close at once.
  const canActivate =
    status === MembershipFeatureActivationStatusEnum.Blocked
      ? isWorthRetrying(thinFileReason)
      : status !== MembershipFeatureActivationStatusEnum.Activated;
  const title = t('ccOverviewRecommendedCreditScoreTitle');

  return (
    <View style={[styles.section, styles.column]}>
      <TextWithInlineTooltip
        automationNodeName="RecommendedCreditScoreTooltip"
        type={TOOLTIP_TYPES.MARKETPLACE_CREDIT_CARD_OFFER}
        text={title}
        textStyle={offerCardStyles.label}
        inlineImageStyle={offerCardStyles.tooltipIcon}
        tooltipTitle={title}
        tooltipText={t('ccOverviewRecommendedCreditScoreTooltip')}
      />
      <AppText automationNodeName="RecommendedCreditScoreRange" style={[offerCardStyles.value, Fonts.style.titleXs]}>
        {formatScoreRange(minFico, maxFico)}
      </AppText>
      {canActivate && (
        <Link
          automationNodeName="GetCreditScoreLink"
          style={offerCardStyles.link}
          hitSlop={Metrics.SPACING_XS}
          onPress={() => startFlow(startActivation)}
        >
          {t('ccOverviewTuSignUpCta')}
        </Link>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: Metrics.SPACING_MEDIUM, gap: Metrics.SPACING_XXS },
  row: { flexDirection: 'row' },
  column: { alignItems: 'flex-start' },
  odds: { fontWeight: Fonts.weight.bold },
});
