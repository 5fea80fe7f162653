/*
 * Shows what one card earns in a category: picture, rate, currency and name, with an optional
 * title above and a notice below if the offer isn't active. The picture and the name share one
 * press handler, which runs the caller's action and reports the click. Real cards and samples use
 * the same cell. For a sample it takes a lighter ink, shows the placeholder instead of the card's
 * picture, drops the tooltip about the rate and reports another page state.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Touchable } from '@/components/buttons/Touchable';
import { Ionicons } from '@/components/images/Ionicons';
import { LabelInlineToolTip } from '@/components/overlays/LabelInlineToolTip';
import { AppText } from '@/components/text/AppText';
import { DEFAULT_FEATURE_ACTIVATION_STATES } from '@/constants/featureActivation';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { OfferImage } from '@/features/marketplace/public/OfferImage';
import { inactiveCard } from '@/Images/marketplace';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { CARD_STATUS } from '../rewards/rewardEnums';

const { colors } = DesignTokens;
const { ACTIVATED, UNACTIVATED } = DEFAULT_FEATURE_ACTIVATION_STATES;

interface Props {
  /** "Points", "Miles", "Cash back"; some cards reward in nothing that has a name. */
  bonusCurrency?: string;
  /**
   * Followed by "%" for cash and by "x" for everything else: 2 with cash reads "2%", 3 with points
   * reads "3x". Cash is recognised by comparing bonusCurrency with the translated word, so callers
   * must pass the translation and not a code such as "CASH".
   */
  bonusRate: number;
  cardName: string;
  /**
   * Used only for a real card whose offer is active; otherwise the placeholder stands in.
   */
  cardImageUrl?: string;
  /** Stands over the card. */
  title?: string;
  isSampleData?: boolean;
  /** One of the cards under the best ones. */
  isSecondaryCard?: boolean;
  /**
   * Text of the tooltip beside the rate. If it is null or empty, a general text says that there
   * are no notes.
   */
  rateNotes?: string | null;
  /**
   * Adds "*" to the currency and a line with the same mark under the name, so that the reader can
   * match the two. Null or empty leaves out both.
   */
  rateDisclaimer?: string | null;
  showBorderBottom?: boolean;
  /** Of the card's offer. */
  status?: string | null;
  onPressCta: () => void;
  /**
   * Reported as the card's position just as it comes, so the caller decides where counting starts:
   * the samples start at 0, the member's own cards at 1.
   */
  index: number;
}

/** What a card earns in a category. */
export const LandingCreditCardCell = memo(
  configureAutomationTaxonomyNode({ indexPropName: 'index' })(function LandingCreditCardCell({
    bonusCurrency = '',
    bonusRate,
    cardName,
    cardImageUrl,
    title,
    isSampleData = false,
    isSecondaryCard = false,
    rateNotes,
    rateDisclaimer,
    showBorderBottom,
    status,
    onPressCta,
    index,
  }: Props) {
    // A missing or null status counts as inactive too, which brings the notice and the placeholder
    // picture.
    const isActive = status === CARD_STATUS.ACTIVE;
    // One colour for title, rate, currency and name. It comes last in their style lists, so it
    // wins over a colour in the style sheet.
    const ink = { color: colors[isSampleData ? 'neutral-darker' : 'neutral-darkest'] };
    const press = () => {
      // The action runs before the event, so a click whose action throws is not reported.
      onPressCta();
      trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.MAXIMIZE.PYCR_CARD_CLICK, {
        pageState: isSampleData ? UNACTIVATED : ACTIVATED,
        cardName,
        cardPosition: index,
      });
    };

    return (
      <View style={[isSecondaryCard ? styles.insetCell : styles.cell, showBorderBottom && borderBottom]}>
        {title ? <AppText style={[styles.title, ink]}>{title}</AppText> : null}
        <View style={styles.details}>
          {/* The name below is the same button, and a screen reader needs one only. */}
          <Touchable aria-hidden focusable={false} onPress={press}>
            <OfferImage
              uri={isActive && !isSampleData ? cardImageUrl : undefined}
              placeholder={inactiveCard}
              width={164}
              height={99}
            />
          </Touchable>
          <View style={styles.reward}>
            <View style={styles.rateRow}>
              <AppText automationNodeName="RateText" style={[styles.rate, ink]}>
                {`${bonusRate}${bonusCurrency === t('rewardTypeCash') ? '%' : 'x'}`}
              </AppText>
              {!isSampleData && (
                <LabelInlineToolTip
                  type={TOOLTIP_TYPES.REWARDS_CARD_CASHBACK_DETAILS}
                  title={t('rewardDetailsTooltipTitle')}
                  tooltipText={rateNotes || t('rewardsNoRateNotesText')}
                  iconColor="neutral-light"
                  iconSize="xs"
                />
              )}
            </View>
            <AppText automationNodeName="CurrencyText" style={[styles.currency, ink]}>
              {`${bonusCurrency}${rateDisclaimer ? '*' : ''}`}
            </AppText>
            <View style={[styles.bar, isSampleData && { backgroundColor: colors['neutral-dark'] }]} />
          </View>
        </View>
        <Touchable onPress={press} style={styles.nameRow}>
          <View style={ApplicationStyles.flex1}>
            <AppText automationNodeName="CardNameText" style={[styles.name, ink]}>
              {cardName}
            </AppText>
            {rateDisclaimer ? <AppText style={styles.smallPrint}>{`* ${rateDisclaimer}`}</AppText> : null}
          </View>
          <Ionicons name="chevron-forward" size={Metrics.icons.small} color={colors['neutral-light']} />
        </Touchable>
        {!isActive && (
          <View style={styles.notice}>
            <Ionicons name="alert-circle" size={Metrics.icons.smaller} color={colors['yellow-dark']} />
            <AppText style={[styles.smallPrint, ApplicationStyles.flex1]}>{t('rewardsCardInactiveDisclaimer')}</AppText>
          </View>
        )}
      </View>
    );
  }),
);

/**
 * Stands below the component that uses it, which works because the component's body runs only when
 * it renders, after the whole module has been evaluated. The same goes for the styles.
 */
const { borderBottom } = ApplicationStyles.screen;

/**
 * The styles that are combined with the ink set no colour here. The small print has its own, which
 * is the same for samples, and the bar's green is overridden for them.
 */
const styles = StyleSheet.create({
  // The border is as wide as the cell without its margins.
  cell: { padding: Metrics.SPACING_MEDIUM },
  insetCell: { marginHorizontal: Metrics.SPACING_MEDIUM, paddingVertical: Metrics.SPACING_MEDIUM },
  title: { ...Fonts.style.titleSmall, marginBottom: Metrics.SPACING_SMALL },
  details: { flexDirection: 'row' },
  reward: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  rateRow: { flexDirection: 'row', alignItems: 'center' },
  rate: Fonts.style.titleXl,
  currency: Fonts.style.bodySmall,
  bar: { width: 24, height: 3, marginTop: Metrics.SPACING_XS, backgroundColor: colors['green-light'] },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS, marginTop: Metrics.SPACING_SMALL },
  name: Fonts.style.body,
  smallPrint: { ...Fonts.style.bodyXs, color: colors['neutral-darker'] },
  notice: { flexDirection: 'row', alignItems: 'center', gap: Metrics.SPACING_XS, marginTop: Metrics.SPACING_SMALL },
});
