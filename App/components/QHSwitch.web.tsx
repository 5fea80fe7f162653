import { Switch, type SwitchProps } from 'react-native';
import { DesignTokens } from './theme';

const { colors } = DesignTokens;

/** Browsers have no switch whose colours we would keep. */
const COLORS = {
  trackColor: { true: colors.green, false: colors['neutral-light'] },
  thumbColor: colors.white,
  activeThumbColor: colors.white,
};

export const QHSwitch = (props: SwitchProps) => <Switch {...COLORS} {...props} />;
