import { memo, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { configureAutomationTaxonomyNode } from '../automation';
import { AppText } from './AppText';
import { readAloud } from './readAloud';

interface Props {
  /** Texts and links, as they are read. */
  stringAndLinkArray: (string | ReactElement)[];
  textStyle?: StyleProp<TextStyle>;
  customStyles?: StyleProp<ViewStyle>;
}

/** What must not begin a line. */
const CLOSING = /^[.,;:!?]/;

/** A paragraph with links in it. */
export const TextWithInlineLink = memo(
  configureAutomationTaxonomyNode()(function TextWithInlineLink({
    stringAndLinkArray,
    textStyle,
    customStyles,
  }: Props) {
    let count = 0;
    // Each word is a view of its own, so that a link can follow in the same line. A screen reader reads the whole text
    // at its first word.
    const toWords = (text: string) =>
      text.split(' ').map((word, index) => {
        count += 1;
        return (
          <AppText
            key={count}
            automationNodeName={`text-word-${count}`}
            style={textStyle}
            {...(index === 0 ? readAloud(text) : { 'aria-hidden': true })}
          >
            {`${word} `}
          </AppText>
        );
      });

    const views: ReactElement[] = [];
    for (const part of stringAndLinkArray) {
      count += 1;
      const key = count;
      if (typeof part !== 'string') {
        views.push(
          <View key={key} style={styles.link}>
            {part}
          </View>,
        );
        continue;
      }
      const words = toWords(part);
      if (CLOSING.test(part)) {
        views.push(
          <View key={key} style={styles.unbroken}>
            {views.pop()}
            {words.shift()}
          </View>,
        );
      }
      views.push(...words);
    }
    return <View style={[styles.paragraph, customStyles]}>{views}</View>;
  }),
);

const styles = StyleSheet.create({
  paragraph: { flexDirection: 'row', flexWrap: 'wrap' },
  link: { flexShrink: 1 },
  unbroken: { flexDirection: 'row', alignItems: 'flex-end', maxWidth: '100%' },
});
