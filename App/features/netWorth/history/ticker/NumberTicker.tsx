import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { TextTicker } from './TextTicker';

const DIGITS = [...'0123456789'];
const SIGN = ['-'];

interface Props {
  value?: number | null;
  formatValue?: (value?: number | null) => string;
  textStyle?: StyleProp<TextStyle>;
}

/** A number whose digits roll to a new value. Screen readers hear the number, not the wheels. */
export function NumberTicker({ value, formatValue = (number) => String(number ?? ''), textStyle }: Props) {
  // Counted from the right, the digits keep their wheels when the number grows by one.
  const reversed = [...formatValue(value && Math.abs(value))].reverse().join('');
  return (
    <View accessible role="img" aria-label={formatValue(value)}>
      <View aria-hidden style={styles.row}>
        <TextTicker text={(value ?? 0) < 0 ? '-' : ' '} textStyle={textStyle} allTickerCharactersInTickerOrder={SIGN} />
        <TextTicker
          text={reversed}
          textStyle={textStyle}
          allTickerCharactersInTickerOrder={DIGITS}
          formatter={(characters) => characters.reverse()}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
