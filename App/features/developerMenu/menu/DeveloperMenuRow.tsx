import { Cell, type CellProps } from '@/components/cells/Cell';

/** A row of a developer screen that does something. */
export function DeveloperMenuRow(props: Required<Pick<CellProps, 'title' | 'onPress'>>) {
  return <Cell {...props} hasBorderTop />;
}
