/*
 * Plays a row of panels, one at a time, with bars that show the progress and controls to go either
 * way. The active index is the only state, and both directions change it through forward and back.
 * StoryBars keeps the time and calls forward when it is up, so a tap and the clock take the same
 * path. A changed index also restarts the clock there.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoFeedbackTouchable } from '@/components/buttons/NoFeedbackTouchable';
import { Touchable } from '@/components/buttons/Touchable';
import { TouchableIcon } from '@/components/buttons/TouchableIcon';
import { QHImage } from '@/components/images/QHImage';
import { GLOBAL_ICONS } from '@/constants/icons';
import { t } from '@/i18n';
import { ApplicationStyles, DesignTokens, Metrics } from '@/theme';
import { StoryBars } from './StoryBars';

const { colors } = DesignTokens;

/** The buttons below do the same for keyboards and screen readers. */
const TAP_ZONE = { accessible: false, accessibilityRole: undefined, focusable: false, style: ApplicationStyles.flex1 };

interface Props {
  ContentNodes: readonly ReactNode[];
  /** Of each story, in milliseconds. */
  storyDuration?: number;
  /**
   * Called after a real move, whether a tap or the clock caused it, and not when the last story
   * ends.
   */
  onIncrement?: () => void;
  onDecrement?: () => void;
  /**
   * Closing is left to the owner, as nothing here hides the stories.
   */
  onClose: () => void;
  /** Hears when there is no next story to go to. */
  onComplete?: () => void;
}

/** Shows panels one after another, each for a time or until the member taps on. */
export function StoriesController({
  ContentNodes,
  storyDuration = 10_000,
  onIncrement,
  onDecrement,
  onClose,
  onComplete,
}: Props) {
  const [activeIndex, setActiveIndex] = useState(0);

  const forward = () => {
    // With four panels, index 3 has no next one: the panel stays and onComplete is called. An
    // empty list ends up here as well, since 0 >= -1.
    if (activeIndex >= ContentNodes.length - 1) return onComplete?.();
    setActiveIndex(activeIndex + 1);
    onIncrement?.();
  };
  const back = () => {
    // On the first story nothing changes, so its clock runs on and onDecrement stays silent.
    if (activeIndex === 0) return;
    setActiveIndex(activeIndex - 1);
    onDecrement?.();
  };

  // Later siblings lie on top. The two tap zones share the width and cover the panel and its bars,
  // and the close button comes after them so that it gets its own presses.
  return (
    <>
      <View style={styles.story}>
        {ContentNodes[activeIndex]}
        <StoryBars
          totalBars={ContentNodes.length}
          activeIndex={activeIndex}
          animationDuration={storyDuration}
          onChange={forward}
          onComplete={onComplete}
        />
        <View style={[StyleSheet.absoluteFill, styles.row]}>
          <NoFeedbackTouchable {...TAP_ZONE} automationNodeName="BackOverlayTouchable" onPress={back} />
          <NoFeedbackTouchable {...TAP_ZONE} automationNodeName="ForwardOverlayTouchable" onPress={forward} />
        </View>
        <TouchableIcon
          automationNodeName="CloseButton"
          accessibilityLabel={t('close')}
          icon={GLOBAL_ICONS.close}
          iconStyle={styles.closeIcon}
          onPress={onClose}
          style={styles.close}
        />
      </View>
      <View style={styles.row}>
        <Touchable
          automationNodeName="BackButtonTouchable"
          accessibilityLabel={t('previousStory')}
          onPress={back}
          style={styles.button}
        >
          <QHImage automationNodeName="BackButton" source={GLOBAL_ICONS.backArrow} style={styles.arrow} />
        </Touchable>
        <Touchable
          automationNodeName="ForwardButtonTouchable"
          accessibilityLabel={t('nextStory')}
          onPress={forward}
          style={styles.button}
        >
          <QHImage
            automationNodeName="ForwardButton"
            source={GLOBAL_ICONS.backArrow}
            style={[styles.arrow, styles.mirrored]}
          />
        </Touchable>
      </View>
    </>
  );
}

/**
 * The forward arrow is the back arrow, mirrored by a horizontal scale of -1. Clipping keeps the
 * panels inside the rounded corners.
 */
const styles = StyleSheet.create({
  story: { flex: 1, overflow: 'hidden', borderRadius: Metrics.SPACING_XXS, backgroundColor: colors.white },
  row: { flexDirection: 'row' },
  close: { position: 'absolute', top: Metrics.SPACING_XXXXXL, right: Metrics.SPACING_XL },
  closeIcon: { width: Metrics.icons.tiny, height: Metrics.icons.tiny, tintColor: colors['neutral-darkest'] },
  button: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: Metrics.SPACING_XL,
    backgroundColor: colors['neutral-darkest'],
  },
  arrow: { width: Metrics.icons.smaller, height: Metrics.icons.smaller, tintColor: colors.white },
  mirrored: { transform: [{ scaleX: -1 }] },
});
