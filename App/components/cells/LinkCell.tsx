/*
 * Renders a title with an optional bullet, either as something to press or as plain text. Whether
 * `onPress` is given decides both the colour and the wrapping in a Touchable. The component is
 * memoised on shallow equality of its props, so a caller that creates a new `onPress` on each
 * render makes it render again too.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { bullet } from '@/Images/credit';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { Touchable } from '../buttons/Touchable';
import { QHImage } from '../images/QHImage';
import { AppText } from '../text/AppText';

const { colors } = DesignTokens;

interface Props {
  title: string;
  /** Without it the row is plain text. */
  onPress?: () => void;
  shouldShowBullet?: boolean;
  hasBorderTop?: boolean;
  hasBorderBottom?: boolean;
  hasSmallMargin?: boolean;
}

/** A row that reads like a link. */
export const LinkCell = memo(
  configureAutomationTaxonomyNode({ defaultNodeName: 'LinkCell' })(function LinkCell({
    title,
    onPress,
    shouldShowBullet,
    hasBorderTop,
    hasBorderBottom,
    hasSmallMargin,
  }: Props) {
    // Bullet and title share this colour, so they change together.
    const color = onPress ? colors.blue : colors['neutral-darker'];
    const row = (
      <View style={[styles.row, hasSmallMargin && styles.smallMargin]}>
        {shouldShowBullet && <QHImage automationNodeName="Bullet" source={bullet} tintColor={color} />}
        {title ? (
          <AppText automationNodeName="Title" style={[styles.title, { color }]}>
            {title}
          </AppText>
        ) : null}
      </View>
    );
    const { borderTop, borderBottom } = ApplicationStyles.screen;
    // The borders belong to the outer view, outside the vertical margin of the row, so that margin
    // keeps the text away from the lines. The arrow function around `onPress` drops the press
    // event, and the handler receives no arguments.
    return (
      <View style={[hasBorderTop && borderTop, hasBorderBottom && borderBottom]}>
        {onPress ? (
          <Touchable hitSlop={Metrics.defaultHitSlop} onPress={() => onPress()}>
            {row}
          </Touchable>
        ) : (
          row
        )}
      </View>
    );
  }),
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_MEDIUM,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    marginVertical: Metrics.SPACING_LARGE,
  },
  smallMargin: { marginVertical: Metrics.SPACING_XS },
  title: { ...Fonts.style.body, flex: 1, textAlign: 'left' },
});
