import type { ComponentProps } from 'react';
import { Pressable as PhonePressable } from 'react-native';

type Props = ComponentProps<typeof PhonePressable> & { 'aria-pressed'?: boolean };

/**
 * Screen readers of phones know no pressed buttons, but selected ones. Android switches a button on again only when it is
 * told that it isn't disabled: to say nothing leaves it off.
 */
export const Pressable = ({ 'aria-pressed': isPressed, disabled, ...props }: Props) => (
  <PhonePressable aria-selected={isPressed} {...props} disabled={!!disabled} />
);
