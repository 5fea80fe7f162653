import { StyleSheet } from 'react-native';
import { Fonts, Metrics } from '@/theme';

const MARK_SIZE = 6;

/** The `customStyles` of a list under the title of a section. */
export const bulletStyles = StyleSheet.create({
  container: { marginTop: Metrics.SPACING_SMALL, marginBottom: 0 },
  // What is collapsed is laid out in the width of the whole screen.
  bulletContainer: { width: Metrics.screenWidth - 2 * Metrics.SPACING_MEDIUM },
  bulletIcon: { marginTop: (Fonts.style.body.lineHeight - MARK_SIZE) / 2 },
  bullet: Fonts.style.body,
});
