/*
 * Draws one pressable tab for each entry of the configuration and hands the index of a pressed one
 * to pressTab. It keeps no selection itself: the index comes in as a prop, and a press changes the
 * navigation state.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from 'shell/platform';
import { pressTab } from '../member';
import { setup } from '../setup';
import type { TabConfig } from '../types';
import { regularFont } from './fonts';
import { Icon } from './Icon';

/**
 * Without the bottom inset, which is padding below the tabs. ToastStrip adds this number to stay
 * clear of the bar.
 */
export const TAB_BAR_HEIGHT = isAndroid ? 56 : 49;

interface Props {
  /**
   * In the order of the root's stacks: pressTab looks up a stack by the index used here.
   */
  tabs: TabConfig[];
  selectedIndex: number;
}

export function TabBar({ tabs, selectedIndex }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { tabBar = {} } = setup.defaults;
  return (
    <View
      accessibilityRole="tablist"
      style={[styles.bar, { paddingBottom: bottom, backgroundColor: tabBar.backgroundColor ?? 'white' }]}
    >
      {tabs.map(({ id, title, image, selectedImage, testID }, index) => {
        const isSelected = index === selectedIndex;
        // The fallback follows the choice: a selected tab without selectedTintColor turns
        // '#1c1e21', even when tintColor is set.
        const iconColor =
          (isSelected ? tabBar.selectedTintColor : tabBar.tintColor) ?? (isSelected ? '#1c1e21' : '#8a8d91');
        // A title without a colour of its own takes its icon's, so setting tintColor alone colours
        // both in an unselected tab.
        const titleColor = (isSelected ? tabBar.selectedTitleColor : tabBar.titleColor) ?? iconColor;
        return (
          <Pressable
            key={id}
            accessibilityRole="tab"
            accessibilityLabel={title}
            accessibilityState={{ selected: isSelected }}
            aria-selected={isSelected}
            testID={testID}
            style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
            onPress={() => pressTab(index)}
          >
            <Icon source={isSelected ? selectedImage : image} size={24} color={iconColor} />
            <Text
              numberOfLines={1}
              maxFontSizeMultiplier={1.2}
              style={[styles.title, regularFont(), { color: titleColor }]}
            >
              {title}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: 'rgba(0, 0, 0, 0.15)' },
  tab: { flex: 1, height: TAB_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center', gap: 2 },
  pressed: { opacity: 0.6 },
  title: { fontSize: 10 },
});
