import { Fragment, memo, type ReactElement } from 'react';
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

/** A paragraph with links in it. */
export const TextWithInlineLink = memo(
  configureAutomationTaxonomyNode()(function TextWithInlineLink({
    stringAndLinkArray,
    textStyle,
    customStyles,
  }: Props) {
    let count = 0;
    return (
      <View style={[styles.paragraph, customStyles]}>
        {stringAndLinkArray.map((part) => {
          count += 1;
          if (typeof part !== 'string') return <View key={count}>{part}</View>;
          // Each word is a view of its own, so that a link can follow in the same line. A screen reader reads the
          // whole text at its first word.
          return (
            <Fragment key={count}>
              {part.split(' ').map((word, index) => {
                const text = `${word} `;
                count += 1;
                return (
                  <AppText
                    key={count}
                    automationNodeName={`text-word-${count}`}
                    style={textStyle}
                    {...(index === 0 ? readAloud(part) : { 'aria-hidden': true })}
                  >
                    {text}
                  </AppText>
                );
              })}
            </Fragment>
          );
        })}
      </View>
    );
  }),
);

const styles = StyleSheet.create({ paragraph: { flexDirection: 'row', flexWrap: 'wrap' } });
