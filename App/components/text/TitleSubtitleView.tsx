/*
 * Centres a title over a subtitle. The title goes through `TextWithInlineTooltip` as a heading
 * whether or not there is a tooltip, since that component leaves out the icon when `tooltipText`
 * is missing. `accessibilityLabel` and `testID` are not put on the container: they are gathered in
 * `ownProps`, from which title and subtitle get separate labels.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode, getLegacyAutomationLabelPropsFromOwnProps } from '../automation';
import { AppText } from './AppText';
import { TextWithInlineTooltip } from './TextWithInlineTooltip';

const { colors } = DesignTokens;

interface Props {
  title?: string;
  /**
   * A string gets the subtitle's style; an element is placed as it is, with its own look.
   */
  subtitle?: ReactNode;
  /**
   * Taken in as `containerStyle`, or it would hide the `styles` of this module. It comes after the
   * container's own style and so wins over it.
   */
  styles?: StyleProp<ViewStyle>;
  tooltipTitle?: string;
  /** Makes the title a tooltip. */
  tooltipText?: string;
  accessibilityLabel?: string;
  testID?: string;
}

/** What a screen is about, in its middle. */
export const TitleSubtitleView = configureAutomationTaxonomyNode()(function TitleSubtitleView({
  title,
  subtitle,
  styles: containerStyle,
  tooltipTitle,
  tooltipText,
  ...ownProps
}: Props) {
  return (
    <View style={[styles.container, containerStyle]}>
      {title ? (
        <View style={styles.titleBox}>
          <TextWithInlineTooltip
            {...getLegacyAutomationLabelPropsFromOwnProps(ownProps, 'title')}
            isHeading
            text={title}
            textStyle={styles.title}
            tooltipTitle={tooltipTitle}
            tooltipText={tooltipText}
            inlineImageStyle={styles.tooltipIcon}
          />
        </View>
      ) : null}
      {typeof subtitle === 'string'
        ? subtitle && (
            <AppText
              automationNodeName="SubtitleText"
              legacyId={getLegacyAutomationLabelPropsFromOwnProps(ownProps, 'subtitle').testID}
              style={styles.subtitle}
            >
              {subtitle}
            </AppText>
          )
        : subtitle}
    </View>
  );
});

/**
 * `tooltipIcon` makes the icon small instead of tiny, through `inlineImageStyle`.
 */
const styles = StyleSheet.create({
  container: { alignItems: 'center', marginHorizontal: Metrics.SPACING_MEDIUM, marginBottom: Metrics.SPACING_LARGE },
  titleBox: { marginBottom: Metrics.SPACING_SMALL },
  title: { ...Fonts.style.title, textAlign: 'center', color: colors['neutral-darkest'] },
  tooltipIcon: { width: Metrics.icons.small, height: Metrics.icons.small },
  subtitle: { ...Fonts.style.bodySmall, textAlign: 'center', color: colors['neutral-darkest'] },
});
