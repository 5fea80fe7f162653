import type { IconProps } from '@expo/vector-icons/build/createIconSet';
import type { ComponentType } from 'react';
import { type AutomationProps, useAutomationLabel } from '../automation';

/** Makes the app's component of an icon font. Screen readers pass over a glyph that has no `accessibilityLabel`. */
export const createGlyph = <Name extends string>(Icon: ComponentType<IconProps<Name>>) =>
  function Glyph({ automationNodeName = '', ...props }: IconProps<Name> & AutomationProps) {
    return <Icon {...useAutomationLabel(automationNodeName)} aria-hidden={!props.accessibilityLabel} {...props} />;
  };
