/*
 * Draws a row with optional arrows at its start and a Done button at its end. It keeps no state
 * and hands each press to its owner's callback; `PickerSheet` uses that to close itself and move
 * on.
 */
import { StyleSheet, View } from 'react-native';
import { flatChevron } from '@/Images/globalIcons';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import { getLegacyAutomationLabelProps } from '../automation';
import { Touchable } from '../buttons/Touchable';
import { QHImage } from '../images/QHImage';
import { AppText } from '../text/AppText';

export interface DoneButtonBarProps {
  /**
   * The button is drawn without it too, and a press then does nothing.
   */
  onDone?: () => void;
  /** An arrow shows only when it leads somewhere. */
  onPrevious?: () => void;
  /**
   * Called without the press event, as are the other two, so a callback with optional parameters
   * is not handed one by accident.
   */
  onNext?: () => void;
}

/** Stands on a keyboard or a picker. */
export const DoneButtonBar = ({ onDone, onPrevious, onNext }: DoneButtonBarProps) => (
  <View style={styles.bar}>
    {onPrevious && (
      <Touchable
        accessibilityLabel={t('previous')}
        hitSlop={hitSlop}
        style={styles.button}
        onPress={() => onPrevious()}
      >
        <QHImage source={flatChevron} style={[styles.arrow, styles.up]} />
      </Touchable>
    )}
    {onNext && (
      <Touchable accessibilityLabel={t('next')} hitSlop={hitSlop} style={styles.button} onPress={() => onNext()}>
        <QHImage source={flatChevron} style={styles.arrow} />
      </Touchable>
    )}
    <Touchable hitSlop={hitSlop} style={[styles.button, styles.done]} onPress={() => onDone?.()}>
      <AppText {...getLegacyAutomationLabelProps('done')} style={ApplicationStyles.screen.systemButtonFont}>
        {t('done')}
      </AppText>
    </Touchable>
  </View>
);

/**
 * Stands below the component that uses it. That works because the component reads it when it is
 * drawn, after the module has loaded.
 */
const hitSlop = Metrics.defaultHitSlop;

/**
 * The automatic start margin keeps Done at the far end with or without arrows. Both arrows share
 * one image, turned by half for the previous field.
 */
const styles = StyleSheet.create({
  bar: {
    ...ApplicationStyles.screen.borderTop,
    flexDirection: 'row',
    height: Metrics.keyboardAccessoryNavigationHeight,
    paddingHorizontal: Metrics.SPACING_XS,
    backgroundColor: DesignTokens.colors['neutral-lightest'],
  },
  button: { justifyContent: 'center', paddingHorizontal: Metrics.SPACING_XS },
  done: { marginStart: 'auto' },
  arrow: { width: 21, height: 12, tintColor: DesignTokens.colors.blue },
  up: { transform: [{ rotate: '180deg' }] },
});
