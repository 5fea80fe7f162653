/*
 * Builds one style sheet, starting from the shared screen styles and adding rows, columns and text
 * to them. The shared styles are spread first, so a key repeated below replaces the shared entry
 * whole: `container` loses its top padding, and `borderTop` colours its own edge alone.
 */
import { StyleSheet } from 'react-native';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '.';

const { colors } = DesignTokens;

/**
 * `as const` keeps "row" and "center" as literal types, which the style sheet demands. The
 * compressed row spreads this and overrides the padding, 16 becoming 8.
 */
const row = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingVertical: Metrics.SPACING_MEDIUM,
} as const;
/**
 * One object serves both `leftContainer` and `optionText`, so a change here reaches both.
 */
const text = { ...Fonts.style.body, textAlign: 'left', color: colors['neutral-darkest'] } as const;

/** How the developer menu and the style guide look. */
export const DeveloperMenuStyles = StyleSheet.create({
  ...ApplicationStyles.screen,
  container: { flex: 1 },
  contentContainer: { ...ApplicationStyles.screen.mainContainer, flex: 1 },
  innerContainer: { flex: 1, backgroundColor: colors.white, paddingHorizontal: Metrics.SPACING_MEDIUM },
  rowContainer: row,
  compressedRowContainer: { ...row, paddingVertical: Metrics.SPACING_XS },
  columnContainer: { flexDirection: 'column' },
  cardContainer: { padding: 0 },
  titleContainer: { paddingVertical: Metrics.SPACING_SMALL },
  listHeaderContainer: { padding: Metrics.SPACING_MEDIUM, backgroundColor: colors.white },
  sectionTitle: { paddingVertical: Metrics.SPACING_SMALL, backgroundColor: colors['neutral-lightest'] },
  leftContainer: text,
  rightContainer: { justifyContent: 'flex-end' },
  title: { ...Fonts.style.titleSmall, color: colors['neutral-darkest'] },
  borderTop: { borderTopWidth: Metrics.hairlineBorderWidth, borderTopColor: colors['neutral-lighter'] },
  optionText: text,
});
