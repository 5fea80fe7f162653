import { type ElementType, memo } from 'react';
import { createNamedLogger } from '@/boot/logging';
import type { AutomationProps } from '../automation';
import { Button, type ButtonProps } from '../buttons/Button';
import { FormSubmitChannel, useChannel } from './channels';
import { RaisedButton, type RaisedButtonProps } from './RaisedButton';

const logger = createNamedLogger('FormSubmit');

interface Props {
  Component: ElementType;
  /** The button's property for a press. What the screen gives there submits the form. */
  onSubmitPropName?: string;
  /** The button's property for whether it can be pressed: the form is valid, or what the screen says instead. */
  canSubmitPropName?: string;
  [buttonProperty: string]: unknown;
}

/** Makes a button submit the form around it. While the handler runs, the fields are disabled. */
export const FormSubmit = memo(function FormSubmit({
  Component,
  onSubmitPropName = 'onPress',
  canSubmitPropName = 'enabled',
  ...buttonProps
}: Props) {
  const { isFormValid, onSubmitStart, onSubmitSuccess, onSubmitFail } = useChannel(FormSubmitChannel);

  const submit = async (...args: unknown[]) => {
    const handler = buttonProps[onSubmitPropName] as (...args: unknown[]) => unknown;
    onSubmitStart();
    try {
      await handler(...args);
      onSubmitSuccess();
    } catch (error) {
      // Whoever sent the request has told the member.
      logger.warn('the form was not submitted', error);
      onSubmitFail();
    }
  };

  return <Component {...{ [canSubmitPropName]: isFormValid, ...buttonProps, [onSubmitPropName]: submit }} />;
});

type SubmitProps<Props extends ButtonProps> = Props & Required<Pick<ButtonProps, 'onPress'>> & AutomationProps;

export const ButtonFormSubmit = (props: SubmitProps<ButtonProps>) => <FormSubmit {...props} Component={Button} />;
export const RaisedButtonFormSubmit = (props: SubmitProps<RaisedButtonProps>) => (
  <FormSubmit {...props} Component={RaisedButton} />
);
