/*
 * Draws the bar above a screen from its payload: the ways out, the configured buttons, and a title
 * or an image between them. Each look is settled by the screen's own topBar first, then by
 * setup.defaults. Presses go on to the member functions, which change the navigation; the bar
 * keeps no state. While the payload is held, every button is disabled.
 */
import type { Ref } from 'react';
import { type ColorValue, Pressable, StyleSheet, Text, View } from 'react-native';
import { ImageRenderMode } from '../constants';
import { pressBack, pressClose, pressTopBarButton } from '../member';
import { readerStart } from '../readerStart';
import { CONSTANTS, setup } from '../setup';
import type { ImageSource, ScreenContext, TopBarButton } from '../types';
import { regularFont, strongFont } from './fonts';
import { BackArrow, Cross, Icon } from './Icon';

const INK = '#1c1e21';

/** The ref of the way out of a screen, for one without a title or heading. */
const readerStandIn = (view: View | null) => readerStart(view, true);

interface Props {
  containerId: string;
  payload: ScreenContext['payload'];
}

export function TopBar({ containerId, payload }: Props) {
  const { topBar, passProps, drawUnderTopBar, isHeld = false } = payload;
  const { defaults } = setup;
  const color = topBar.tintColor ?? defaults.topBar?.tintColor ?? INK;
  // A screen's own colour wins even when it draws under the bar. Without one, drawing under it
  // means transparent, and the default colour is passed over.
  const backgroundColor =
    topBar.backgroundColor ?? (drawUnderTopBar ? 'transparent' : (defaults.topBar?.backgroundColor ?? 'white'));
  // A screen's false counts as an answer and switches off a border that the defaults ask for; ||
  // would lose it.
  const hasBorder = topBar.showBorder ?? defaults.topBar?.showBorder;
  // One icon on each side leaves the title more room than words do.
  const { leftButton, rightButtons } = topBar;
  // Looking at the first right button is enough, as more than one rules the room out already. One
  // icon on the right gives the title 70%, two give it 60%.
  const hasRoom = rightButtons.length <= 1 && !leftButton?.title && !rightButtons[0]?.title;
  const hasShadow = topBar.showShadow ?? defaults.topBar?.showShadow;

  const button = (record: TopBarButton) => (
    <Action
      key={record.id}
      ref={passProps.backButtonVisible ? undefined : readerStandIn}
      label={record.accessibilityLabel ?? record.title ?? toWords(record.id)}
      title={record.title}
      image={record.image}
      color={record.imageRenderMode === ImageRenderMode.Original ? undefined : color}
      textColor={color}
      disabled={isHeld}
      onPress={() => pressTopBarButton(payload, record)}
    />
  );

  // Without a title the empty text stays in the row, but screen readers pass over it. Then the
  // refs on the buttons stand in for the heading.
  return (
    <View style={[styles.bar, { backgroundColor }, hasBorder && styles.border, hasShadow && styles.shadow]}>
      <View style={styles.side}>
        {passProps.backButtonVisible && (
          <Action
            ref={readerStandIn}
            label="Back"
            image={defaults.screen?.defaultBackButtonImage ?? BackArrow}
            color={color}
            disabled={isHeld}
            onPress={() => pressBack('topBar')}
          />
        )}
        {leftButton && button(leftButton)}
      </View>
      {topBar.titleImage ? (
        <Icon source={topBar.titleImage} size={24} width={140} />
      ) : (
        <Text
          ref={topBar.title ? readerStart : undefined}
          accessible={!!topBar.title}
          accessibilityRole={topBar.title ? 'header' : undefined}
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          style={[styles.title, hasRoom && styles.wideTitle, strongFont(), { color }]}
        >
          {topBar.title}
        </Text>
      )}
      <View style={[styles.side, styles.right]}>
        {rightButtons.map(button)}
        {passProps.syntheticCloseButtonVisible && (
          <Action
            ref={readerStandIn}
            label="Close"
            image={defaults.screen?.defaultCloseButtonImage ?? Cross}
            color={color}
            disabled={isHeld}
            onPress={() => pressClose(containerId, payload)}
          />
        )}
      </View>
    </View>
  );
}

interface ActionProps {
  ref?: Ref<View>;
  label: string;
  title?: string | null;
  image?: ImageSource | null;
  color?: ColorValue;
  /**
   * Only for the title. Back and Close have none and leave it out.
   */
  textColor?: ColorValue;
  /** Never undefined: Android would leave the button off. */
  disabled: boolean;
  onPress: () => void;
}

/**
 * Dims for a press and for a disabled button alike. The label is what a screen reader reads, so an
 * icon without words still has a name.
 */
function Action({ ref, label, title, image, color, textColor, disabled, onPress }: ActionProps) {
  return (
    <Pressable
      ref={ref}
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      style={({ pressed }) => [styles.action, !!title && styles.worded, (pressed || disabled) && styles.faint]}
      onPress={onPress}
    >
      {image && <Icon source={image} size={24} color={color} />}
      {title && (
        <Text maxFontSizeMultiplier={1.2} style={[styles.text, regularFont(), { color: textColor }]}>
          {title}
        </Text>
      )}
    </Pressable>
  );
}

/** "closeButton" reads "Close", "manageAccounts" reads "Manage accounts". */
const toWords = (id: string) => {
  // The order matters: the suffix and the word breaks are found by their capitals, which
  // lowercasing removes. "manageAccountsButton" becomes "manageAccounts", "manage Accounts", then
  // "manage accounts". Capitals in a row stay together: "openURL" ends as "Open url".
  const words = id
    .replace(/Button$/, '')
    .replace(/([a-z])([A-Z])/g, '$1 $2')
    .toLowerCase();
  // An id that is just "Button" leaves nothing, and charAt and slice then give an empty label
  // instead of throwing.
  return words.charAt(0).toUpperCase() + words.slice(1);
};

/**
 * Both sides grow from a basis of 0 and so share the remaining width equally, which keeps the
 * title in the middle whatever buttons there are. An icon of 24 with 8 on each side makes 40, and
 * minWidth widens it to 44.
 */
const styles = StyleSheet.create({
  bar: { height: CONSTANTS.topBarHeight, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4 },
  border: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: 'rgba(0, 0, 0, 0.2)' },
  shadow: { boxShadow: '0 2px 6px rgba(0, 0, 0, 0.1)' },
  side: { flexGrow: 1, flexBasis: 0, flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  title: { maxWidth: '60%', fontSize: 17, textAlign: 'center' },
  wideTitle: { maxWidth: '70%' },
  action: {
    minWidth: 44,
    height: 44,
    paddingHorizontal: 8,
    gap: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  /** Words end where the texts below do. An icon has room around it. */
  worded: { paddingHorizontal: 12 },
  faint: { opacity: 0.4 },
  text: { fontSize: 16 },
});
