import { StyleSheet } from 'react-native';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';

const THUMBNAIL_SIZE = 80;
/** Width of the screen over the picture's height. */
const HERO_RATIO = 345 / 148;

const picture = { backgroundColor: DesignTokens.colors['neutral-lightest'] };

/** An article's row and its placeholder have the same frame and the same places for pictures. */
export const articleRowStyles = StyleSheet.create({
  row: {
    ...ApplicationStyles.screen.borderBottom,
    marginHorizontal: Metrics.SPACING_MEDIUM,
    paddingTop: Metrics.SPACING_LARGE,
    paddingBottom: Metrics.SPACING_LARGE,
  },
  smallTopPadding: { paddingTop: Metrics.SPACING_XS },
  beside: { flexDirection: 'row' },
  textsBeside: { flex: 1, paddingEnd: Metrics.SPACING_LARGE },
  hero: {
    ...picture,
    width: '100%',
    height: Metrics.screenWidth / HERO_RATIO,
    borderRadius: Metrics.standardBorderRadius,
  },
  thumbnail: { ...picture, width: THUMBNAIL_SIZE, height: THUMBNAIL_SIZE, borderRadius: Metrics.standardBorderRadius },
});

export interface ArticleRowLayout {
  smallTopPadding?: boolean;
  /** The picture fills the row's width above the text. */
  useHeroLayout?: boolean;
}
