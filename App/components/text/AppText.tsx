import { Text, type TextProps } from 'react-native';
import { type AutomationProps, useAutomationLabel } from '../automation';

export type AppTextProps = TextProps & AutomationProps;

/** Plain text. Give it a style of `Fonts.style` and a colour. */
export function AppText({ automationNodeName, ...props }: AppTextProps) {
  return <Text {...useAutomationLabel(automationNodeName)} {...props} />;
}
