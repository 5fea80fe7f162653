/*
 * Draws one row of the style guide's list and opens its example in the viewer when pressed.
 */
import { type ComponentType, memo } from 'react';
import { Cell } from '@/components/cells/Cell';
import { DevMenu } from '@/navigation/screenConfigs/DevMenu';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';

interface Props {
  example: ComponentType;
  /** Its name. */
  children: string;
}

export const ExampleCell = memo(function ExampleCell({ example, children: title }: Props) {
  const { push } = useNavigate();
  // `topBar` follows the spread, so the example's name wins over any top bar that `withProps`
  // returns.
  const open = () => push({ ...withProps(DevMenu.StyleGuideViewer, { example }), topBar: { title } });
  return <Cell title={title} hasBorderTop onPress={open} />;
});
