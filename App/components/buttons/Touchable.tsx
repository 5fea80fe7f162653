import { type Ref, useCallback, useContext } from 'react';
import type { ColorValue, GestureResponderEvent, PressableProps, PressableStateCallbackType, View } from 'react-native';
import type { PressSource } from 'shell/navigation';
import { isAndroid } from 'shell/platform';
import { DesignTokens, Metrics } from '@/theme';
import { type AutomationProps, useAutomationLabel } from '../automation';
import { AnalyticsContext, ImpressionContext } from '../contexts';
import { Pressable } from './Pressable';

/** What a press handler gets: the event's own data, and the impression in which the member pressed. */
export interface PressEvent extends PressSource {
  nativeEvent?: GestureResponderEvent['nativeEvent'];
}

/**
 * Makes a press handler that tells analytics where the member pressed, so that the next screen knows what led to it.
 * Every touchable needs it; those that build on `Touchable` have it.
 */
export const useNavigationSourceImpressionId = (onPress: ((event: PressEvent) => void) | null | undefined) => {
  const analytics = useContext(AnalyticsContext);
  const navigationSourceImpressionId = useContext(ImpressionContext)?.impressionId;
  return useCallback(
    (event?: GestureResponderEvent) => {
      analytics?.setPendingNavigationSourceImpressionId(navigationSourceImpressionId);
      onPress?.({ ...event, navigationSourceImpressionId });
    },
    [analytics, navigationSourceImpressionId, onPress],
  );
};

export interface TouchableProps extends Omit<PressableProps, 'onPress'>, AutomationProps {
  onPress?: ((event: PressEvent) => void) | null;
  backgroundColor?: ColorValue;
  /** Of the content while it is pressed. With 1 the press doesn't show. */
  activeOpacity?: number;
  /** On Android a press shows as a ripple instead. */
  enableAndroidEffect?: boolean;
  effectColor?: ColorValue;
  effectRadius?: number;
  effectBorderless?: boolean;
  ref?: Ref<View>;
}

/** Anything that can be pressed. */
export function Touchable({
  automationNodeName = '',
  onPress,
  disabled,
  style,
  backgroundColor,
  activeOpacity = Metrics.pressedOpacity,
  enableAndroidEffect,
  effectColor = DesignTokens.colors['neutral-light'],
  effectRadius,
  effectBorderless,
  ...props
}: TouchableProps) {
  const hasRipple = isAndroid && enableAndroidEffect;
  const label = useAutomationLabel(automationNodeName);
  const press = useNavigationSourceImpressionId(onPress);
  const opacity = hasRipple ? 1 : activeOpacity;

  return (
    <Pressable
      accessibilityRole={onPress ? 'button' : undefined}
      {...label}
      {...props}
      disabled={disabled || (hasRipple && !onPress)}
      onPress={press}
      android_ripple={
        hasRipple ? { color: effectColor, radius: effectRadius, borderless: effectBorderless } : undefined
      }
      style={(state: PressableStateCallbackType) => [
        backgroundColor !== undefined && { backgroundColor },
        typeof style === 'function' ? style(state) : style,
        state.pressed && opacity < 1 && { opacity },
      ]}
    />
  );
}
