/*
 * Lays out the configured tiles in a wrapping grid, two narrow ones or one wide one to a row. The
 * section and its skeleton share that grid and differ only in the function that draws a cell, so
 * the placeholders stand where the loaded tiles will. A tile learns its position and width from
 * the grid, and finds its data by itself.
 */
import { type ComponentType, memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createNamedLogger } from '@/boot/logging';
import { Metrics } from '@/theme';
import { CashFlowTopNumberTile } from './CashFlowTopNumberTile';
import { CreditScoreTopNumberTile } from './CreditScoreTopNumberTile';
import { NetWorthTopNumberTile } from './NetWorthTopNumberTile';
import type { TilePlace } from './TopNumberTile';
import { TopNumberSkeletonTile } from './TopNumberTileContainer';

const logger = createNamedLogger('TopNumbersSection');

/**
 * `Grid` turns the number back into its name to get a React key, which relies on the reverse
 * mapping of a numeric enum.
 */
export enum TopNumberTileType {
  NetWorth = 0,
  CashFlow = 1,
  CreditScore = 2,
}

/**
 * The `Record` type makes the compiler ask for a component as soon as a new type is added.
 */
const TILES: Record<TopNumberTileType, ComponentType<TilePlace>> = {
  [TopNumberTileType.NetWorth]: NetWorthTopNumberTile,
  [TopNumberTileType.CashFlow]: CashFlowTopNumberTile,
  [TopNumberTileType.CreditScore]: CreditScoreTopNumberTile,
};

interface Props {
  /**
   * The order here is the order on the screen. Each type should occur once, because its name is
   * the cell's React key.
   */
  configuration: readonly { type: TopNumberTileType; isWide: boolean }[];
}

export const TopNumbersSection = memo(function TopNumbersSection({ configuration }: Props) {
  const renderTile = (type: TopNumberTileType, place: TilePlace) => {
    const Tile = TILES[type];
    // The configuration can hold a number at run time that the enum doesn't know. A type of 3, for
    // example, finds no component: it is logged, and its cell stays empty while the other tiles
    // still render.
    if (!Tile) logger.error('Unknown top number tile type', type);
    return Tile && <Tile {...place} />;
  };
  return <Grid configuration={configuration} renderTile={renderTile} />;
});

export const TopNumbersSectionSkeletonView = ({ configuration }: Props) => (
  <Grid configuration={configuration} renderTile={() => <TopNumberSkeletonTile />} />
);

const Grid = ({
  configuration,
  renderTile,
}: Props & { renderTile: (type: TopNumberTileType, place: TilePlace) => ReactNode }) => (
  <View style={styles.grid}>
    {configuration.map(({ type, isWide }, index) => (
      <View key={TopNumberTileType[type]} style={[styles.cell, isWide && styles.wide]}>
        {renderTile(type, { index, isWide })}
      </View>
    ))}
  </View>
);

const GAP = Metrics.SPACING_MEDIUM;

/**
 * Half the gap sits on each side of a cell and half at each edge of the grid. With a gap of 16,
 * two neighbours are 8 + 8 = 16 apart, and the outer edge is also 8 + 8 = 16. A `columnGap` would
 * make two cells of 50% too wide for one row and wrap the second.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: GAP, marginHorizontal: GAP / 2 },
  cell: { width: '50%', paddingHorizontal: GAP / 2 },
  wide: { width: '100%' },
});
