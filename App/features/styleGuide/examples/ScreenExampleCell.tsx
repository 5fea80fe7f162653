/*
 * Draws a cell that, when pressed, pushes the style guide's example screen. The render function is
 * handed to that screen uncalled, so this cell never draws the sample itself.
 */
import type { ReactNode } from 'react';
import { Cell } from '@/components/cells/Cell';
import { DevMenu } from '@/navigation/screenConfigs/DevMenu';
import { useNavigate } from '@/navigation/useNavigate';
import { withProps } from '@/navigation/withProps';

interface Props {
  title: string;
  renderComponent: () => ReactNode;
}

/** Opens a sample that needs a screen of its own. */
export function ScreenExampleCell({ title, renderComponent }: Props) {
  const { push } = useNavigate();
  return <Cell title={title} onPress={() => push(withProps(DevMenu.StyleGuideExample, { renderComponent }))} />;
}
