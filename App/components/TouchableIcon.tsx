/*
 * Wraps an image in a touchable. Press handler, hit area, label and outer style go to the
 * touchable; whatever else the caller passes goes to the image.
 */
import { memo } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { configureAutomationTaxonomyNode } from './automation';
import { QHImage, type QHImageProps } from './QHImage';
import { Touchable, type TouchableProps } from './Touchable';
import { Metrics } from './theme';

interface Props
  extends Omit<QHImageProps, 'source' | 'style'>,
    Pick<TouchableProps, 'onPress' | 'style' | 'hitSlop' | 'accessibilityLabel'> {
  icon: QHImageProps['source'];
  iconStyle?: StyleProp<ImageStyle>;
}

/** A picture that can be pressed. Say in `accessibilityLabel` what it does. */
export const TouchableIcon = memo(
  configureAutomationTaxonomyNode()(function TouchableIcon({
    icon,
    iconStyle,
    onPress,
    style,
    hitSlop = Metrics.defaultHitSlop,
    accessibilityLabel,
    ...imageProps
  }: Props) {
    // `source` and `style` follow the spread, so the picture and its style come from `icon` and
    // `iconStyle` alone. `style` is the touchable's, not the picture's.
    return (
      <Touchable accessibilityLabel={accessibilityLabel} onPress={onPress} hitSlop={hitSlop} style={style}>
        <QHImage {...imageProps} source={icon} style={iconStyle} />
      </Touchable>
    );
  }),
);
