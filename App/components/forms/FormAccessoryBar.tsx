import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { isAndroid } from 'shell/platform';
import { QHDevice } from '@/boot/native';
import { getKeyboardHeight, getKeyboardIsVisible } from '@/store/selectors/navigation';
import { DoneButtonBar, type DoneButtonBarProps } from '../DoneButtonBar';
import { Metrics, SAFE_AREA_VIEW_DIMENSIONS } from '../theme';

interface Props extends DoneButtonBarProps {
  tabBarVisible: boolean;
}

/** On iOS a bar stands on the keyboard that leads from field to field. */
export function FormAccessoryBar({ tabBarVisible, ...bar }: Props) {
  const isKeyboardVisible = useSelector(getKeyboardIsVisible);
  const keyboardHeight = useSelector(getKeyboardHeight);
  if (isAndroid || !isKeyboardVisible) return null;

  // The keyboard begins at the edge of the phone, the form above what lies there.
  const roomBelowForm =
    (QHDevice.systemInfo.hasTopNotch ? SAFE_AREA_VIEW_DIMENSIONS.bottom : 0) +
    (tabBarVisible ? Metrics.tabBarHeight : 0);
  return (
    <View style={[styles.bar, { bottom: keyboardHeight - roomBelowForm }]}>
      <DoneButtonBar {...bar} />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { position: 'absolute', left: 0, right: 0 } });
