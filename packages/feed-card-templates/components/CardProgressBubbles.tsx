/*
 * Draws a process as a row of equal columns, each with a round bubble above its label. A step's
 * status picks the colours, the icon and the spoken words. Each step after the first also draws
 * the line back to the bubble before it, coloured once the step is no longer incomplete.
 */
import { StyleSheet, Text, View } from 'react-native';
import { MaterialIcons } from '@/components/images/MaterialIcons';
import { DesignTokens, Metrics } from '@/theme';
import { PROGRESS_STATUS_BACKGROUND_COLORS, PROGRESS_STATUS_COLORS, type ProgressStatus } from '../progressStatus';
import { constants, fontStyles } from '../styles';

const { colors } = DesignTokens;
/**
 * The bubble's radius and the place of the joining line are worked out from this.
 */
const BUBBLE_SIZE = 36;

interface ProgressStep {
  /**
   * Used as the React key, so it must differ between the steps of one row.
   */
  id: number;
  /**
   * Shown below the bubble and read out with the status, as in "Negotiating, needs attention".
   */
  label: string;
  status: ProgressStatus;
}

/** Colour alone doesn't tell everybody how a step stands. */
const MARKS = {
  COMPLETE: { icon: 'check', color: colors.white, spoken: 'complete' },
  ERROR: { icon: 'priority-high', color: colors['neutral-darkest'], spoken: 'needs attention' },
  INCOMPLETE: { icon: 'more-horiz', color: colors['neutral-light'], spoken: 'not reached yet' },
} as const;

/** The steps of a process in a row, joined by a line. */
export const CardProgressBubbles = ({ steps }: { steps: readonly ProgressStep[] }) => (
  <View style={styles.row}>
    {steps.map(({ id, label, status }, index) => (
      <View key={id} style={styles.step} accessible role="img" accessibilityLabel={`${label}, ${MARKS[status].spoken}`}>
        {index > 0 && (
          <View style={styles.link}>
            <View
              style={[styles.line, status !== 'INCOMPLETE' && { backgroundColor: PROGRESS_STATUS_COLORS[status] }]}
            />
          </View>
        )}
        <View
          style={[
            styles.bubble,
            { borderColor: PROGRESS_STATUS_BACKGROUND_COLORS[status], backgroundColor: PROGRESS_STATUS_COLORS[status] },
          ]}
        >
          <MaterialIcons name={MARKS[status].icon} size={Metrics.icons.tiny} color={MARKS[status].color} />
        </View>
        <Text style={styles.label}>{label}</Text>
      </View>
    ))}
  </View>
);

/**
 * The link is one column wide and shifted left by half a column, so it runs from the centre of the
 * previous bubble to the centre of this one. Padding of 36 / 2 + 4 = 22 at both ends leaves a gap
 * of 4 beside each bubble, and a top of 36 / 2 - 1 = 17 centres the line of height 2.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: constants.SPACING_XS },
  step: { flex: 1, alignItems: 'center', gap: constants.SPACING_XS },
  link: {
    position: 'absolute',
    top: BUBBLE_SIZE / 2 - 1,
    left: '-50%',
    width: '100%',
    paddingHorizontal: BUBBLE_SIZE / 2 + 4,
  },
  line: { height: 2, backgroundColor: colors['neutral-lighter'] },
  bubble: {
    width: BUBBLE_SIZE,
    height: BUBBLE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 5,
    borderRadius: BUBBLE_SIZE / 2,
  },
  label: { ...fontStyles.bodyXs, color: colors['neutral-darker'] },
});
