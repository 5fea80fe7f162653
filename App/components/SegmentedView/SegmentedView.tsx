import { memo, useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAndroid } from 'shell/platform';
import { ApplicationStyles, Metrics } from '@/theme';
import { VisibilityContext } from '../contexts';
import { usePrevious } from '../hooks';
import { Segment, type SegmentConfig } from './Segment';
import { SegmentBar } from './SegmentBar';

interface Props {
  /** The parent selects; a key that no segment has selects none. */
  currentSegmentKey: string;
  segmentConfigs: readonly SegmentConfig[];
  /** Called when the member presses a tab, and again whenever another segment has been selected, by whomever. */
  onChangeSegment: (segmentKey?: string) => void;
}

/** Panes in the same place, with tabs above them. All keep their state while another is selected. */
export const SegmentedView = memo(function SegmentedView({
  currentSegmentKey,
  segmentConfigs,
  onChangeSegment,
}: Props) {
  const isVisible = useContext(VisibilityContext) === true;
  const index = segmentConfigs.findIndex(({ segmentKey }) => segmentKey === currentSegmentKey);
  const selected: SegmentConfig | undefined = segmentConfigs[index];
  const visibleKey = isVisible ? selected?.segmentKey : undefined;

  const before = usePrevious({ index, visibleKey });
  useEffect(() => {
    if (!before) return;
    if (index !== before.index) onChangeSegment(selected?.segmentKey);
    if (visibleKey !== undefined && visibleKey !== before.visibleKey) selected?.onBecameVisible?.();
  });

  return (
    <View style={styles.view}>
      <SegmentBar
        segmentConfigs={segmentConfigs}
        currentSegmentIndex={index}
        onChangeSegment={(pressed) => onChangeSegment(segmentConfigs[pressed].segmentKey)}
      />
      {segmentConfigs.length > 0 && (
        <View style={ApplicationStyles.flex1}>
          {segmentConfigs.map((segmentConfig, position) => (
            <Segment key={segmentConfig.segmentKey} segmentConfig={segmentConfig} isSelected={position === index} />
          ))}
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  view: { ...ApplicationStyles.standardScreen, ...(isAndroid && { height: Metrics.estimatedTabScreenHeight }) },
});
