/*
 * Shows the many layouts of a cell: one to three lines of text, with or without a picture, a
 * detail, an arrow or a title decorator. The sets are composed by spreading small shared objects,
 * and a last map adds the press handler before Samples draws them.
 */
import { StyleSheet, View } from 'react-native';
import { Cell, type CellProps } from '@/components/cells/Cell';
import { DEFAULT_OVERVIEW_PROVIDER_LOGO } from '@/features/accountLinking/public/providerLogos';
import { doNothing } from '../doNothing';
import { Samples } from '../Samples';

const picture = { imageSource: DEFAULT_OVERVIEW_PROVIDER_LOGO };
const twoLines = { title: 'Title', subtitle: 'Subtitle' };
const threeLines = { ...twoLines, descriptor: 'Descriptor' };

export function CellExample() {
  // This stays inside the component because it reads styles, a const declared further down: at
  // module level it would run before that declaration and throw.
  const decorated = { subtitle: 'Subtitle', detail: 'Detail', TitleDecoratorComponent: <View style={styles.square} /> };
  const cells: CellProps[] = [
    { title: 'Title', detail: '$100' },
    { title: 'Title', ...picture },
    { title: 'Title', ...picture, detail: '$100' },
    twoLines,
    { ...twoLines, title: 'This is a very very very very very very very very very long title' },
    { ...twoLines, ...picture },
    { ...twoLines, detail: 'Detail' },
    { ...twoLines, ...picture, detail: 'Detail' },
    { ...threeLines, detail: 'Detail' },
    { ...threeLines, ...picture, detail: 'Detail' },
    { ...threeLines, ...picture, detail: 'Detail', detailSubtitle: 'Detail subtitle' },
    { ...threeLines, ...picture, useRightArrow: true },
    { ...threeLines, ...picture, useRightArrow: true, detail: 'Detail' },
    {
      title: 'Two Line Example',
      subtitle: 'This is a very very very very very very very very very long subtitle',
      useRightArrow: true,
    },
    { ...decorated, title: 'This cell has a title decorator' },
    { ...decorated, title: 'This cell has a title decorator AND a super long title' },
  ];
  // The map copies each set, so shared objects such as twoLines don't get an onPress of their own.
  return <Samples of={Cell} samples={cells.map((cell) => ({ ...cell, onPress: doNothing }))} />;
}
CellExample.displayName = 'Cell';

const styles = StyleSheet.create({ square: { width: 20, height: 20, backgroundColor: 'red' } });
