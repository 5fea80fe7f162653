/*
 * Shows two QHSliders, one with its default value text and one that formats its value as currency.
 */
import { View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { formatCurrency } from '@/formatters';
import { Fonts } from '@/theme';
import { QHSlider } from '../../components/slider/QHSlider';
import { inputStyles } from './inputStyles';

/**
 * Both texts serve as heading and as accessibility label. The numbers in them are typed by hand,
 * so a change to a slider's minimum, maximum or step has to be repeated here.
 */
const PLAIN = 'Default (min: 10, max: 200, step: 1)';
const CURRENCY = 'Currency-formatted (min: 100, max: 2000, step: 100)';

export const SliderExample = () => (
  <View style={inputStyles.column}>
    <AppText style={Fonts.style.titleXs}>{PLAIN}</AppText>
    <QHSlider accessibilityLabel={PLAIN} minimumValue={10} maximumValue={200} step={1} />
    <AppText style={Fonts.style.titleXs}>{CURRENCY}</AppText>
    <QHSlider
      accessibilityLabel={CURRENCY}
      minimumValue={100}
      maximumValue={2000}
      step={100}
      formatValue={(value) => formatCurrency(value)}
    />
  </View>
);
SliderExample.displayName = 'QHSlider';
