import { type ReactElement, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface ReporterProps {
  children: ReactNode;
  onHeightChange: (height: number) => void;
}

/** @public */
export const HeightReporter = ({ children, onHeightChange }: ReporterProps) => (
  <View onLayout={({ nativeEvent }) => onHeightChange(nativeEvent.layout.height)}>{children}</View>
);

interface Props {
  children: ReactElement;
  /** What stands in this place on other pages; each with a key. */
  peers?: readonly ReactElement[];
}

/** As high as the highest of its peers ever was, so that what follows is in the same place on every page. */
export function MaxContentHeightContainer({ children, peers = [] }: Props) {
  const [minHeight, setMinHeight] = useState(0);
  return (
    <View style={[styles.row, { minHeight }]}>
      <View style={styles.layer}>{children}</View>
      {[children, ...peers].map((element) => (
        <View key={element.key ?? 'primary-content'} aria-hidden style={[styles.layer, styles.unseen]}>
          <HeightReporter onHeightChange={(measured) => setMinHeight((current) => Math.max(current, measured))}>
            {element}
          </HeightReporter>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // All begin at the same place. So the row has its height from the start, before anything is measured.
  layer: { width: '100%', marginRight: '-100%' },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
