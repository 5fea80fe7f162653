import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Modal } from 'shell/Modal';
import { isAndroid } from 'shell/platform';
import { WindowInsets } from 'shell/windowInsets';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Fonts, Metrics } from '@/theme';
import { HighlightTouchable } from '../buttons/HighlightTouchable';
import { useReducedMotion } from '../hooks';
import { QHImage, type QHImageProps } from '../images/QHImage';
import { AppText } from '../text/AppText';
import { Backdrop } from './Backdrop';

const { colors } = DesignTokens;

interface ActionSheetOption {
  label: string;
  icon?: QHImageProps['source'];
  onPress: () => void;
}

export interface ActionSheetRequest {
  /** What a screen reader calls the sheet. */
  accessibilityLabel: string;
  options: readonly ActionSheetOption[];
  /** By the back key, a press beside the sheet, or the "Cancel" that iOS puts under the options. */
  onCancel?: () => void;
}

interface Props extends ActionSheetRequest {
  isOpen: boolean;
  /** Comes before the handler of the member's choice. */
  onClose: () => void;
}

/** A few things to choose from, at the bottom of the dimmed screen. Screens open it with `useActionSheet`. */
export function ActionSheet({ accessibilityLabel, options, onCancel, isOpen, onClose }: Props) {
  const isMotionReduced = useReducedMotion();
  const { bottom } = useContext(WindowInsets);
  const choose = (handler?: () => void) => () => {
    // It can still be pressed while it fades.
    if (!isOpen) return;
    onClose();
    handler?.();
  };
  const cancel = choose(onCancel);

  return (
    <Modal
      transparent
      visible={isOpen}
      animationType={isMotionReduced ? 'none' : 'fade'}
      accessibilityLabel={accessibilityLabel}
      onRequestClose={cancel}
    >
      <View style={styles.window}>
        <View
          style={[styles.sheet, !isAndroid && { marginBottom: Math.max(Metrics.SPACING_XL, bottom) }]}
          accessibilityViewIsModal
        >
          {/* Android's options lie on the window's lower edge. */}
          <View style={[styles.group, isAndroid && { paddingBottom: bottom }]}>
            {options.map(({ label, icon, onPress }, index) => (
              <HighlightTouchable
                key={label}
                enableAndroidEffect
                onPress={choose(onPress)}
                style={[styles.option, index > 0 && ApplicationStyles.screen.borderTop]}
              >
                {icon && <QHImage source={icon} resizeMode="contain" style={styles.icon} />}
                <AppText style={styles.label}>{label}</AppText>
              </HighlightTouchable>
            ))}
          </View>
          {!isAndroid && (
            <HighlightTouchable
              backgroundColor={colors.white}
              onPress={cancel}
              style={[styles.group, styles.option, styles.cancel]}
            >
              <AppText style={styles.cancelLabel}>{t('cancel')}</AppText>
            </HighlightTouchable>
          )}
        </View>
        {/* After the sheet, so that the keyboard's focus begins there. */}
        <Backdrop onPress={cancel} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    zIndex: 1,
    gap: Metrics.SPACING_XS,
    ...(!isAndroid && { margin: Metrics.SPACING_XS }),
  },
  group: { overflow: 'hidden', borderRadius: isAndroid ? 0 : Metrics.SPACING_SMALL, backgroundColor: colors.white },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.SPACING_MEDIUM,
    minHeight: Metrics.components.cell.standardHeight,
    paddingHorizontal: Metrics.SPACING_MEDIUM,
    // The group cuts off what lies outside.
    outlineOffset: -3,
  },
  icon: { width: Metrics.icons.small, height: Metrics.icons.small },
  label: { ...Fonts.style.body, flexShrink: 1, color: colors['neutral-darkest'] },
  cancel: { justifyContent: 'center' },
  cancelLabel: { ...Fonts.style.titleSmall, color: colors.blue },
});
