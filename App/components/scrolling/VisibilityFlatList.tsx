import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { VisibilityScrollView } from './VisibilityScrollView';

interface Props<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
}

/** A list in which impressions count only while they are in its window. */
export const VisibilityFlatList = <Item,>(props: Props<Item>) => (
  <FlatList renderScrollComponent={(scrollProps) => <VisibilityScrollView {...scrollProps} />} {...props} />
);
