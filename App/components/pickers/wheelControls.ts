import type { AccessibilityActionEvent } from 'react-native';

export interface WheelControls {
  items: readonly { label: string }[];
  selectedIndex: number;
  /** An index beyond the ends gives the last item there. */
  select: (index: number) => void;
}

/** Lets a screen reader turn the wheel. */
export const wheelControls = ({ selectedIndex, select }: WheelControls) => ({
  accessible: true,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    select(selectedIndex + (nativeEvent.actionName === 'increment' ? 1 : -1)),
});
