import { lock } from '@/Images/globalIcons';
import { Button, type ButtonProps } from './Button';

interface Props extends ButtonProps {
  /** Right before the label, not after it. */
  showLockOnLeft?: boolean;
}

/** A button for what is safe with us. */
export const LockIconButton = ({ showLockOnLeft = false, ...props }: Props) => (
  <Button
    {...(showLockOnLeft ? { leftIconSource: lock, leftIconFixedPosition: false } : { iconSource: lock })}
    {...props}
  />
);
