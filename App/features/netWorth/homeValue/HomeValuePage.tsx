/*
 * Lays out one step of the home flow: the content scrolls, with an optional picture on top, while
 * the actions sit below the scroll view and stay in reach however long the text gets. The texts
 * come in as children, so callers style them with the exported pageTexts to get the common look.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { QHImage } from '@/components/images/QHImage';
import type { Picture } from '@/Images/picture';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';

const { colors } = DesignTokens;

interface Props {
  /**
   * Without one the children move up to the top padding, since the space under the picture is the
   * picture's own margin.
   */
  picture?: Picture;
  children: ReactNode;
  /** A button, and perhaps a link under it. */
  actions: ReactNode;
}

/** A step of adding a home that says something and asks how to go on. */
export const HomeValuePage = ({ picture, children, actions }: Props) => (
  <View style={ApplicationStyles.screen.mainContainer}>
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      {picture && <QHImage source={picture} style={styles.picture} />}
      {children}
    </ScrollView>
    <View style={styles.actions}>{actions}</View>
  </View>
);

export const pageTexts = StyleSheet.create({
  title: { ...Fonts.style.title, textAlign: 'center' },
  value: { ...Fonts.style.titleXl, color: colors.green, marginTop: Metrics.SPACING_MEDIUM, textAlign: 'center' },
  body: {
    ...Fonts.style.body,
    color: colors['neutral-darker'],
    marginTop: Metrics.SPACING_MEDIUM,
    textAlign: 'center',
  },
});

const styles = StyleSheet.create({
  content: { padding: Metrics.SPACING_XL },
  picture: { alignSelf: 'center', marginBottom: Metrics.SPACING_XXXL },
  actions: { paddingBottom: Metrics.SPACING_XL },
});
