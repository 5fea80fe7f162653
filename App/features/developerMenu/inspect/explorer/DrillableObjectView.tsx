/*
 * Draws a value as a row of text, or as an expandable branch that renders this same component for
 * each entry. describeValue decides which, and the kind it gives settles whether a row may be
 * hidden or copied. Each level keeps its own open state, and autoExpandDepth falls by one per
 * level.
 */
import { memo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { copyText } from 'shell/clipboard';
import { Touchable } from '@/components/buttons/Touchable';
import { AppText } from '@/components/text/AppText';
import { showInfoToast } from '@/components/toasts';
import { Fonts, Metrics } from '@/theme';
import { describeValue, KEY_COLOR } from '../describeValue';

interface Props {
  value: unknown;
  keyName: string;
  /** How many levels are open at first, this one included. */
  autoExpandDepth?: number;
  marginLeft?: number;
  hideEmptyRows: boolean;
}

/** The explorer's own tree: it keeps the order of the store, can leave out what is empty, and copies values. */
export const DrillableObjectView = memo(function DrillableObjectView({
  value,
  keyName,
  autoExpandDepth = 0,
  marginLeft = Metrics.SPACING_XS,
  hideEmptyRows,
}: Props) {
  // The depth counts only at mount. With 1 this level starts open and its children, at 0, start
  // closed. Closing a branch unmounts its children, so their open states are lost.
  const [isOpen, setIsOpen] = useState(autoExpandDepth > 0);
  const shown = describeValue(keyName, value);
  // Secrets have a kind of their own, so a masked row stays visible even if its value is null.
  // This return has to come after the state hook, which must run on every render.
  if (shown.kind === 'empty' && hideEmptyRows) return null;

  if (shown.kind !== 'branch') {
    // Copies the value itself, so a string comes without the quotes that the row shows.
    const copy = () => {
      copyText(String(value));
      showInfoToast('Copied to clipboard');
    };
    // Leaves out empty objects and arrays. Null has to be let through by name, as its typeof is
    // object too.
    const canCopy = shown.kind !== 'secret' && (value === null || typeof value !== 'object');
    const text = <AppText style={[styles.text, { color: shown.color }]}>{shown.text}</AppText>;
    return (
      <View style={[styles.row, { marginLeft }]}>
        <AppText style={styles.text}>{`${keyName}: `}</AppText>
        {canCopy ? (
          <Touchable accessibilityRole="button" accessibilityHint="Hold to copy" onLongPress={copy}>
            {text}
          </Touchable>
        ) : (
          text
        )}
      </View>
    );
  }

  return (
    <View style={{ marginLeft }}>
      <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
        <AppText style={styles.text}>{`${keyName}: ${isOpen ? '-' : '+'}`}</AppText>
      </Touchable>
      {isOpen && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <View>
            {shown.entries.map(([key, child]) => (
              <DrillableObjectView
                key={key}
                keyName={key}
                value={child}
                autoExpandDepth={autoExpandDepth - 1}
                marginLeft={marginLeft}
                hideEmptyRows={hideEmptyRows}
              />
            ))}
          </View>
        </ScrollView>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  text: { fontFamily: Fonts.type.fixedWidth, fontSize: 18, lineHeight: 26, color: KEY_COLOR },
});
