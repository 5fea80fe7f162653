import type { AccessibilityActionEvent } from 'react-native';

export interface WheelControls {
  items: readonly { label: string }[];
  selectedIndex: number;
  /** An index beyond the ends gives the last item there. */
  select: (index: number) => void;
}

/** Lets a screen reader read the wheel and turn it. A phone's scroll view has no `aria-valuetext`. */
export const wheelControls = ({ items, selectedIndex, select }: WheelControls) => ({
  accessible: true,
  accessibilityValue: { text: items[selectedIndex]?.label },
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    select(selectedIndex + (nativeEvent.actionName === 'increment' ? 1 : -1)),
});
