/*
 * Draws a factor as a cell with its name, its figure and a coloured pill for its grade. The row
 * looks up the pill's background by grade and hands it on, and the pill picks a letter colour to
 * suit that background. With isEmptyState the colours come from a scale of greys instead of the
 * usual table.
 */
import { StyleSheet, View } from 'react-native';
import { configureAutomationTaxonomyNode } from '@/components/automation';
import { Cell } from '@/components/cells/Cell';
import { SmallCapsText } from '@/components/text/SmallCapsText';
import { AVERAGE, EXCELLENT, FACTORS_COLORS, GOOD, POOR } from '@/constants/credit';
import { pascalCase } from '@/formatters/letterCase';
import { DesignTokens, Fonts } from '@/theme';

const { colors } = DesignTokens;

/** `FACTORS_COLORS` without factor data. @public */
export const EMPTY_FACTORS_COLORS = {
  [EXCELLENT]: colors['neutral-darker'],
  [GOOD]: colors['neutral-dark'],
  [AVERAGE]: colors['neutral-light'],
  [POOR]: colors['neutral-lighter'],
} as const;

/** The colour of a factor's grade, such as "Good". @public */
export const getFactorColor = (status: string, isEmptyState: boolean): string | undefined => {
  // The wide key type lets any string be looked up, so an unknown grade gives undefined rather
  // than a type error.
  const table: Partial<Record<string, string>> = isEmptyState ? EMPTY_FACTORS_COLORS : FACTORS_COLORS;
  // The grade arrives as display text, such as "Good", while the lookup is by the lower-case form,
  // "good". The keys of both tables have to be lower case to be found.
  return table[status.toLowerCase()];
};

interface Props {
  title: string;
  value: string;
  status: string;
  isEmptyState: boolean;
  hasBorderTop?: boolean;
  onPress?: () => void;
}

export const FactorRowPresentational = configureAutomationTaxonomyNode()(function FactorRowPresentational({
  title,
  value,
  status,
  isEmptyState,
  hasBorderTop,
  onPress,
}: Props) {
  // The wrapper calls onPress without arguments, so nothing that the cell passes reaches the
  // caller. Without a handler the cell gets undefined, not an empty function.
  return (
    <Cell
      title={title}
      subtitle={value}
      hasBorderTop={hasBorderTop}
      onPress={onPress && (() => onPress())}
      DetailComponent={<FactorPillPresentational status={status} statusColor={getFactorColor(status, isEmptyState)} />}
    />
  );
});

/** @public */
export function FactorPillPresentational({ status, statusColor }: { status?: string; statusColor?: string }) {
  // An empty grade draws no pill, where otherwise the minimum size would leave a blank shape.
  if (!status) return null;
  // Only the darkest of the colours carries white letters.
  const color = statusColor === colors['neutral-darker'] ? colors.white : colors['neutral-darkest'];
  // For an unknown grade the background is undefined: the pill then has no fill, and its letters
  // are dark.
  return (
    <View style={[styles.pill, { backgroundColor: statusColor }]}>
      <SmallCapsText
        automationNodeName={`${pascalCase(status)}StatusFactorPill`}
        style={[Fonts.style.titleXs, { color }]}
      >
        {status}
      </SmallCapsText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { minWidth: 88, minHeight: 26, alignItems: 'center', justifyContent: 'center', borderRadius: 13 },
});
