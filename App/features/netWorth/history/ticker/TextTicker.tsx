/*
 * Draws a text as a row of columns that slide up and down to the character to show. TextTicker
 * first renders the characters of its wheel in Measure; once all have a size, it draws the text
 * instead, with a CharacterTicker for each place whose character is on the wheel. A new text then
 * changes only the props of the places that stay, and their springs carry them from the old
 * character to the new one.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type LayoutRectangle, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useOnce } from '@/components/hooks';
import { AppText } from '@/components/text/AppText';
import { Measure } from '../Measure';

const BLANK = ' ';

interface Props {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /** What stands on each wheel. Other characters of the text stand still. */
  allTickerCharactersInTickerOrder: readonly string[];
  formatter?: (characters: ReactNode[]) => ReactNode[];
}

/** A text on wheels, one for each place. It is blank until its characters are measured. */
export function TextTicker({
  text = BLANK,
  textStyle,
  allTickerCharactersInTickerOrder,
  formatter = (characters) => characters,
}: Props) {
  // The characters serve as keys below, so the set keeps a blank or a repeated one from appearing
  // twice.
  const wheel = [...new Set([BLANK, ...allTickerCharactersInTickerOrder])];
  const [sizes, setSizes] = useState<Partial<Record<string, LayoutRectangle>>>({});
  const unmeasured = wheel.filter((character) => !sizes[character]);

  const measure = (character: string) => (
    <Measure
      key={`measure ${character}`}
      onChange={(size) => size.height > 0 && setSizes((known) => ({ ...known, [character]: size }))}
    >
      <AppText style={textStyle}>{character}</AppText>
    </Measure>
  );
  const draw = (character: string, place: number) => {
    // Only characters of the wheel are measured, so a comma among digits has no size and is drawn
    // as plain text. A blank gets no width, which closes up its place.
    const size = sizes[character];
    return size ? (
      <CharacterTicker
        key={place}
        character={character}
        wheel={wheel}
        height={size.height}
        width={character === BLANK ? 0 : size.width}
        textStyle={textStyle}
      />
    ) : (
      <AppText key={place} style={textStyle}>
        {character}
      </AppText>
    );
  };

  // The formatter receives elements already keyed by place. NumberTicker passes its digits
  // reversed and turns the elements round here, so the units keep key 0 however long the number
  // grows.
  return (
    <View style={styles.row}>{unmeasured.length > 0 ? unmeasured.map(measure) : formatter([...text].map(draw))}</View>
  );
}

interface CharacterProps extends Pick<Props, 'textStyle'> {
  character: string;
  wheel: readonly string[];
  height: number;
  width: number;
}

function CharacterTicker({ character, wheel, height, width, textStyle }: CharacterProps) {
  const column = [...wheel].reverse();
  // The column stands in reverse, with the blank at the bottom. For the digits it reads 9, 8, 7
  // and so on, so at a height of 20 the 7 is at -2 * 20 = -40 and the blank at -10 * 20 = -200.
  const getCharacterPosition = (shown: string) => -column.indexOf(shown) * height;
  // A new place starts blank and without width, so it opens while it rolls to its first character.
  const [translateY, animatedWidth] = useOnce(() => [
    new Animated.Value(getCharacterPosition(BLANK)),
    new Animated.Value(0),
  ]);
  const position = getCharacterPosition(character);

  useEffect(() => {
    // No two wheels stop quite alike.
    const bounciness = 1 + Math.floor(Math.random() * 5);
    // Width is a layout property, which the native driver cannot animate. With stopTogether off,
    // one spring being stopped does not stop the other.
    const roll = Animated.parallel(
      [
        Animated.spring(translateY, { toValue: position, bounciness, useNativeDriver: false }),
        Animated.spring(animatedWidth, { toValue: width, useNativeDriver: false }),
      ],
      { stopTogether: false },
    );
    roll.start();
    // Stopping leaves the values where they are, so the next roll starts from what is on screen.
    return () => roll.stop();
  }, [position, width, translateY, animatedWidth]);

  return (
    <Animated.View style={[styles.window, { height, width: animatedWidth }]}>
      <Animated.View style={{ transform: [{ translateY }] }}>
        {column.map((shown) => (
          <AppText key={shown} selectable={false} style={[textStyle, { height, width: width + 1 }]}>
            {shown}
          </AppText>
        ))}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, window: { overflow: 'hidden' } });
