/*
 * Draws the screens of one stack as a sliding pile, and hands the tab bar only to those that
 * hasTabBar says keep it.
 */
import { memo, type ReactNode } from 'react';
import { hasTabBar, type Stack } from '../model';
import { Pile } from './Pile';
import { ScreenView } from './ScreenView';

interface Props {
  stack: Stack;
  isModal?: boolean;
  /** For the screens that show it. */
  tabBar?: ReactNode;
}

export const StackView = memo(function StackView({ stack, isModal = false, tabBar }: Props) {
  return (
    <Pile items={stack.screens} motion="slide">
      {(screen) => {
        // A stack without screens would throw here; pop and popToRoot both keep the first.
        const isFirst = screen.id === stack.screens[0].id;
        return (
          <ScreenView
            screen={screen}
            containerId={stack.id}
            isFirst={isFirst}
            isModal={isModal}
            tabBar={hasTabBar(screen, isFirst) ? tabBar : undefined}
          />
        );
      }}
    </Pile>
  );
});
