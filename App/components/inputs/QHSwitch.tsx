/*
 * Gives the native switch theme track colours, which a caller's own `trackColor` replaces.
 */
import { Switch, type SwitchProps } from 'react-native';
import { isAndroid } from 'shell/platform';
import { DesignTokens } from '@/theme';
import { hexToRGB } from '@/theme/colorFunctions';

const { colors } = DesignTokens;

/**
 * Without a `false` entry the platform keeps its own colour for off.
 */
const TRACK_COLOR = isAndroid
  ? { true: hexToRGB(colors.green, 0.5), false: hexToRGB(colors['neutral-dark'], 1) }
  : { true: colors.green };

/** The phone's own switch in our colours. */
export const QHSwitch = (props: SwitchProps) => <Switch trackColor={TRACK_COLOR} {...props} />;
