/*
 * Answers what a goal's type and subtype decide: its texts, colour and pictures, the kind of input
 * on its set-up card and the tooltip. Table lookups all go through getGoalAttribute, which matches
 * the names against the known lists before it indexes. They give undefined for an unknown type, so
 * callers must be ready for that.
 */
import { GOAL_SUBTYPES, GOAL_TYPES } from '@/sdk/identity/vocabulary';
import {
  GOAL_ACTION_FIELD_TYPES,
  GOAL_COLORS,
  GOAL_IMAGE_PLATFORMS,
  GOAL_IMAGE_TYPES,
  GOAL_IMAGES,
  GOAL_PLACEHOLDERS,
  GOAL_QUESTION_PROMPTS,
  GOAL_SETUP_TITLES,
  GOAL_SUBTYPES_ENUM,
  GOAL_TYPES_ENUM,
  type GoalTable,
} from './goalVocabulary';

type Name = string | null | undefined;

/**
 * Savings goals have a second level by subtype, with DEFAULT for an unknown or missing one; other
 * types lead straight to their value and ignore the subtype.
 */
export const getGoalAttribute = <Value>(
  table: GoalTable<Value>,
  goalType: Name,
  goalSubtype?: Name,
): Value | undefined => {
  // Finding the name in the list also narrows a loose string to a known type, which TypeScript
  // needs for the index.
  const type = GOAL_TYPES_ENUM.find((known) => known === goalType);
  if (type !== GOAL_TYPES.SAVINGS_GOAL) return type && table[type];
  const subtype = GOAL_SUBTYPES_ENUM.find((known) => known === goalSubtype);
  return (subtype && table[type][subtype]) ?? table[type].DEFAULT;
};

/**
 * Ties the lookup to one table, so the functions below differ only in the table they read.
 */
const lookUpIn = (table: GoalTable<string>) => (goalType: Name, goalSubtype?: Name) =>
  getGoalAttribute(table, goalType, goalSubtype);

export const getGoalColor = lookUpIn(GOAL_COLORS);
/** @public */
export const getGoalPlaceholder = lookUpIn(GOAL_PLACEHOLDERS);
export const getGoalQuestionPrompt = lookUpIn(GOAL_QUESTION_PROMPTS);
export const getGoalSetupTitle = lookUpIn(GOAL_SETUP_TITLES);

/** @public */
export const getGoalImage = (
  goalType: Name,
  goalSubtype?: Name,
  platform: 'url' | 'mobileUrl' = GOAL_IMAGE_PLATFORMS.WEB,
  kind: keyof typeof GOAL_IMAGES = GOAL_IMAGE_TYPES.TRANSPARENT,
) => {
  const picture = getGoalAttribute(GOAL_IMAGES[kind], goalType, goalSubtype);
  return picture && { url: picture[platform], alt: picture.alt };
};

/** The picture beside the title of a goal's card. */
export const getGoalCardImageSource = (goalType: Name, goalSubtype: Name) => {
  // The optional chaining covers a goal without a picture, for which getGoalImage gives undefined.
  const uri = getGoalImage(goalType, goalSubtype, GOAL_IMAGE_PLATFORMS.MOBILE, GOAL_IMAGE_TYPES.CIRCLE)?.url;
  // Not { uri: undefined }, because the title leaves its picture out only when the whole source is
  // undefined.
  return uri ? { uri } : undefined;
};

/**
 * The subtype counts only together with the savings type.
 */
const isEmergencyFund = (goalType: Name, goalSubtype: Name) =>
  goalType === GOAL_TYPES.SAVINGS_GOAL && goalSubtype === GOAL_SUBTYPES.EMERGENCY_FUND;

/** How the set-up card asks its question. A credit goal has none. */
export const getCardActionFieldType = (goalType: Name, goalSubtype?: Name) => {
  switch (goalType) {
    case GOAL_TYPES.CREDIT_GOAL:
      return undefined;
    case GOAL_TYPES.HOME_GOAL:
      return GOAL_ACTION_FIELD_TYPES.AUTOCOMPLETE;
    case GOAL_TYPES.DEBT_GOAL:
    case GOAL_TYPES.RETIREMENT_GOAL:
      return GOAL_ACTION_FIELD_TYPES.INPUT;
    // Takes in savings goals and also unknown or missing types. A savings goal for an emergency
    // fund asks for an amount; the rest get the picker.
    default:
      return isEmergencyFund(goalType, goalSubtype) ? GOAL_ACTION_FIELD_TYPES.INPUT : GOAL_ACTION_FIELD_TYPES.PICKER;
  }
};

export const getToolTip = (goalType: Name, goalSubtype?: Name) =>
  isEmergencyFund(goalType, goalSubtype)
    ? 'Our experts recommend saving 3 months of expenses, but any amount is a great start.'
    : undefined;
