/*
 * Draws blocks and lines where an article's picture and texts will come, in one of two layouts.
 * The hero layout puts a wide picture on top with one title line below it, the other puts two
 * title lines beside a thumbnail. Both end in two shorter, thinner lines.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { SpacerView } from '@/components/layout/SpacerView';
import { SkeletonViewLine } from '@/components/states/SkeletonViewLine';
import { DesignTokens, Metrics } from '@/theme';
import { type ArticleRowLayout, articleRowStyles } from './articleRowStyles';

/**
 * Set after the shared picture styles, so it replaces their background and gives pictures and
 * lines one colour.
 */
const color = DesignTokens.colors['neutral-lighter'];

/**
 * The share is of the whole screen, not of the row inside its margins: 0.75 on a screen 400 wide
 * gives 300. Width and colour come after the spread, so a caller can't override them.
 */
const Line = ({ share, ...line }: { share: number } & ComponentProps<typeof SkeletonViewLine>) => (
  <SkeletonViewLine {...line} width={share * Metrics.screenWidth} color={color} />
);

/** Holds the place of an article while the list loads. */
export const SkeletonArticleListRow = ({ smallTopPadding, useHeroLayout }: ArticleRowLayout) => (
  <View
    style={[
      articleRowStyles.row,
      smallTopPadding && articleRowStyles.smallTopPadding,
      !useHeroLayout && articleRowStyles.beside,
    ]}
  >
    {useHeroLayout && (
      <>
        <View style={[articleRowStyles.hero, { backgroundColor: color }]} />
        <SpacerView spacingSize="SPACING_XXL" />
      </>
    )}
    <View style={!useHeroLayout && articleRowStyles.textsBeside}>
      {useHeroLayout ? (
        <Line share={0.75} lineThicknessSize="SPACING_MEDIUM" />
      ) : (
        <>
          <Line share={0.5} lineThicknessSize="SPACING_MEDIUM" />
          <SpacerView spacingSize="SPACING_XS" />
          <Line share={0.6} lineThicknessSize="SPACING_MEDIUM" />
        </>
      )}
      <SpacerView spacingSize="SPACING_MEDIUM" />
      <Line share={0.3} lineThicknessSize="SPACING_SMALL" />
      <SpacerView spacingSize="SPACING_MEDIUM" />
      <Line share={0.2} lineThicknessSize="SPACING_SMALL" />
    </View>
    {!useHeroLayout && <View style={[articleRowStyles.thumbnail, { backgroundColor: color }]} />}
  </View>
);
