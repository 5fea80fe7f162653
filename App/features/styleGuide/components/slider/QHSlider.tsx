/*
 * Puts a formatted number before a Slider and makes the slider's value optional. A move sets the
 * number here and then goes to the caller. A given value has the last word on the thumb, so the
 * caller must pass the new one back for the thumb to move.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAndroid } from 'shell/platform';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { AppText } from '@/components/text/AppText';
import { DesignTokens, Fonts } from '@/theme';
import { Slider } from './Slider';
import type { SliderProps } from './SliderProps';

interface Props extends Omit<SliderProps, 'value' | 'onValueChange'> {
  value?: number;
  onValueChange?: (value: number) => void;
  formatValue?: (value: number) => string;
}

/**
 * Rounds the text alone: at 2.5 it says 3, while the caller gets 2.5.
 */
const formatWholeNumber = (value: number) => String(Math.round(value));

/** A slider with its value at the left. With a `value` from outside the thumb stays where that says. */
export const QHSlider = configureAutomationTaxonomyNode()(function QHSlider({
  value: givenValue,
  onValueChange,
  formatValue = formatWholeNumber,
  ...slider
}: Props) {
  // Without a given value this starts at the minimum and places the thumb, too.
  const [value, setValue] = useState(givenValue || slider.minimumValue);
  const change = (next: number) => {
    setValue(next);
    onValueChange?.(next);
  };
  return (
    <View style={styles.row}>
      <AppText style={styles.value}>{formatValue(value)}</AppText>
      <Slider {...slider} value={givenValue ?? value} onValueChange={change} />
    </View>
  );
});

/**
 * The number's fixed width keeps the track's length the same while the number gains digits.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  value: { ...Fonts.style.body, width: isAndroid ? 60 : 64, color: DesignTokens.colors['neutral-darkest'] },
});
