/*
 * Works out the bottom border of a field from its focus and validity.
 */
import { StyleSheet } from 'react-native';
import { Colors } from '@/theme';

const TINTS = Colors.inputFieldTintColors;

/** @public */
export const getTextInputBorderStyle = (isFocused: boolean) => ({
  borderBottomColor: isFocused ? TINTS.active : TINTS.inactive,
  borderBottomWidth: isFocused ? 2 : StyleSheet.hairlineWidth,
});

/**
 * The error colour comes last and wins, while the width still tells the focus.
 */
export const getValidationBorderStyle = (isFocused: boolean, isValid: boolean) => ({
  ...getTextInputBorderStyle(isFocused),
  ...(!isValid && { borderBottomColor: TINTS.error }),
});
