/*
 * Sets a card's content in from the sides and slightly down; the caller's style comes last and so
 * wins.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { constants } from '../styles';

export const CardBody = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.body, style]}>{children}</View>
);

const styles = StyleSheet.create({
  body: { marginTop: constants.SPACING_XXS, marginHorizontal: constants.SPACING_LARGE },
});
