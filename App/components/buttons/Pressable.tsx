import type { ComponentProps } from 'react';
import { Pressable as PhonePressable } from 'react-native';

type Props = ComponentProps<typeof PhonePressable> & { 'aria-pressed'?: boolean };

/** Screen readers of phones know no pressed buttons, but selected ones. */
export const Pressable = ({ 'aria-pressed': isPressed, ...props }: Props) => (
  <PhonePressable aria-selected={isPressed} {...props} />
);
