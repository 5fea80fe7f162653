import { memo } from 'react';
import type { ImageStyle, Insets, StyleProp } from 'react-native';
import { configureAutomationTaxonomyNode } from '../automation';
import { QHImage, type QHImageProps } from '../images/QHImage';
import { Touchable, type TouchableProps } from './Touchable';

interface Props
  extends Omit<QHImageProps, 'source' | 'style'>,
    Pick<TouchableProps, 'onPress' | 'style' | 'accessibilityLabel'> {
  /** How far outside the picture a touch still counts. It makes 44 points of a picture of 16. */
  hitSlop?: Insets | number;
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
    hitSlop = 14,
    accessibilityLabel,
    ...imageProps
  }: Props) {
    return (
      <Touchable accessibilityLabel={accessibilityLabel} onPress={onPress} hitSlop={hitSlop} style={style}>
        <QHImage {...imageProps} source={icon} style={iconStyle} />
      </Touchable>
    );
  }),
);
