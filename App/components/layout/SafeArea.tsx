import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { QHDevice } from '@/boot/native';

interface Props {
  top?: number;
  right?: number;
  bottom?: number;
  left?: number;
  horizontal?: number;
  vertical?: number;
  /** A phone with a notch keeps room above and below by itself, and gets none from here. */
  preferSystemNotch?: boolean;
  children?: ReactNode;
}

/** Fills its parent, but for these margins. */
export const SafeArea = memo(function SafeArea({
  horizontal,
  vertical,
  top = vertical,
  bottom = vertical,
  left = horizontal,
  right = horizontal,
  preferSystemNotch = true,
  children,
}: Props) {
  const hasRoom = preferSystemNotch && QHDevice.systemInfo.hasTopNotch;
  return (
    <View
      style={[{ flex: 1, marginLeft: left, marginRight: right }, !hasRoom && { marginTop: top, marginBottom: bottom }]}
    >
      {children}
    </View>
  );
});
