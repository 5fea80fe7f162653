/*
 * Lists the button looks as constants, and their values as a type.
 */
import type { ValueOf } from '@/constants/ValueOf';

export const ButtonTypes = {
  Normal: 'normal',
  Light: 'light',
  LightGreen: 'lightGreen',
  SSO: 'sso',
} as const;
export type ButtonTypes = ValueOf<typeof ButtonTypes>;
