import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { isAndroid } from 'shell/platform';
import { getKeyboardHeight, getKeyboardIsVisible } from '@/store/selectors/navigation';
import { Metrics } from '@/theme';
import { DoneButtonBar, type DoneButtonBarProps } from '../pickers/DoneButtonBar';
import { ROOM_BELOW_SCREEN } from '../scrolling/useKeyboardMargin';

interface Props extends DoneButtonBarProps {
  tabBarVisible: boolean;
}

/** On iOS a bar stands on the keyboard that leads from field to field. */
export function FormAccessoryBar({ tabBarVisible, ...bar }: Props) {
  const isKeyboardVisible = useSelector(getKeyboardIsVisible);
  const keyboardHeight = useSelector(getKeyboardHeight);
  if (isAndroid || !isKeyboardVisible) return null;

  const roomBelowForm = ROOM_BELOW_SCREEN + (tabBarVisible ? Metrics.tabBarHeight : 0);
  return (
    <View style={[styles.bar, { bottom: keyboardHeight - roomBelowForm }]}>
      <DoneButtonBar {...bar} />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { position: 'absolute', left: 0, right: 0 } });
