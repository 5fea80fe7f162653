import { useMemo, useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useComponentLayout, useOnce } from '@/components/hooks';
import { Metrics } from '@/theme';
import type { TransactionsSection } from '../public/TransactionsList';

interface Place {
  index: number;
  length: number;
  offset: number;
}

/** By the title of a heading and the id of a row, in the order in which they were drawn. */
const createHeights = () => ({ heading: new Map<string, number>(), row: new Map<string, number>() });

type Heights = ReturnType<typeof createHeights>;

/** Those of a first screen. */
const SAMPLE_SIZE = 10;

/**
 * Where everything in the list lies. A list that has to guess draws now these rows and now those after a long way, and
 * never rests. What has been drawn keeps its height, or all below would move when the list takes it away.
 */
export const useRowPlaces = (sections: readonly TransactionsSection[]) => {
  const [{ height: header } = { height: 0 }, onHeaderLayout] = useComponentLayout();
  const heights = useOnce(createHeights);
  const places = useRef<Place[]>(undefined);

  const getItemLayout = useMemo(() => {
    places.current = undefined;
    return (_sections: unknown, index: number) => {
      places.current ??= findPlaces(sections, header, heights);
      return places.current[index];
    };
  }, [sections, header, heights]);

  const keepHeight =
    (kind: keyof Heights, key: string) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      const { height } = nativeEvent.layout;
      if (heights[kind].get(key) === height) return;
      heights[kind].set(key, height);
      places.current = undefined;
    };

  return { getItemLayout, onHeaderLayout, keepHeight };
};

/** The first that were drawn stand for all that haven't been: a guess that changed would move what lies below them. */
const estimate = (heights: ReadonlyMap<string, number>) => {
  const sample = [...heights.values()].slice(0, SAMPLE_SIZE);
  if (sample.length === 0) return Metrics.components.cell.standardHeight;
  return sample.reduce((sum, height) => sum + height) / sample.length;
};

/** For a section list, each section has a heading, its rows and a footer, which is empty here. */
const findPlaces = (sections: readonly TransactionsSection[], header: number, heights: Heights) => {
  const [heading, row] = [estimate(heights.heading), estimate(heights.row)];
  const places: Place[] = [];
  let offset = header;
  const add = (length: number) => {
    places.push({ index: places.length, length, offset });
    offset += length;
  };
  for (const section of sections) {
    const line = section === sections.at(-1) ? 0 : Metrics.hairlineBorderWidth;
    add(section.title ? (heights.heading.get(section.title) ?? heading) : 0);
    for (const one of section.data) {
      const height = heights.row.get(one.id) ?? row;
      add(one === section.data.at(-1) ? height + line : height);
    }
    add(0);
  }
  return places;
};
