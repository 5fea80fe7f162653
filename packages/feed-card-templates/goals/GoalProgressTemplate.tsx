/*
 * Draws the card that shows how far a goal has come. The server's fields are gathered into one
 * goal object for the title and the caption, and turned into a percentage for the bar. The bar and
 * its caption depend on shouldShowProgressBar, while the title and the footer are drawn in any
 * case.
 */
import { StyleSheet, Text } from 'react-native';
import { DesignTokens } from '@/theme';
import { CardBody } from '../components/CardBody';
import { CardContainer } from '../components/CardContainer';
import { CardFooter } from '../components/CardFooter';
import { GoalTitle } from '../components/CardTitle';
import { ProgressBar } from '../components/ProgressBar';
import { CARD_ACTION_TYPES, NAVIGATION_TARGETS } from '../constants';
import { reportOnPress } from '../reportOnPress';
import { constants, fontStyles } from '../styles';
import type { GoalProgressTemplatePropTypes } from '../templateProps';
import { getGoalCardImageSource, getGoalColor } from './goalAttributes';
import {
  getGoalProgressBarSubtext,
  getGoalProgressBarValue,
  getGoalProgressTitle,
  shouldShowProgressBar,
} from './goalProgress';

/**
 * The card reads no action from its fields; this one is reported for every goal, and the goal's id
 * in the payload tells which to open.
 */
const SHOW_GOAL = { type: CARD_ACTION_TYPES.NAVIGATION, target: NAVIGATION_TARGETS.GOAL_DETAILS };

export function GoalProgressTemplate({ templateFields: fields, handleCardAction }: GoalProgressTemplatePropTypes) {
  const {
    goal_type,
    goal_subtype,
    target_period_contrib,
    current_period_progress,
    starting_value,
    current_value,
    target_value,
  } = fields;
  // The helpers for the title and the caption take these values as one object with these names,
  // while the two for the bar take them one by one.
  const goal = {
    goalType: goal_type,
    goalSubtype: goal_subtype,
    goalName: fields.goal_name,
    goalTargetPeriodContrib: target_period_contrib,
    goalCurrentPeriodProgress: current_period_progress,
    startingValue: starting_value,
    currentValue: current_value,
    targetValue: target_value,
  };
  // These go by position, so keep the order: the period's target and progress first, then the
  // starting, current and target values.
  const percentage = getGoalProgressBarValue(
    goal_type,
    target_period_contrib,
    current_period_progress,
    starting_value,
    current_value,
    target_value,
  );
  // The card and its footer share this handler, so a tap anywhere reports the same action and
  // goal.
  const onPrimaryCtaPress = reportOnPress(handleCardAction, SHOW_GOAL, { goalId: fields.goal_id });

  return (
    <CardContainer onPress={onPrimaryCtaPress}>
      <GoalTitle title={getGoalProgressTitle(goal)} imageSource={getGoalCardImageSource(goal_type, goal_subtype)} />
      {shouldShowProgressBar(goal_type, starting_value, current_value) && (
        <CardBody style={styles.progress}>
          <ProgressBar
            color={getGoalColor(goal_type, goal_subtype)}
            currentValue={percentage}
            height={constants.SPACING_SMALL}
          />
          <Text style={styles.caption}>{getGoalProgressBarSubtext(goal)}</Text>
        </CardBody>
      )}
      <CardFooter primaryCta="See your goal" onPressPrimaryCta={onPrimaryCtaPress} />
    </CardContainer>
  );
}

const styles = StyleSheet.create({
  progress: { gap: constants.SPACING_XS, marginBottom: constants.SPACING_XL },
  caption: { ...fontStyles.legal, color: DesignTokens.colors['neutral-darker'] },
});
