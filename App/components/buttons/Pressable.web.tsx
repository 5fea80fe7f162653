import type { RefAttributes } from 'react';
import { Pressable as BrowserPressable, type Insets, type PressableProps, StyleSheet, View } from 'react-native';

/**
 * Makes up for what the browser's touchable lacks. An unseen part of it reaches out for touches, as `hitSlop` says; the
 * space bar presses what isn't a button, too; the Tab key leaves out what isn't `focusable`; and a shade stands for
 * Android's ripple.
 */
export function Pressable({ hitSlop, android_ripple, children, ...props }: PressableProps & RefAttributes<View>) {
  return (
    <BrowserPressable {...SPACE_BAR_PROPS} tabIndex={props.focusable === false ? -1 : undefined} {...props}>
      {(state) => (
        <>
          {!!hitSlop && !props.disabled && <View style={[StyleSheet.absoluteFill, reachOut(hitSlop)]} />}
          {typeof children === 'function' ? children(state) : children}
          {android_ripple && state.pressed && (
            <View
              style={[StyleSheet.absoluteFill, styles.ripple, { backgroundColor: android_ripple.color ?? undefined }]}
            />
          )}
        </>
      )}
    </BrowserPressable>
  );
}

const reachOut = (hitSlop: Insets | number) => {
  const size = typeof hitSlop === 'number' ? hitSlop : 0;
  const { top = size, left = size, right = size, bottom = size } = typeof hitSlop === 'number' ? {} : hitSlop;
  return { top: -top, left: -left, right: -right, bottom: -bottom };
};

const ROLES = ['radio', 'checkbox', 'switch', 'tab'];

const SPACE_BAR_PROPS = {
  onKeyDown: (event: { key: string; target: HTMLElement; preventDefault: () => void }) => {
    if (event.key !== ' ' || !ROLES.includes(event.target.role ?? '')) return;
    event.preventDefault();
    event.target.click();
  },
};

const styles = StyleSheet.create({ ripple: { opacity: 0.3, pointerEvents: 'none' } });
