import type { RefAttributes } from 'react';
import { Text, type TextProps } from 'react-native';
import { type AutomationLabelProps, useAutomationLabel } from '../automation';

export type AppTextProps = TextProps & RefAttributes<Text> & AutomationLabelProps;

/** Plain text. Give it a style of `Fonts.style` and a colour. */
export function AppText({ automationNodeName, legacyId, ...props }: AppTextProps) {
  return <Text {...useAutomationLabel(automationNodeName, legacyId)} {...props} />;
}
