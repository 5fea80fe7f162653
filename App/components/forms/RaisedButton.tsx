import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { getPickerOrKeyboardIsVisible } from '@/store/selectors/navigation';
import { ApplicationStyles } from '@/theme';
import { configureAutomationTaxonomyNode } from '../automation';
import { Button, type ButtonProps } from '../buttons/Button';

export interface RaisedButtonProps extends ButtonProps {
  /** Stands under the button. */
  SecondaryCta?: ReactNode;
}

/** The button at the foot of a screen. On a keyboard or a picker it lies flat and fills the whole width. */
export const RaisedButton = configureAutomationTaxonomyNode()(function RaisedButton({
  SecondaryCta,
  ...buttonProps
}: RaisedButtonProps) {
  const isStretched = useSelector(getPickerOrKeyboardIsVisible);
  return (
    <View style={!isStretched && ApplicationStyles.dropShadowNoOffset}>
      <Button stretch={isStretched} {...buttonProps} />
      {SecondaryCta}
    </View>
  );
});
