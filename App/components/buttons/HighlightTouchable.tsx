import { isAndroid } from 'shell/platform';
import { DesignTokens } from '@/theme';
import { changeHexColorByAmount } from '@/theme/colorFunctions';
import { Touchable, type TouchableProps } from './Touchable';

const { transparent, white } = DesignTokens.colors;

interface Props extends TouchableProps {
  backgroundColor?: string;
}

/** The surface of rows and tiles: it gets darker while it is pressed, if no ripple shows the press. */
export function HighlightTouchable({ backgroundColor = transparent, style, ...props }: Props) {
  const hasRipple = isAndroid && props.enableAndroidEffect;
  const pressedColor = changeHexColorByAmount(backgroundColor === transparent ? white : backgroundColor, 0.92);
  return (
    <Touchable
      activeOpacity={1}
      {...props}
      disabled={props.disabled || !props.onPress}
      style={(state) => [
        typeof style === 'function' ? style(state) : style,
        { backgroundColor: state.pressed && !hasRipple ? pressedColor : backgroundColor },
      ]}
    />
  );
}
