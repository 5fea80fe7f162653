import { type ReactElement, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface ReporterProps {
  children: ReactNode;
  onHeightChange: (height: number) => void;
}

export const HeightReporter = ({ children, onHeightChange }: ReporterProps) => (
  <View onLayout={({ nativeEvent }) => onHeightChange(nativeEvent.layout.height)}>{children}</View>
);

interface Props {
  children: ReactElement;
  /** What stands in this place on other pages; each with a key. */
  peers?: readonly ReactElement[];
}

/** As high as the highest of its peers, so that what follows is in the same place on every page. */
export function MaxContentHeightContainer({ children, peers = [] }: Props) {
  const [height, setHeight] = useState(0);
  return (
    <View style={[styles.container, { height }]}>
      {children}
      {[children, ...peers].map((element) => (
        <View key={element.key ?? 'primary-content'} aria-hidden style={styles.unseen}>
          <HeightReporter onHeightChange={(measured) => setHeight((current) => Math.max(current, measured))}>
            {element}
          </HeightReporter>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%' },
  unseen: { position: 'absolute', top: 0, left: 0, width: '100%', opacity: 0, pointerEvents: 'none' },
});
