/*
 * Lists the categories of the catalogue; a press hands the whole category to the next screen,
 * which needs no lookup. The names are the row keys, so they must differ.
 */
import { FlatList } from 'react-native';
import { Cell } from '@/components/cells/Cell';
import { Settings } from '@/navigation/screenConfigs/Settings';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import { CATEGORIES, type Category } from './catalogue';

export const QuillhavenDesignSystemScreen = () => (
  <FlatList
    data={CATEGORIES}
    keyExtractor={({ categoryName }) => categoryName}
    renderItem={({ item }) => <CategoryCell category={item} />}
  />
);

function CategoryCell({ category }: { category: Category }) {
  const { push } = useNavigate();
  // Without onPress an empty category can't be opened, and its disabled style says so.
  const isEmpty = category.components.length === 0;
  const open = () => push(withProps(Settings.QuillhavenDesignSystemCategory, { category }));
  return (
    <Cell
      title={category.categoryName}
      hasBorderBottom
      hasDisabledStyle={isEmpty}
      onPress={isEmpty ? undefined : open}
    />
  );
}
