import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { AppText } from '@/components/text/AppText';
import { Fonts, Metrics } from '@/theme';
import { describeValue, KEY_COLOR } from '../inspect/describeValue';

interface Props {
  value: unknown;
  keyName?: string;
  /** How many levels are open at first, this one included. */
  autoExpandDepth?: number;
  /** Added at each level. */
  marginLeft?: number;
}

/** Any value as a tree that opens level by level. What stands under the name of a secret is never shown. */
export const DrillableObjectView = memo(function DrillableObjectView({
  value,
  keyName = 'parent',
  autoExpandDepth = 0,
  marginLeft = 8,
}: Props) {
  const [isOpen, setIsOpen] = useState(autoExpandDepth > 0);
  const toggle = () => setIsOpen(!isOpen);
  const shown = describeValue(keyName, value);

  if (shown.kind !== 'branch') {
    return (
      <AppText style={[styles.line, { marginLeft }]}>
        {`${keyName}: `}
        <AppText style={{ color: shown.color }}>{shown.text}</AppText>
      </AppText>
    );
  }

  const header = (
    <Touchable onPress={toggle} aria-expanded={isOpen} style={!isOpen && { marginLeft }}>
      <AppText style={styles.line}>{`${keyName}: ${isOpen ? '-' : '+'}`}</AppText>
    </Touchable>
  );
  if (!isOpen) return header;

  const entries = shown.entries.sort(([a], [b]) => a.localeCompare(b));
  return (
    // The header is the button of a screen reader and of the keyboard; a finger may close the block anywhere.
    <Touchable
      accessible={false}
      accessibilityRole={undefined}
      focusable={false}
      activeOpacity={1}
      onPress={toggle}
      style={{ marginLeft }}
    >
      {header}
      {entries.map(([key, child]) => (
        <DrillableObjectView
          key={`${keyName}:${key}`}
          keyName={key}
          value={child}
          autoExpandDepth={autoExpandDepth - 1}
          marginLeft={marginLeft}
        />
      ))}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  line: { ...Fonts.style.bodySmall, paddingVertical: Metrics.SPACING_XXS, color: KEY_COLOR },
});
