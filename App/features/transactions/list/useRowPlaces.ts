import { useMemo } from 'react';
import { useComponentLayout } from '@/components/hooks';
import { Metrics } from '@/theme';
import type { TransactionsSection } from '../public/TransactionsList';

interface Place {
  index: number;
  length: number;
  offset: number;
}

interface Heights {
  header: number;
  heading: number;
  row: number;
}

const { standardHeight } = Metrics.components.cell;

/**
 * Where everything in the list lies. A list that has to guess draws now these rows and now those after a long way, and
 * never rests. The first heading and the first row, which are always drawn, tell how high all others are.
 */
export const useRowPlaces = (sections: readonly TransactionsSection[]) => {
  const [{ height: header } = { height: 0 }, onHeaderLayout] = useComponentLayout();
  const [{ height: heading } = { height: standardHeight }, onHeadingLayout] = useComponentLayout();
  const [{ height: row } = { height: standardHeight }, onRowLayout] = useComponentLayout();
  const places = useMemo(() => findPlaces(sections, { header, heading, row }), [sections, header, heading, row]);
  const getItemLayout = (_sections: unknown, index: number) => places[index];
  return { getItemLayout, onHeaderLayout, onHeadingLayout, onRowLayout };
};

/** For a section list, each section has a heading, its rows and a footer, which is empty here. */
const findPlaces = (sections: readonly TransactionsSection[], { header, heading, row }: Heights) => {
  const places: Place[] = [];
  let offset = header;
  const add = (length: number) => {
    places.push({ index: places.length, length, offset });
    offset += length;
  };
  for (const section of sections) {
    const line = section === sections.at(-1) ? 0 : Metrics.hairlineBorderWidth;
    add(section.title ? heading : 0);
    for (const one of section.data) add(one === section.data.at(-1) ? row + line : row);
    add(0);
  }
  return places;
};
