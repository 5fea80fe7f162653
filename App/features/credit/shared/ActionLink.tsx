/*
 * Turns an action described by the server into a link, or into nothing when it has no usable
 * target. A press goes to the app's action handler and then to the caller's callback.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { useScreen } from 'shell/navigation';
import { Link } from '@/components/buttons/Link';
import type { PressEvent } from '@/components/buttons/Touchable';
import { handleAppAction } from '@/deeplinks/handleAppAction';
import { isSupportedDeepLink } from '@/deeplinks/isSupportedDeepLink';
import type { AppActionLink } from '@/store/facts/creditFacts';

interface Props {
  action: AppActionLink;
  style?: StyleProp<TextStyle>;
  /** Called after the action has begun. */
  onPressAction?: () => void;
  forceProdIfQuillhavenUrl?: boolean;
}

/** A link that the server describes. One that leads nowhere isn't shown. */
export function ActionLink({ action, style, onPressAction, forceProdIfQuillhavenUrl }: Props) {
  const { containerId } = useScreen();
  const { text, target, is_sample_data: isSample } = action;
  // The target may come under either spelling; the first wins unless it is null or undefined.
  const mobileTarget = action.mobile_target ?? action.mobileTarget;
  // A mobile target alone counts only if the app supports it. Sample data is shown without any
  // target, because its press leads nowhere and just runs the callback.
  if (!isSample && !target && !(mobileTarget && isSupportedDeepLink(mobileTarget))) return null;

  const follow = ({ navigationSourceImpressionId }: PressEvent) => {
    if (!isSample) {
      handleAppAction(
        containerId,
        { mobileTarget, target },
        { navigationSourceImpressionId, forceProdIfQuillhavenUrl },
      );
    }
    onPressAction?.();
  };
  return (
    <Link style={style} onPress={follow}>
      {text}
    </Link>
  );
}
