import { useSelector } from 'react-redux';
import { isAndroid } from 'shell/platform';
import { getKeyboardIsVisible } from '@/store/selectors/navigation';
import { DoneButtonBar, type DoneButtonBarProps } from '../pickers/DoneButtonBar';

/** On iOS a bar stands on the keyboard that leads from field to field. */
export function FormAccessoryBar(props: DoneButtonBarProps) {
  const isKeyboardVisible = useSelector(getKeyboardIsVisible);
  return !isAndroid && isKeyboardVisible && <DoneButtonBar {...props} />;
}
