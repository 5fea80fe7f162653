/*
 * Draws an invitation to a goal with an amount field, a picker of subtypes or no question, as the
 * goal's type and subtype decide. The answer lives in this component's state and is reported only
 * on submission, by the Continue button or a tap on the card. The submit handler is built anew at
 * each render, so it carries the latest answer along with the goal's own fields.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { GOAL_SUBTYPES } from '@/sdk/identity/vocabulary';
import { CardContainer } from '../components/CardContainer';
import { CardFooter } from '../components/CardFooter';
import { GoalTitle } from '../components/CardTitle';
import { VerticalSpacerView } from '../components/VerticalSpacerView';
import { CARD_ACTION_TYPES, NAVIGATION_TARGETS } from '../constants';
import { CardPicker } from '../inputs/CardPicker';
import type { InputValue } from '../inputs/CardTextInput';
import { CardCurrencyInput } from '../inputs/formattedInputs';
import { reportOnPress } from '../reportOnPress';
import { formStyles } from '../styles';
import type { GoalSetupTemplatePropTypes } from '../templateProps';
import {
  getCardActionFieldType,
  getGoalCardImageSource,
  getGoalQuestionPrompt,
  getGoalSetupTitle,
  getToolTip,
} from './goalAttributes';
import { GOAL_ACTION_FIELD_TYPES } from './goalVocabulary';

const SET_UP_GOAL = { type: CARD_ACTION_TYPES.NAVIGATION, target: NAVIGATION_TARGETS.GOAL_SETUP };

/** Invites the member to a goal, with one question at most. */
export function GoalSetupTemplate({ templateFields, handleCardAction, onFocusCard }: GoalSetupTemplatePropTypes) {
  const { goal_type, goal_subtype, goal_name, goal_id, goal_canonical_subtypes } = templateFields;
  // Empty until the member answers, and submitted like that if they don't. Only one of the two
  // inputs is drawn at a time, and each writes its own key.
  const [formData, setFormData] = useState<{ target_value?: InputValue; goal_subtype?: string }>({});
  // A credit goal gives undefined and a home goal AUTOCOMPLETE. Neither matches a branch below, so
  // those cards have just the title and the button.
  const fieldType = getCardActionFieldType(goal_type, goal_subtype);
  // Only the title and the prompt use this fallback; the picture, the tooltip, the kind of input
  // and the payload keep the subtype as the server sent it.
  const subtypeOfTexts = goal_subtype || GOAL_SUBTYPES.GENERIC;
  const prompt = getGoalQuestionPrompt(goal_type, subtypeOfTexts);
  // The identifier serves as both id and value, so picking { identifier: 'CAR', name: 'Car' }
  // stores CAR and shows Car. A missing list gives a picker without options.
  const options = (goal_canonical_subtypes ?? []).map(({ identifier, name }) => ({
    id: identifier ?? '',
    label: name ?? '',
    value: identifier ?? '',
  }));
  // The goalSubtype here is the card's own, while a picked one travels inside formData. Typing
  // $1,500 for goal 7 sends goalId '7' and formData { target_value: 1500 }.
  const submitForm = reportOnPress(handleCardAction, SET_UP_GOAL, {
    goalType: goal_type,
    goalSubtype: goal_subtype,
    goalName: goal_name,
    goalId: goal_id,
    goalCanonicalSubtypes: goal_canonical_subtypes,
    formData,
  });

  return (
    <CardContainer onPress={submitForm}>
      <GoalTitle
        title={getGoalSetupTitle(goal_type, subtypeOfTexts)}
        imageSource={getGoalCardImageSource(goal_type, goal_subtype)}
      />
      <View style={formStyles.formContainer}>
        {fieldType === GOAL_ACTION_FIELD_TYPES.INPUT && (
          <CardCurrencyInput
            placeholder={prompt}
            toolTip={getToolTip(goal_type, goal_subtype)}
            onChangeInputText={(amount) => setFormData({ ...formData, target_value: amount })}
            onFocusCard={onFocusCard}
          />
        )}
        {fieldType === GOAL_ACTION_FIELD_TYPES.PICKER && (
          <CardPicker
            placeholder={prompt}
            options={options}
            selectedOption={formData.goal_subtype}
            text={options.find(({ value }) => value === formData.goal_subtype)?.label}
            onValueChange={(identifier) => setFormData({ ...formData, goal_subtype: identifier })}
            onFocus={onFocusCard}
          />
        )}
      </View>
      <VerticalSpacerView spacingSize="SPACING_XL" />
      <CardFooter primaryCta="Continue" onPressPrimaryCta={submitForm} />
    </CardContainer>
  );
}
