import { Animated } from 'react-native';

/** A view that an animation moves. */
export const MovingView = Animated.View;
