import type { IconProps } from '@expo/vector-icons/build/createIconSet';
import type { ComponentType } from 'react';
import { type AutomationLabelProps, useAutomationLabel } from '../automation';

/** Makes the app's component of an icon font. Screen readers pass over a glyph that has no `accessibilityLabel`. */
export const createGlyph = <Name extends string>(Icon: ComponentType<IconProps<Name>>) =>
  function Glyph({ automationNodeName = '', legacyId, ...props }: IconProps<Name> & AutomationLabelProps) {
    return (
      <Icon {...useAutomationLabel(automationNodeName, legacyId)} aria-hidden={!props.accessibilityLabel} {...props} />
    );
  };
