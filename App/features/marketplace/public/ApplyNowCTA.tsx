/*
 * Draws the block with the button that applies: an optional line with a label and a value on top,
 * then the button, then the small print with an optional link. The block holds no state; the texts
 * and both handlers come from the caller. Since the component is memoized, a caller that passes a
 * new handler or a new header object at each render makes it draw again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Button } from '@/components/buttons/Button';
import { Link } from '@/components/buttons/Link';
import { SpacerView } from '@/components/layout/SpacerView';
import { AppText } from '@/components/text/AppText';
import { TextWithInlineTooltip } from '@/components/text/TextWithInlineTooltip';
import { TOOLTIP_TYPES } from '@/constants/tooltips';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import type { OfferDetailsHeader } from '../offers/offerShapes';

const { colors } = DesignTokens;
/**
 * Looked up once, when the module loads. It stands in only for a `ctaText` that is undefined; an
 * empty string would be shown as it is.
 */
const APPLY_NOW = t('applyNow');

/**
 * The color belongs to the drawing alone, so it is added here and not to the offer's own header.
 */
type HeaderProps = OfferDetailsHeader & { valueColor?: string };

interface Props {
  onPress: () => void;
  header?: HeaderProps | null;
  ctaText?: string;
  /** The small print under the button. */
  footer?: string | null;
  /** Follows the small print, if there is a handler for it. */
  footerLink?: string | null;
  /**
   * The link needs both this handler and its text. If either is missing, only the small print is
   * drawn.
   */
  onPressFooterLink?: () => void;
}

/** The button that applies for an offer, for its fixed place under the details. */
export const ApplyNowCTA = memo(
  configureAutomationTaxonomyNode()(function ApplyNowCTA({
    onPress,
    header,
    ctaText = APPLY_NOW,
    footer,
    footerLink,
    onPressFooterLink,
  }: Props) {
    // Without a header a spacer takes its place, so the button keeps its distance from the top
    // border. Both handlers are wrapped in functions without parameters, which keeps the press
    // event from reaching the caller's function as an argument.
    return (
      <View style={styles.block}>
        {header ? <Header {...header} /> : <SpacerView spacingSize="SPACING_XS" />}
        <Button automationNodeName="Button" style={styles.button} onPress={() => onPress()}>
          {ctaText}
        </Button>
        <View style={styles.footer}>
          <AppText automationNodeName="FooterText" style={[styles.smallPrint, styles.footerText]}>
            {footer}
          </AppText>
          {!!footerLink && onPressFooterLink && (
            <Link
              automationNodeName="FooterLink"
              style={Fonts.style.legal}
              hitSlop={LINK_HIT_SLOP}
              onPress={() => onPressFooterLink()}
            >
              {footerLink}
            </Link>
          )}
        </View>
      </View>
    );
  }),
);

/** It takes no touch that is meant for the button above it. */
const LINK_HIT_SLOP = { ...Metrics.defaultHitSlop, top: Metrics.SPACING_XXS };

/**
 * The label with its tooltip stands on the left and the value on the right. `valueColor` comes
 * last in the style list and so overrides the default color; without one the entry is false, which
 * React Native skips.
 */
const Header = ({ label, value, valueColor, tooltip }: HeaderProps) => (
  <View style={styles.header}>
    <TextWithInlineTooltip
      automationNodeName="LabelText"
      type={TOOLTIP_TYPES.MARKETPLACE_APPLY_NOW_CTA}
      text={label}
      textStyle={styles.smallPrint}
      inlineImageStyle={styles.infoIcon}
      tooltipTitle={tooltip?.title}
      tooltipText={tooltip?.text}
      tooltipAutoSentenceCase={false}
    />
    <AppText automationNodeName="ValueText" style={[styles.value, !!valueColor && { color: valueColor }]}>
      {value}
    </AppText>
  </View>
);

/**
 * In the footer, `flexShrink` lets a long small print break into lines instead of running out of
 * the row, and `flexWrap` lets the link move to a line of its own when there is no room beside the
 * text.
 */
const styles = StyleSheet.create({
  block: {
    ...ApplicationStyles.dropShadowNoOffset,
    ...ApplicationStyles.screen.borderTop,
    paddingVertical: Metrics.SPACING_XS,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginBottom: Metrics.SPACING_XS,
  },
  infoIcon: { marginBottom: 0, tintColor: colors['neutral-darker'] },
  value: { ...Fonts.style.titleSmall, color: colors['neutral-darkest'] },
  button: { marginVertical: 0 },
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginHorizontal: Metrics.SPACING_MEDIUM,
    marginTop: Metrics.SPACING_XXS,
  },
  smallPrint: { ...Fonts.style.legal, color: colors['neutral-darker'] },
  footerText: { flexShrink: 1, textAlign: 'center' },
});
