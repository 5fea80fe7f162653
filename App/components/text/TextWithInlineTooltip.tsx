/*
 * Draws a text that may carry an explanation, shown in a modal after a tap. `useTooltip` supplies
 * `toggle` for the touch zones and `modalProps` for the `Modal`. Without `text` nothing is drawn,
 * without `tooltipText` a plain row, and with both the text, the icon and the modal. A heading
 * splits the roles: its text is the header and its icon a button of its own, while the zone around
 * them still takes taps.
 */
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { readerStart } from 'shell/navigation';
import { info } from '@/Images/globalIcons';
import { betaTag } from '@/Images/illustrations';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode, getLegacyAutomationLabelPropsFromOwnProps } from '../automation';
import { Touchable } from '../buttons/Touchable';
import { QHImage } from '../images/QHImage';
import { Modal } from '../overlays/Modal';
import { type TooltipOptions, useTooltip } from '../overlays/useTooltip';
import { AppText } from './AppText';

const { colors } = DesignTokens;

export interface TextWithInlineTooltipProps extends TooltipOptions {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  tooltipTitle?: string;
  /** Without it there is only the text. */
  tooltipText?: ReactNode;
  /**
   * Goes to the modal with its title, and doesn't touch `text`.
   */
  tooltipAutoSentenceCase?: boolean;
  hideHeaderBorder?: boolean;
  /**
   * Comes last in the icon's style, so it can replace the size and the margins.
   */
  inlineImageStyle?: StyleProp<ImageStyle>;
  includeBetaTag?: boolean;
  isHeading?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

/** What stands before it on its line may be for another touch. */
const HIT_SLOP = { top: Metrics.SPACING_SMALL, right: Metrics.SPACING_SMALL, bottom: Metrics.SPACING_SMALL };

const HEADING = { ref: readerStart, accessible: true, accessibilityRole: 'header' } as const;

/** Of a heading the icon alone is the button for keyboards and screen readers, since a button can't hold a heading. */
const TAP_ZONE = { accessible: false, accessibilityRole: undefined, focusable: false };

/** A text with an information icon at its end. A tap on either explains it. */
export const TextWithInlineTooltip = configureAutomationTaxonomyNode()(function TextWithInlineTooltip({
  type,
  text,
  textStyle,
  tooltipTitle,
  tooltipText,
  tooltipAutoSentenceCase = true,
  hideHeaderBorder = false,
  impressionProps,
  trackTooltipOpened,
  inlineImageStyle,
  includeBetaTag = false,
  isHeading = false,
  ...ownProps
}: TextWithInlineTooltipProps) {
  // The hook has to stand before the early return, since React needs the same hooks on every draw,
  // also when `text` comes and goes.
  const { toggle, modalProps } = useTooltip({ type, impressionProps, trackTooltipOpened });
  if (!text) return null;

  const label = getLegacyAutomationLabelPropsFromOwnProps(ownProps, 'tooltip');
  const content = (
    <>
      <View style={[styles.textBlock, !tooltipText && styles.plainTextBlock]}>
        <AppText {...(isHeading && HEADING)} style={textStyle} {...label}>
          {text}
        </AppText>
      </View>
      {includeBetaTag && <QHImage source={betaTag} style={[styles.atLastLine, styles.betaTag]} />}
    </>
  );
  // An empty string ends here too, so no touch zone, icon or modal is built for it.
  if (!tooltipText) return <View style={[styles.box, styles.row]}>{content}</View>;

  // The title joins the label only where it says more than the text beside the icon. `Utilization`
  // with the title `Credit Utilization` gives `More info: Credit Utilization`; a title equal to
  // the text gives `More info`.
  const icon = (
    <QHImage
      source={info}
      accessibilityLabel={tooltipTitle && tooltipTitle !== text ? `${t('moreInfo')}: ${tooltipTitle}` : t('moreInfo')}
      style={[!isHeading && styles.atLastLine, styles.icon, inlineImageStyle]}
    />
  );

  // `TAP_ZONE` is spread last, so that for a heading it takes the outer zone out of the
  // accessibility tree and leaves header and icon to be reached one by one. Both touchables call
  // `toggle`, but the inner one takes a tap on the icon, so it toggles once.
  return (
    <View style={styles.box}>
      <Touchable style={styles.row} hitSlop={HIT_SLOP} onPress={toggle} {...(isHeading && TAP_ZONE)}>
        {content}
        {isHeading ? (
          <Touchable style={styles.atLastLine} onPress={toggle}>
            {icon}
          </Touchable>
        ) : (
          icon
        )}
      </Touchable>
      <Modal
        {...modalProps}
        title={tooltipTitle}
        noHeaderBorder={!tooltipTitle || hideHeaderBorder}
        autoSentenceCase={tooltipAutoSentenceCase}
      >
        {typeof tooltipText === 'string' ? (
          <AppText style={styles.explanation} {...label}>
            {tooltipText}
          </AppText>
        ) : (
          tooltipText
        )}
      </Modal>
    </View>
  );
});

/**
 * `flexShrink` makes a long text wrap instead of pushing the icon out of the row, and `atLastLine`
 * then keeps the icon at the bottom, beside the last line.
 */
const styles = StyleSheet.create({
  /** Only as wide as its content, so that a tap beside the text does nothing. */
  box: { alignItems: 'flex-start', maxWidth: '100%' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  textBlock: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, alignItems: 'center' },
  plainTextBlock: { alignItems: 'flex-start' },
  atLastLine: { alignSelf: 'flex-end', marginBottom: 3 },
  betaTag: { marginStart: Metrics.SPACING_XS },
  icon: { width: Metrics.icons.tiny, height: Metrics.icons.tiny, marginStart: Metrics.SPACING_XXS },
  explanation: { ...Fonts.style.bodySmall, color: colors['neutral-darker'] },
});
