import { PixelRatio, StyleSheet } from 'react-native';
import { QHCore } from '@/boot/native';
import { APP_VERSION } from '@/constants/environment';
import { IMAGE_PIXEL_RATIOS_ORDERED } from '@/constants/images';
import { Colors, DesignTokens } from '@/theme';

export { constrain as clamp } from '@/formatters/Num';

/** "9.15.0.1234" */
export const getAppBuildVersion = () => `${APP_VERSION}.${QHCore.BUILD_NUMBER}`;

/** "#FF8000" with 0.5 becomes "rgba(255, 128, 0, 0.5)". */
export const hexToRGB = (color: string, alpha?: number) => {
  const parts = [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));
  return alpha ? `rgba(${[...parts, alpha].join(', ')})` : `rgb(${parts.join(', ')})`;
};

export const getColorForCreditStatus = (status: string): string => {
  const colors: Record<string, string> = Colors.creditStatus;
  return colors[status] ?? DesignTokens.colors['neutral-light'];
};

const TINTS = Colors.inputFieldTintColors;

export const getTextInputBorderStyle = (isFocused: boolean) => ({
  borderBottomColor: isFocused ? TINTS.active : TINTS.inactive,
  borderBottomWidth: isFocused ? 2 : StyleSheet.hairlineWidth,
});

export const getValidationBorderStyle = (isFocused: boolean, isValid: boolean) => ({
  ...getTextInputBorderStyle(isFocused),
  ...(!isValid && { borderBottomColor: TINTS.error }),
});

/** For views that a form scrolls to: Android drops a view from the layout when nobody asks where it is. */
export const onLayoutForAutoScroll = () => {};

interface Route {
  name: string;
  index?: number;
  children?: Route[];
}

/** The name of the screen that is showing inside a tree of routes. */
export const getRouterActionSceneName = (route: Route): string => {
  const active = route.children?.[route.index ?? 0];
  return active ? getRouterActionSceneName(active) : route.name;
};

export const compareNumberAscending = (a: number, b: number) => a - b;
export const compareNumberDescending = (a: number, b: number) => b - a;

/** "true", "1" and any other JSON that counts as true; everything else, "yes" included, is false. */
export const isTruthyString = (value: unknown): boolean => {
  if (typeof value !== 'string') return false;
  try {
    return Boolean(JSON.parse(value.trim().toLowerCase()));
  } catch {
    return false;
  }
};

/** The smallest scale of our pictures that is sharp on this screen. */
export const getImagePixelRatio = (): number =>
  IMAGE_PIXEL_RATIOS_ORDERED.find((ratio) => ratio >= PixelRatio.get()) ?? 4;

export const shallowEqual = (a: unknown, b: unknown): boolean => {
  if (!a || !b) return a === b;
  const [left, right] = [a, b] as Record<string, unknown>[];
  return Object.keys({ ...left, ...right }).every((key) => left?.[key] === right?.[key]);
};
