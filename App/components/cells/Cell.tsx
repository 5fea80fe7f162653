/*
 * Draws a list row from plain properties: an image, a column of title, subtitle and descriptor, a
 * detail column at the right and an arrow. `Cell` first works out which of these are present,
 * since padding, colours and vertical alignment depend on it, and then lays them out on a
 * `RowSurface`. Image, detail and arrow are kept level with the first two lines by a height that
 * grows with the font scale. A press is passed on together with the impression in which the row
 * was drawn.
 */
import { memo, type ReactNode, useContext } from 'react';
import {
  type ColorValue,
  type ImageResizeMode,
  StyleSheet,
  type TextProps,
  useWindowDimensions,
  View,
} from 'react-native';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode, getLegacyAutomationLabelPropsFromOwnProps } from '../automation';
import type { PressEvent } from '../buttons/Touchable';
import { ImpressionContext } from '../contexts';
import { useWrappingRow } from '../hooks';
import { Ionicons } from '../images/Ionicons';
import { QHImage, type QHImageProps } from '../images/QHImage';
import { AppText } from '../text/AppText';
import { RowSurface } from './RowSurface';

const { colors } = DesignTokens;

/**
 * For most parts the caller may give either a plain value, which the row styles itself, or a
 * component that replaces it.
 */
export interface CellProps {
  title?: string;
  titleColor?: ColorValue;
  /** Of usual text; a larger one gets more. Null for as many as the title needs. */
  titleNumberOfLines?: number | null;
  titleEllipsizeMode?: TextProps['ellipsizeMode'];
  /** Right after the title. */
  TitleDecoratorComponent?: ReactNode;
  /**
   * Null and an empty text both leave the line out, and the row then gets the padding of a lower
   * one.
   */
  subtitle?: string | null;
  subtitleColor?: ColorValue;
  /**
   * Passed on as it is; unlike the title's number, it isn't multiplied for larger text.
   */
  subtitleNumberOfLines?: number;
  /** The member can copy it. */
  subtitleIsSelectable?: boolean;
  /** Small print under the subtitle. */
  descriptor?: string | null;
  descriptorColor?: ColorValue;
  DescriptorComponent?: ReactNode;
  /**
   * Wins over `leftComponent` when both are given.
   */
  imageSource?: QHImageProps['source'];
  imageResizeMode?: ImageResizeMode;
  imageTintColor?: ColorValue;
  /** In the place of an image. */
  leftComponent?: ReactNode;
  detail?: string | number | null;
  detailColor?: ColorValue;
  /**
   * Shown even if there is no detail to go with it.
   */
  detailSubtitle?: string | null;
  detailSubtitleColor?: ColorValue;
  /** In the place of the detail and its subtitle. */
  DetailComponent?: ReactNode;
  /**
   * With `alignRightWithArrow` set as well, the arrow stays invisible.
   */
  useRightArrow?: boolean;
  /** No arrow, but its room: the detail stands under those of rows with an arrow. */
  alignRightWithArrow?: boolean;
  /**
   * The event holds the impression id, too. Without a handler the row is no button.
   */
  onPress?: (impressionId: string | undefined, event: PressEvent) => void;
  backgroundColor?: string;
  hasBorderTop?: boolean;
  hasBorderBottom?: boolean;
  /** Pale; it can still be pressed. */
  hasDisabledStyle?: boolean;
  /** The same for image and texts only. */
  hasContentDisabledStyle?: boolean;
  /** The place among its siblings, by which UI tests find it. */
  index?: number;
  /**
   * Becomes the row's fixed test id, ahead of `testID`. Nothing here passes it on as a spoken
   * label.
   */
  accessibilityLabel?: string;
  testID?: string;
}

/** The standard row: image, up to three lines, a value at the right, an arrow. */
export const Cell = memo(
  configureAutomationTaxonomyNode({ indexPropName: 'index' })(function Cell({
    title,
    titleColor = colors['neutral-darkest'],
    titleNumberOfLines = 1,
    titleEllipsizeMode = 'tail',
    TitleDecoratorComponent,
    subtitle,
    subtitleColor,
    subtitleNumberOfLines,
    subtitleIsSelectable = false,
    descriptor,
    descriptorColor = colors['neutral-darker'],
    DescriptorComponent,
    imageSource,
    imageResizeMode = 'contain',
    imageTintColor,
    leftComponent,
    detail,
    detailColor = colors['neutral-darkest'],
    detailSubtitle,
    detailSubtitleColor,
    DetailComponent,
    useRightArrow = false,
    alignRightWithArrow = false,
    onPress,
    backgroundColor,
    hasBorderTop = false,
    hasBorderBottom = false,
    hasDisabledStyle = false,
    hasContentDisabledStyle = false,
    accessibilityLabel,
    testID,
  }: CellProps) {
    // The member's text size: 1 is usual. It raises the height limit below and, above 1, lets the
    // detail column grow wider.
    const { fontScale } = useWindowDimensions();
    const wrapping = useWrappingRow();
    /** Image and detail stay beside title and subtitle, however many lines follow. */
    const besideTwoLines = [styles.centered, { maxHeight: fontScale * (titleLineHeight + subtitleLineHeight) }];
    // Undefined outside an impression; the handler is then called with `undefined` as its first
    // argument.
    const impressionId = useContext(ImpressionContext)?.impressionId;
    // Decides on the padding and the colour of the second line, and whether detail and arrow are
    // centred beside two lines or start at the top.
    const hasDescriptor = Boolean(descriptor || DescriptorComponent);
    // A plain truth test would lose the 0 of an empty balance. So 0 is shown, while `NaN`,
    // infinite numbers, null and an empty text are not.
    const hasDetail = typeof detail === 'number' ? Number.isFinite(detail) : Boolean(detail);
    // Above a descriptor the subtitle takes the darkest shade, so that the small print stands back
    // from it; without one it is the paler line itself. The detail's subtitle follows suit.
    // Colours given by the caller win over this one.
    const secondLineColor = colors[hasDescriptor ? 'neutral-darkest' : 'neutral-darker'];
    // If this ends up empty, the slot around it is left out with its margin, and the texts start
    // at the row's edge.
    const image = imageSource ? (
      <QHImage
        legacyId="image"
        source={imageSource}
        resizeMode={imageResizeMode}
        style={[styles.image, { tintColor: imageTintColor }]}
      />
    ) : (
      leftComponent
    );

    // `onPress` is wrapped only if there is one, because a wrapper would make every row look
    // pressable. The padding goes by the lowest line present: a descriptor counts as three items
    // even without a subtitle. Texts are chosen with `? :` and not `&&`, since an empty string
    // left over inside a `View` is an error in React Native. A title limit of null becomes
    // `undefined`, which means no limit.
    return (
      <RowSurface
        {...getLegacyAutomationLabelPropsFromOwnProps({ accessibilityLabel, testID })}
        enableAndroidEffect
        backgroundColor={backgroundColor}
        onPress={onPress && ((event) => onPress(impressionId, event))}
        style={[
          styles.row,
          { paddingVertical: hasDescriptor ? threeItems : subtitle ? twoItems : oneItem },
          hasBorderTop && ApplicationStyles.screen.borderTop,
          hasBorderBottom && ApplicationStyles.screen.borderBottom,
          hasDisabledStyle && styles.disabled,
        ]}
      >
        <View style={[styles.body, wrapping.row]}>
          <View style={[styles.content, wrapping.text, hasContentDisabledStyle && styles.disabled]}>
            {image && <View style={[besideTwoLines, styles.imageSlot]}>{image}</View>}
            <View style={styles.texts}>
              {title ? (
                <View style={styles.titleRow}>
                  <AppText
                    automationNodeName="TitleText"
                    legacyId="title"
                    numberOfLines={titleNumberOfLines ? titleNumberOfLines * wrapping.lines : undefined}
                    ellipsizeMode={titleEllipsizeMode}
                    style={[styles.title, { color: titleColor }]}
                  >
                    {title}
                  </AppText>
                  {TitleDecoratorComponent}
                </View>
              ) : null}
              {subtitle ? (
                <AppText
                  automationNodeName="SubtitleText"
                  legacyId="subtitle"
                  numberOfLines={subtitleNumberOfLines}
                  selectable={subtitleIsSelectable}
                  style={[styles.subtitle, { color: subtitleColor ?? secondLineColor }]}
                >
                  {subtitle}
                </AppText>
              ) : null}
              {DescriptorComponent ??
                (descriptor ? (
                  <AppText
                    automationNodeName="DescriptorText"
                    legacyId="descriptor"
                    style={[styles.descriptor, { color: descriptorColor }]}
                  >
                    {descriptor}
                  </AppText>
                ) : null)}
            </View>
          </View>

          <View style={[styles.right, fontScale > 1 && styles.wide, !hasDescriptor && besideTwoLines]}>
            {DetailComponent ?? (
              <View style={styles.details}>
                {hasDetail ? (
                  <AppText
                    automationNodeName="DetailText"
                    legacyId="detail"
                    style={[styles.detail, { color: detailColor }]}
                  >
                    {detail}
                  </AppText>
                ) : null}
                {detailSubtitle ? (
                  <AppText
                    automationNodeName="DetailSubtitleText"
                    style={[styles.subtitle, styles.detailSubtitle, { color: detailSubtitleColor ?? secondLineColor }]}
                  >
                    {detailSubtitle}
                  </AppText>
                ) : null}
              </View>
            )}
          </View>
        </View>

        {(useRightArrow || alignRightWithArrow) && (
          <View style={!hasDescriptor && besideTwoLines}>
            <Ionicons
              name="chevron-forward"
              automationNodeName="ArrowIcon"
              legacyId="arrow"
              size={Metrics.icons.small}
              color={colors['neutral-light']}
              style={[styles.arrow, alignRightWithArrow && styles.invisible]}
            />
          </View>
        )}
      </RowSurface>
    );
  }),
);

/**
 * Read before the styles, which use the line heights as soon as the module loads; the component
 * needs them only when it draws. With line heights of 24 and 20 and a font scale of 1.5, image and
 * detail would be centred within 66 points.
 */
const { titleLineHeight, subtitleLineHeight, paddingVertical } = Metrics.components.cell;
const { oneItem, twoItems, threeItems } = paddingVertical;

/**
 * The automatic start margin pushes the detail column to the right edge. It may take 60% of the
 * width, or all of it with larger text. `invisible` uses opacity because the arrow has to keep its
 * room.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: Metrics.SPACING_MEDIUM },
  disabled: { opacity: Metrics.disabledOpacity },
  body: { flex: 1, flexDirection: 'row' },
  content: { flex: 1, flexDirection: 'row' },
  centered: { alignItems: 'center', justifyContent: 'center' },
  imageSlot: { marginEnd: Metrics.SPACING_MEDIUM },
  image: { width: Metrics.icons.small, height: Metrics.icons.small },
  texts: { flex: 1, justifyContent: 'center' },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { ...Fonts.style.body, lineHeight: titleLineHeight, flexShrink: 1 },
  subtitle: { ...Fonts.style.bodySmall, lineHeight: subtitleLineHeight },
  descriptor: { ...Fonts.style.bodyXs, lineHeight: 18 },
  right: { flexDirection: 'row', alignItems: 'flex-start', maxWidth: '60%', marginStart: 'auto' },
  wide: { maxWidth: '100%' },
  details: { flexShrink: 1, alignItems: 'flex-end', marginStart: Metrics.SPACING_XS },
  detail: { ...Fonts.style.body, lineHeight: titleLineHeight, textAlign: 'right' },
  detailSubtitle: { textAlign: 'right' },
  arrow: { lineHeight: titleLineHeight, marginStart: Metrics.SPACING_XS },
  invisible: { opacity: 0 },
});
