import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Metrics } from '@/theme';
import { HighlightTouchable } from '../buttons/HighlightTouchable';
import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { TileHeader, type TileHeaderProps } from './TileHeader';

interface Props extends TileHeaderProps, Pick<TouchableProps, 'onPress'> {
  backgroundColor?: string;
  children?: ReactNode;
}

/**
 * A header over rows or a chart. A press anywhere that no row takes goes to the tile. For keyboards and screen readers
 * its header is the button, since a button can't hold others.
 */
export function Tile({ onPress, backgroundColor, children, ...headerProps }: Props) {
  const header = <TileHeader isTappable={!!onPress} {...headerProps} />;
  if (!onPress) {
    return (
      <View style={[styles.tile, { backgroundColor }]}>
        {header}
        {children}
      </View>
    );
  }
  return (
    <HighlightTouchable
      enableAndroidEffect
      accessible={false}
      accessibilityRole={undefined}
      focusable={false}
      backgroundColor={backgroundColor}
      onPress={onPress}
      style={styles.tile}
    >
      <Touchable automationNodeName="HeaderButton" onPress={onPress}>
        {header}
      </Touchable>
      {children}
    </HighlightTouchable>
  );
}

const styles = StyleSheet.create({ tile: { paddingVertical: Metrics.SPACING_MEDIUM } });
