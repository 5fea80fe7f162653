/*
 * Draws a link or an icon together with a closed `Modal` that holds the explanation. A press calls
 * `toggle` from `useTooltip`, which reports an opening and then flips the modal through the
 * reference in `modalProps`. The open state stays in the modal, so this component keeps none.
 */
import { memo, type ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { info } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode, getLegacyAutomationLabelPropsFromOwnProps } from '../automation';
import { Link } from '../buttons/Link';
import { TouchableIcon } from '../buttons/TouchableIcon';
import type { QHImageProps } from '../images/QHImage';
import { Modal } from './Modal';
import { type TooltipOptions, useTooltip } from './useTooltip';

const { colors } = DesignTokens;

interface Props extends TooltipOptions {
  /** The explanation. */
  children?: ReactNode;
  title?: string;
  /**
   * Follows the title unless it is given: no title, no line.
   */
  noHeaderBorder?: boolean;
  /** Opens it. Without a text an icon does. */
  linkText?: string;
  linkTextStyle?: StyleProp<TextStyle>;
  /**
   * Drawn when `linkText` is missing or empty; the info icon is the default.
   */
  icon?: QHImageProps['source'];
  iconStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

/** Keeps an explanation behind an icon or a link until the member asks for it. */
export const ToolTip = memo(
  configureAutomationTaxonomyNode()(function ToolTip({
    children,
    title,
    noHeaderBorder = !title,
    linkText,
    linkTextStyle,
    icon = info,
    iconStyle,
    style,
    type,
    impressionProps,
    trackTooltipOpened,
    ...ownProps
  }: Props) {
    // `type` feeds the tooltip's analytics and is not the `type` of `Modal`. The window therefore
    // keeps its default form, a dialog.
    const { toggle, modalProps } = useTooltip({ type, impressionProps, trackTooltipOpened });

    // The modal stays mounted while closed, because `toggle` works through its reference and would
    // open nothing without it. A title "Copay" gives the icon the "more info" text, a colon and
    // "Copay" as its label.
    return (
      <View style={[linkText ? styles.linkRow : undefined, style]}>
        <Modal {...modalProps} title={title} noHeaderBorder={noHeaderBorder}>
          {children}
        </Modal>
        {linkText ? (
          <Link
            {...getLegacyAutomationLabelPropsFromOwnProps(ownProps)}
            style={[styles.link, linkTextStyle]}
            onPress={toggle}
          >
            {linkText}
          </Link>
        ) : (
          <TouchableIcon
            icon={icon}
            iconStyle={[styles.icon, iconStyle]}
            accessibilityLabel={title ? `${t('moreInfo')}: ${title}` : t('moreInfo')}
            onPress={toggle}
          />
        )}
      </View>
    );
  }),
);

const styles = StyleSheet.create({
  linkRow: { alignItems: 'flex-end', paddingEnd: Metrics.SPACING_MEDIUM, backgroundColor: colors.white },
  link: Fonts.style.bodyXs,
  icon: { width: Metrics.icons.tiny, height: Metrics.icons.tiny, tintColor: colors['neutral-darkest'] },
});
