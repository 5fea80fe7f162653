/*
 * Lists a category's components by name under its title; a press opens the screen of that
 * component. The names serve as row keys, so they must differ within a category.
 */
import { FlatList } from 'react-native';
import { ScreenConfig } from 'shell/navigation';
import { Cell } from '@/components/cells/Cell';
import { Settings } from '@/navigation/screenConfigs/Settings';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';
import type { Category } from './catalogue';

export const QuillhavenDesignSystemCategoryScreen = ({ category }: { category: Category }) => (
  <>
    <ScreenConfig topBar={{ title: category.categoryName }} />
    <FlatList
      data={category.components}
      keyExtractor={(component) => component}
      renderItem={({ item }) => <ComponentCell component={item} />}
    />
  </>
);

function ComponentCell({ component }: { component: string }) {
  // The hook is why a row is a component of its own: renderItem is a plain callback and can't use
  // hooks.
  const { push } = useNavigate();
  const open = () => push(withProps(Settings.QuillhavenDesignSystemComponent, { component }));
  return <Cell title={component} hasBorderBottom onPress={open} />;
}
