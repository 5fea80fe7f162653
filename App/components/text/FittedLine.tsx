import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useComponentLayout } from '../hooks';

interface Props {
  children: ReactNode;
  isCentered?: boolean;
}

/** A figure that is never broken or cut: where its place is too narrow, it is drawn smaller. */
export function FittedLine({ children, isCentered = false }: Props) {
  const [place, onPlaceLayout] = useComponentLayout();
  const [line, onLineLayout] = useComponentLayout();
  const scale = place && line?.width ? Math.min(1, place.width / line.width) : 1;
  return (
    <View onLayout={onPlaceLayout} style={styles.place}>
      <View style={[styles.endless, isCentered && styles.centered]}>
        <View
          onLayout={onLineLayout}
          style={{ transform: [{ scale }], transformOrigin: isCentered ? 'center' : 'left' }}
        >
          {children}
        </View>
      </View>
    </View>
  );
}

/** More than any figure takes. */
const ENDLESS = 2000;

const styles = StyleSheet.create({
  place: { alignSelf: 'stretch', overflow: 'hidden' },
  // Room for the whole line, of which its surroundings know nothing.
  endless: { flexDirection: 'row', width: ENDLESS, marginEnd: -ENDLESS },
  centered: { alignSelf: 'center', justifyContent: 'center', marginStart: -ENDLESS / 2, marginEnd: -ENDLESS / 2 },
});
