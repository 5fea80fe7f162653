/*
 * Draws a button whose colours come from a table by type, with changes laid over them while it is
 * disabled. `Button` settles state, colours and the press handler, then hands a text child to
 * `Label`, which adds icons and passes the same two colours on to `Count`. Presses go through the
 * debounce before they reach the caller's handler. A child that isn't a text skips `Label`
 * altogether.
 */
import { memo, type ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { createNamedLogger } from '@/boot/logging';
import { pascalCase } from '@/formatters';
import { t } from '@/i18n';
import { DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode, getLegacyAutomationLabelPropsFromOwnProps } from '../automation';
import { QHImage, type QHImageProps } from '../images/QHImage';
import { LoadingSpinner } from '../states/LoadingSpinner';
import { AppText } from '../text/AppText';
import { SmallCapsText } from '../text/SmallCapsText';
import { ButtonTypes } from './ButtonTypes';
import { Touchable, type TouchableProps } from './Touchable';
import { useDebouncedPress } from './useDebouncedPress';

const { colors } = DesignTokens;
const logger = createNamedLogger('Button');

/**
 * `color` serves the label, the tinted icons, the spinner and the disc of the count; `background`
 * also colours the digits in that disc.
 */
interface Look {
  background: string;
  color: string;
  opacity?: number;
  border?: ViewStyle;
  /** What is different while the button can't be used. */
  disabled: { background?: string; color?: string; opacity?: number };
}

/**
 * The record type demands an entry for each button type. `disabled` names only what changes: a
 * normal button swaps both colours, while a light green one keeps them and its border and fades to
 * 0.33.
 */
const LOOKS: Record<ButtonTypes, Look> = {
  [ButtonTypes.Normal]: {
    background: colors.green,
    color: colors.white,
    disabled: { background: colors['neutral-lighter'], color: colors['neutral-darker'] },
  },
  [ButtonTypes.Light]: {
    background: colors.white,
    color: colors.green,
    disabled: { background: colors['neutral-lighter'], color: colors['neutral-darker'] },
  },
  [ButtonTypes.LightGreen]: {
    background: colors.white,
    color: colors.green,
    border: { borderColor: colors.green, borderWidth: Metrics.standardBorderWidth },
    disabled: { opacity: 0.33 },
  },
  [ButtonTypes.SSO]: {
    background: colors.white,
    color: colors['neutral-darkest'],
    border: { borderColor: colors['neutral-darker'], borderWidth: Metrics.hairlineBorderWidth },
    disabled: { opacity: 0.33 },
  },
};

/**
 * `Button` takes `type` out for itself and passes the rest through to `Label` unread, so these
 * have no effect while it loads or when the child isn't a text.
 */
interface LabelProps {
  type?: ButtonTypes;
  /** Right of the label. */
  iconSource?: QHImageProps['source'];
  leftIconSource?: QHImageProps['source'];
  /** At the button's edge, not beside the label. */
  leftIconFixedPosition?: boolean;
  /**
   * Used only for the SSO type, whose icon stands in a square box at the left edge.
   */
  leftIconBackgroundColor?: ColorValue;
  /** In a disc after the label, up to 99. */
  count?: number;
}

export interface ButtonProps extends LabelProps, Pick<TouchableProps, 'onPress'> {
  /** The label. Anything but a text is drawn as it is, without icons and count. */
  children?: ReactNode;
  /**
   * False also changes the look, which `isLoading` and `disabledWithoutFeedback` don't.
   */
  enabled?: boolean;
  /** A spinner takes the place of the label, and the button can't be pressed. */
  isLoading?: boolean;
  /** The button can't be pressed and looks as if it could. */
  disabledWithoutFeedback?: boolean;
  /** From edge to edge, for the place above a keyboard or a picker. */
  stretch?: boolean;
  /**
   * Comes last in the style list, so it wins over the look and over `stretch`.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Serves as the fixed test id, ahead of `testID`; it isn't what a screen reader gets. When both
   * are missing, the label made from the node path stays.
   */
  accessibilityLabel?: string;
  testID?: string;
}

/** The call to action of a screen. A second press right after the first does nothing. */
export const Button = memo(
  configureAutomationTaxonomyNode({
    defaultNodeName: 'Button',
    // This sees the properties before the defaults are filled in. `Filters` gives `FiltersButton`,
    // but a button without children is named `Button`, although it shows the default text.
    extractNodeNameFromProps: ({ children }: ButtonProps) =>
      typeof children === 'string' ? `${pascalCase(children)}Button` : undefined,
  })(function Button({
    children = t('continue'),
    type = ButtonTypes.Normal,
    enabled = true,
    onPress,
    isLoading = false,
    disabledWithoutFeedback = false,
    stretch = false,
    style,
    accessibilityLabel,
    testID,
    ...labelProps
  }: ButtonProps) {
    // Spreading `false` adds nothing, so an enabled button keeps its look. When disabled, the
    // later spread wins key by key, and an opacity that neither sets stays undefined.
    const look = LOOKS[type];
    const { background, color, opacity } = { ...look, ...(!enabled && look.disabled) };

    // The debounced handler is a function even if `onPress` is missing, so the touchable can't
    // notice that; `!onPress` has to be checked here. The spinner replaces the text while loading,
    // hence the label passed on for screen readers just then.
    return (
      <Touchable
        {...getLegacyAutomationLabelPropsFromOwnProps({ accessibilityLabel, testID })}
        accessibilityLabel={isLoading && typeof children === 'string' ? children : undefined}
        aria-busy={isLoading}
        enableAndroidEffect
        disabled={!enabled || !onPress || isLoading || disabledWithoutFeedback}
        onPress={useDebouncedPress(onPress)}
        style={[
          styles.button,
          type === ButtonTypes.SSO && styles.ssoButton,
          stretch && styles.stretched,
          look.border,
          { backgroundColor: background, opacity },
          style,
        ]}
      >
        {isLoading ? (
          <LoadingSpinner iconStyle={{ tintColor: color }} />
        ) : typeof children === 'string' ? (
          <Label {...labelProps} type={type} color={color} background={background}>
            {children}
          </Label>
        ) : (
          children
        )}
      </Touchable>
    );
  }),
);

/**
 * Lays out the pieces as siblings in the button's row: left icon, text, right icon, count. An SSO
 * label takes neither `color` nor small capitals, so only the button's opacity shows that it is
 * disabled.
 */
function Label({
  children,
  type,
  color,
  background,
  iconSource,
  leftIconSource,
  leftIconFixedPosition = true,
  leftIconBackgroundColor,
  count,
}: LabelProps & { children: string; color: string; background: string }) {
  const isSso = type === ButtonTypes.SSO;
  // A fixed icon is positioned absolutely and doesn't push the centred text aside; otherwise it
  // stands in the row just before the text. SSO icons keep their own colours, the others are
  // tinted like the label.
  const leftIcon = leftIconSource && (
    <QHImage
      source={leftIconSource}
      style={[
        leftIconFixedPosition ? styles.fixedLeftIcon : styles.leftIcon,
        isSso ? styles.ssoIcon : { tintColor: color },
      ]}
    />
  );

  // The count is compared with `undefined` because 0 has to be shown, too.
  return (
    <>
      {isSso && leftIcon ? (
        <View style={[styles.ssoIconBox, { backgroundColor: leftIconBackgroundColor }]}>{leftIcon}</View>
      ) : (
        leftIcon
      )}
      {isSso ? (
        <AppText style={styles.ssoLabel}>{children}</AppText>
      ) : (
        <SmallCapsText style={[styles.label, { color }]}>{children}</SmallCapsText>
      )}
      {iconSource && <QHImage source={iconSource} style={[styles.rightIcon, { tintColor: color }]} />}
      {count !== undefined && <Count count={count} color={color} background={background} />}
    </>
  );
}

/**
 * Swaps the button's colours: on a normal button the disc is white and the digits are green.
 */
function Count({ count, color, background }: { count: number; color: string; background: string }) {
  // 99 is still drawn; 100 leaves the label without a disc. The error is logged while drawing, so
  // it comes again with each render.
  if (count > 99) {
    logger.error('Unable to display count larger than 99!');
    return null;
  }
  return (
    <View style={[styles.count, { backgroundColor: color }]}>
      <AppText numberOfLines={1} ellipsizeMode="clip" style={[styles.countText, { color: background }]}>
        {count}
      </AppText>
    </View>
  );
}

/**
 * The disc takes its size from the label's line height. With 20 it would be 20 wide and high, with
 * a radius of 10 and digits of size 12.
 */
const { button: labelFont, body } = Fonts.style;

/**
 * `stretched` clears `marginVertical` as well as `margin`, since the more specific one set by
 * `ssoButton` would otherwise remain.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    // A larger text may need two lines.
    minHeight: Metrics.buttonHeight,
    margin: Metrics.SPACING_MEDIUM,
    padding: Metrics.SPACING_XS,
    borderRadius: Metrics.buttonBorderRadius,
  },
  ssoButton: { marginVertical: Metrics.SPACING_XS },
  stretched: { margin: 0, marginVertical: 0, borderRadius: 0 },
  // Small capitals stand too close by themselves.
  label: { letterSpacing: 0.5, ...labelFont, flexShrink: 1, textAlign: 'center' },
  ssoLabel: { ...body, fontSize: 16, flexShrink: 1, marginHorizontal: Metrics.SPACING_XXXL, textAlign: 'center' },
  rightIcon: { width: Metrics.icons.tiny, height: Metrics.icons.tiny, marginStart: Metrics.SPACING_XS },
  fixedLeftIcon: { position: 'absolute', left: Metrics.SPACING_MEDIUM },
  leftIcon: {
    width: Metrics.icons.tiny,
    height: Metrics.icons.tiny,
    marginEnd: Metrics.SPACING_XXS,
    tintColor: colors.white,
  },
  ssoIcon: { width: 18, height: 18, resizeMode: 'contain' },
  ssoIconBox: { position: 'absolute', left: 0, height: '100%', aspectRatio: 1, justifyContent: 'center' },
  count: {
    alignItems: 'center',
    justifyContent: 'center',
    width: labelFont.lineHeight,
    height: labelFont.lineHeight,
    marginStart: Metrics.SPACING_XXS,
    borderRadius: labelFont.lineHeight / 2,
  },
  countText: { ...labelFont, fontSize: 0.6 * labelFont.lineHeight, letterSpacing: 0 },
});
