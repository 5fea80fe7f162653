import { type Ref, useContext } from 'react';
import { SectionList, type SectionListProps } from 'react-native';
import { RefreshControl } from './RefreshControl';
import { RefreshControlContext } from './RefreshControlContext';
import { VisibilityScrollView } from './VisibilityScrollView';

interface Props<Item, Section> extends SectionListProps<Item, Section> {
  ref?: Ref<SectionList<Item, Section>>;
}

/**
 * A long list in sections. Impressions in it count only while they are in its window; pulled down, it does what the
 * `RefreshControlContext` around it says.
 */
export function RefreshableSectionList<Item, Section>(props: Props<Item, Section>) {
  const { enableRefreshControl, ...refresh } = useContext(RefreshControlContext);
  return (
    <SectionList
      renderScrollComponent={(scrollProps) => <VisibilityScrollView {...scrollProps} />}
      refreshControl={enableRefreshControl ? <RefreshControl {...refresh} /> : undefined}
      {...props}
    />
  );
}
