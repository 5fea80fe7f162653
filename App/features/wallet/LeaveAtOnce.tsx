import { useOnVisible } from '@/components/hooks';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';

/** In place of a screen that a link has opened without the card or account that it is about. */
export function LeaveAtOnce() {
  useOnVisible(useLeaveScreen());
  return null;
}
