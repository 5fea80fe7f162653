/*
 * Wraps content and lays a green banner, with an optional arrow, above its top edge. Both are
 * positioned absolutely, so they take no room and the content doesn't move when they go. That the
 * banner was closed is remembered here for as long as the component is mounted; from then on the
 * children are returned bare.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoFeedbackTouchable } from '@/components/buttons/NoFeedbackTouchable';
import { MaterialIcons } from '@/components/images/MaterialIcons';
import { AppText } from '@/components/text/AppText';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  displayText: string;
  /** What the banner points at. */
  children?: ReactNode;
  /** Where the arrow points, in per cent of the width. */
  arrowLocation?: number;
  /** Points at the middle of one of some equal tabs instead, counted from 0. */
  tabIndex?: number;
  /**
   * With 4 tabs, index 1 puts the arrow at 100 / 4 * 1.5 = 37.5 per cent. Left out or 0, it yields
   * no location.
   */
  numberOfTabs?: number;
  showArrow?: boolean;
  /** Makes room for the arrow between banner and content. */
  hoverOverChild?: boolean;
  showCloseButton?: boolean;
  onClose?: () => void;
  /**
   * Pressing the text runs this and leaves the banner open.
   */
  onPressContent?: () => void;
}

/** @public */
export const getTabLocationByIndex = (tabIndex?: number, numberOfTabs?: number) =>
  tabIndex === undefined || !numberOfTabs ? undefined : (100 / numberOfTabs) * (tabIndex + 0.5);

/** A message that floats above its content until the member closes it. */
export function TooltipBanner({
  displayText,
  children,
  tabIndex,
  numberOfTabs,
  arrowLocation = getTabLocationByIndex(tabIndex, numberOfTabs),
  showArrow = false,
  hoverOverChild = false,
  showCloseButton = false,
  onClose,
  onPressContent,
}: Props) {
  const [isClosed, setClosed] = useState(false);
  // An empty text hides the banner until there is one; after a close, a new text doesn't bring it
  // back.
  if (isClosed || !displayText) return children;

  // An arrowLocation given alone doesn't lift the banner; its arrow then reaches down over the
  // content.
  const isHovering = showArrow && (hoverOverChild || tabIndex !== undefined);
  const close = () => {
    onClose?.();
    setClosed(true);
  };

  return (
    <View style={Metrics.topmostZIndex}>
      <View style={[styles.row, isHovering && styles.hoveringRow]}>
        <View style={styles.banner}>
          <NoFeedbackTouchable style={styles.content} onPress={onPressContent}>
            <AppText numberOfLines={2} style={styles.text}>
              {displayText}
            </AppText>
          </NoFeedbackTouchable>
          {showCloseButton && (
            <NoFeedbackTouchable accessibilityLabel={t('close')} hitSlop={Metrics.defaultHitSlop} onPress={close}>
              <MaterialIcons name="close" size={Metrics.icons.small} color={colors.white} />
            </NoFeedbackTouchable>
          )}
        </View>
      </View>
      {showArrow && !!arrowLocation && (
        <View style={[styles.arrowStrip, isHovering && styles.hoveringArrow, { width: `${arrowLocation}%` }]}>
          <View style={styles.arrow} />
        </View>
      )}
      {children}
    </View>
  );
}

/**
 * The arrow is a box without width or height whose coloured top border, between see-through sides,
 * shows as a triangle 2 * ARROW_SIZE wide. A negative margin of ARROW_SIZE centres its tip on the
 * end of the strip, which is as wide as the location says.
 */
const ARROW_SIZE = Metrics.icons.tiny;
/** Two lines of text. */
const HEIGHT = 2 * (Fonts.style.body.lineHeight + Metrics.SPACING_MEDIUM);
/**
 * Without lifting, the arrow starts this far above the banner's lower edge, so no gap shows
 * between them.
 */
const OVERLAP = 3;

/**
 * The row has a fixed height and pushes the banner to its bottom, so a one-line text still sits
 * close to the content.
 */
const styles = StyleSheet.create({
  row: { position: 'absolute', top: -HEIGHT, width: '100%', height: HEIGHT, justifyContent: 'flex-end' },
  hoveringRow: { top: -(HEIGHT + ARROW_SIZE - OVERLAP) },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    paddingVertical: Metrics.SPACING_SMALL,
    backgroundColor: colors.green,
  },
  content: { flex: 1 },
  text: { ...Fonts.style.body, color: colors.white },
  arrowStrip: { zIndex: 1, position: 'absolute', top: -OVERLAP, alignItems: 'flex-end' },
  hoveringArrow: { top: -Metrics.SPACING_MEDIUM },
  arrow: {
    width: 0,
    height: 0,
    marginRight: -ARROW_SIZE,
    borderWidth: ARROW_SIZE,
    borderBottomWidth: 0,
    borderColor: colors.transparent,
    borderTopColor: colors.green,
  },
});
