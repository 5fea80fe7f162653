import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PassingShield } from 'shell/PassingShield';
import { HIDDEN, INERT } from '../../hidden';
import { isTabBarInFront, type Root } from '../model';
import { useTabFocus } from './keptFocus';
import { StackView } from './StackView';
import { TAB_BAR_HEIGHT, TabBar } from './TabBar';
import { TabStore } from './TabStore';

/** Tabs come to life when they are first selected, and keep their screens from then on. */
export function RootView({ root: { stacks, tabs, selectedIndex, isSelectedByHand } }: { root: Root }) {
  const [visited, setVisited] = useState([selectedIndex]);
  if (!visited.includes(selectedIndex)) setVisited([...visited, selectedIndex]);

  useTabFocus(selectedIndex);
  const { bottom } = useSafeAreaInsets();

  // Each tab's screens have a bar of their own, which a pushed screen covers as it slides in.
  const tabBars = useMemo(
    () => tabs.map((tab, index) => <TabBar key={tab.id} tabs={tabs} selectedIndex={index} />),
    [tabs],
  );

  // A tile may have led here, and a hasty finger taps twice. One that has pressed a tab is still on the bar.
  const mayTapAgain = visited.length > 1 && !isSelectedByHand;

  return stacks.map((stack, index) => {
    const isSelected = index === selectedIndex;
    if (!isSelected && !visited.includes(index)) return null;
    return (
      <View key={stack.id} style={[styles.tab, !isSelected && HIDDEN]} collapsable={false} {...(!isSelected && INERT)}>
        <TabStore isShown={isSelected}>
          <StackView stack={stack} tabBar={tabBars[index]} />
        </TabStore>
        {/* The bar stays free: its tabs are where they were. */}
        {isSelected && mayTapAgain && <PassingShield bottom={isTabBarInFront(stack) ? TAB_BAR_HEIGHT + bottom : 0} />}
      </View>
    );
  });
}

const styles = StyleSheet.create({ tab: { ...StyleSheet.absoluteFill } });
