/*
 * Lays out the same forty items in a scroll view, a flat list and a section list. Blue and green
 * items sit in rows that scroll sideways within the vertical container, and the red ones lie
 * directly in it. The two lists share their row renderer, which tells a nested row from a single
 * item by whether it is an array.
 */
import { RefreshableSectionList } from '@/components/scrolling/RefreshableSectionList';
import { VisibilityFlatList } from '@/components/scrolling/VisibilityFlatList';
import { VisibilityScrollView } from '@/components/scrolling/VisibilityScrollView';
import { SectionLabel } from '@/components/text/SectionLabel';
import { type DemoItem, ScrollableDemoItem } from './ScrollableDemoItem';

/**
 * Numbering starts at 0 for each colour: a count of 3 gives the indexes 0, 1 and 2.
 */
const createItems = (backgroundColor: DemoItem['backgroundColor'], count: number): DemoItem[] =>
  Array.from({ length: count }, (_, index) => ({ index, backgroundColor }));

const BLUE = createItems('blue', 10);
const RED = createItems('red', 20);
const GREEN = createItems('green', 10);

/** A list stands for a row that scrolls by itself. */
type Row = DemoItem | DemoItem[];

/**
 * Only the red items are spread. Blue and green stay whole as one row each, which makes 1 + 20 + 1
 * = 22 rows.
 */
const ROWS: Row[] = [BLUE, ...RED, GREEN];
/**
 * The extra brackets make blue and green a section of one nested row, so the sections hold 1, 20
 * and 1 rows. Each takes its index along because the header renderer is given the section but not
 * its position.
 */
const SECTIONS: { data: Row[]; index: number }[] = [[BLUE], RED, [GREEN]].map((data, index) => ({ data, index }));

/**
 * Position is enough as a key, since these lists are never reordered or changed.
 */
const keyOf = (_: unknown, index: number) => String(index);
const renderItem = ({ item }: { item: DemoItem }) => <ScrollableDemoItem {...item} />;
const renderRow = ({ item }: { item: Row }) =>
  Array.isArray(item) ? (
    <VisibilityFlatList horizontal data={item} keyExtractor={keyOf} renderItem={renderItem} />
  ) : (
    <ScrollableDemoItem {...item} />
  );

/**
 * Indexes repeat between colours, but each call returns its own array, and React needs unique keys
 * only within one.
 */
const drawItems = (items: DemoItem[]) => items.map((item) => <ScrollableDemoItem key={item.index} {...item} />);

export const ScrollViewDemo = () => (
  <VisibilityScrollView>
    <VisibilityScrollView horizontal>{drawItems(BLUE)}</VisibilityScrollView>
    {drawItems(RED)}
    <VisibilityScrollView horizontal>{drawItems(GREEN)}</VisibilityScrollView>
  </VisibilityScrollView>
);

export const FlatListDemo = () => <VisibilityFlatList data={ROWS} keyExtractor={keyOf} renderItem={renderRow} />;

export const SectionListDemo = () => (
  <RefreshableSectionList
    stickySectionHeadersEnabled={false}
    sections={SECTIONS}
    keyExtractor={keyOf}
    renderSectionHeader={({ section: { index } }) => (
      <SectionLabel automationNodeName={`Section${index}`} label={`Section ${index}`} />
    )}
    renderItem={renderRow}
  />
);
