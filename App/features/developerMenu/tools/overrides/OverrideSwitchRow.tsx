import { StyleSheet, View } from 'react-native';
import { Cell } from '@/components/cells/Cell';
import { QHSwitch } from '@/components/inputs/QHSwitch';
import type { LocalFeatureOverride } from '@/devtools/overrides';
import { Metrics } from '@/theme';

interface Props {
  override: LocalFeatureOverride;
  onChange: (value: boolean) => void;
  onOpen: () => void;
}

/** An override as it stands. One with settings opens them, but only while it is on. */
export function OverrideSwitchRow({ override, onChange, onOpen }: Props) {
  const { name, description, toggleable, properties } = override;
  const title = description ?? name;
  const isOn = !!override.value;
  const hasProperties = !!properties?.length;

  const press = () => {
    if (!hasProperties) onChange(!isOn);
    else if (!toggleable || isOn) onOpen();
  };

  return (
    <View>
      <Cell
        title={title}
        useRightArrow={hasProperties}
        DetailComponent={toggleable && <View style={styles.switchRoom} />}
        onPress={press}
      />
      {toggleable && (
        // Beside the row, not in it: a press on the switch is none on the row.
        <View style={[styles.switch, hasProperties && styles.beforeArrow]}>
          <QHSwitch accessibilityLabel={title} value={isOn} onValueChange={onChange} />
        </View>
      )}
    </View>
  );
}

const ARROW_ROOM = Metrics.icons.small + Metrics.SPACING_XS;

const styles = StyleSheet.create({
  switchRoom: { width: Metrics.switchWidth },
  switch: { position: 'absolute', top: 0, bottom: 0, right: Metrics.SPACING_MEDIUM, justifyContent: 'center' },
  beforeArrow: { right: Metrics.SPACING_MEDIUM + ARROW_ROOM },
});
