/*
 * Gives the inspector screens one vertical scroller with the app's screen style and a small
 * padding above and below, around whatever children they pass.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ApplicationStyles, Metrics } from '@/theme';

/** A screen that shows values as trees. */
export const InspectorScrollView = ({ children }: { children: ReactNode }) => (
  <ScrollView
    style={ApplicationStyles.screen.mainContainer}
    contentContainerStyle={styles.content}
    showsVerticalScrollIndicator={false}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({ content: { paddingVertical: Metrics.SPACING_SMALL } });
