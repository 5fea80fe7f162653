/*
 * Holds the fixed texts, colors and pictures of goals, keyed by goal type and, for savings goals,
 * by subtype. Most tables have the GoalTable shape, so one lookup can serve them all. The keys
 * come from the shared identity vocabulary, which keeps them equal to the types and subtypes used
 * elsewhere. Picture tables are built once at load from the configured image host.
 */
import { apiConfig } from '@/sdk/apiConfig';
import { GOAL_SUBTYPES, GOAL_TYPES } from '@/sdk/identity/vocabulary';
import { CREAM_PINK, HONEY_GOLD, NORI_GREEN, RAINY_BLUE, SALMON, TWILIGHT_BLUE } from './palette';

const { SAVINGS_GOAL, DEBT_GOAL, HOME_GOAL, RETIREMENT_GOAL, CREDIT_GOAL } = GOAL_TYPES;
const { EMERGENCY_FUND, HOME, CAR, VACATION, WEDDING, GENERIC } = GOAL_SUBTYPES;

/**
 * GoalTable derives its keys from the element type of this array, so a new goal type becomes a
 * permitted key there by itself.
 */
export const GOAL_TYPES_ENUM = Object.values(GOAL_TYPES);
export const GOAL_SUBTYPES_ENUM = Object.values(GOAL_SUBTYPES);

export const GOAL_ACTION_FIELD_TYPES = { INPUT: 'input', PICKER: 'picker', AUTOCOMPLETE: 'autocomplete' } as const;
/**
 * The values are field names of GoalPicture and have to change together with them.
 */
export const GOAL_IMAGE_PLATFORMS = { WEB: 'url', MOBILE: 'mobileUrl' } as const;
export const GOAL_IMAGE_TYPES = { TRANSPARENT: 'transparent', CIRCLE: 'circle' } as const;

/** A value per goal type; savings goals have one per subtype, and "DEFAULT" for the others. */
export type GoalTable<Value> = { [SAVINGS_GOAL]: Partial<Record<string, Value>> } & {
  /**
   * These entries are optional, so a table may leave out a goal type, as the placeholders do for
   * credit goals, and readers must expect undefined.
   */
  [Type in Exclude<(typeof GOAL_TYPES_ENUM)[number], typeof SAVINGS_GOAL>]?: Value;
};

/**
 * Emergency funds have their own title; the other savings subtypes share DEFAULT.
 */
export const GOAL_SETUP_TITLES: GoalTable<string> = {
  [DEBT_GOAL]: 'Kickstarting your debt goal only takes a moment.',
  [CREDIT_GOAL]: 'Ready to level up your credit score?',
  [SAVINGS_GOAL]: {
    [EMERGENCY_FUND]: "Let's get your emergency fund rolling.",
    DEFAULT: "Want it? Let's make a plan to save for it.",
  },
  [HOME_GOAL]: 'Future home, here we come. Tell us more about it.',
  [RETIREMENT_GOAL]: 'Take the right steps to retire well. Tell us more about you.',
};

/**
 * Asked for the subtypes that still need a purpose or name. An emergency fund isn't listed below
 * and so falls under DEFAULT, which asks for the amount.
 */
const WHAT_FOR = 'What are you saving for?';

export const GOAL_QUESTION_PROMPTS: GoalTable<string> = {
  [DEBT_GOAL]: 'How much debt do you have?',
  [SAVINGS_GOAL]: {
    [GENERIC]: WHAT_FOR,
    [HOME]: WHAT_FOR,
    [CAR]: WHAT_FOR,
    [VACATION]: WHAT_FOR,
    [WEDDING]: WHAT_FOR,
    DEFAULT: 'How much do you want to save?',
  },
  [RETIREMENT_GOAL]: 'What is your annual pre-tax income?',
  [CREDIT_GOAL]:
    'Building a good credit score can improve your financial situation and get you what you want in your life.',
  [HOME_GOAL]: 'Where are you looking to buy?',
};

/**
 * Credit goals have no entry. For savings goals the text follows the kind of answer: an emergency
 * fund takes an amount, the others a choice from a list.
 */
export const GOAL_PLACEHOLDERS: GoalTable<string> = {
  [DEBT_GOAL]: 'Enter an amount',
  [SAVINGS_GOAL]: { [EMERGENCY_FUND]: 'Enter an amount', DEFAULT: 'Select an option' },
  [RETIREMENT_GOAL]: 'Enter an amount',
  [HOME_GOAL]: 'City, state or ZIP',
};

/**
 * Words to put inside a sentence, as in "your monthly car goal". This is a flat table by subtype,
 * not a GoalTable. Emergency funds have no entry, so goalProgress.ts writes their words out
 * itself.
 */
export const GOAL_SAVINGS_TEXT = {
  [HOME]: 'home',
  [CAR]: 'car',
  [VACATION]: 'vacation',
  [WEDDING]: 'wedding',
  [GENERIC]: '',
  DEFAULT: '',
};

export const GOAL_COLORS: GoalTable<string> = {
  [DEBT_GOAL]: TWILIGHT_BLUE,
  [SAVINGS_GOAL]: { [EMERGENCY_FUND]: RAINY_BLUE, DEFAULT: HONEY_GOLD },
  [CREDIT_GOAL]: CREAM_PINK,
  [RETIREMENT_GOAL]: SALMON,
  [HOME_GOAL]: NORI_GREEN,
};

/**
 * The url is optional because the circle pictures come with a mobileUrl only.
 */
interface GoalPicture {
  alt: string;
  url?: string;
  mobileUrl: string;
}

const FOLDER = `${apiConfig.API.BASE_URLS.IMAGES}/cdn/nodeapp/my-quillhaven/flows`;

/**
 * Keeps alt texts and file names in one place, while locate decides the folder and format. Both
 * picture sets therefore cover the same goals and subtypes.
 */
const listPictures = (locate: (name: string) => Omit<GoalPicture, 'alt'>): GoalTable<GoalPicture> => ({
  [DEBT_GOAL]: { alt: 'Mountain', ...locate('reduce_debt') },
  [SAVINGS_GOAL]: {
    [EMERGENCY_FUND]: { alt: 'Umbrella', ...locate('emergency_fund') },
    DEFAULT: { alt: 'Coins', ...locate('save_for_anything') },
  },
  [CREDIT_GOAL]: { alt: 'Building blocks', ...locate('build_credit') },
  [HOME_GOAL]: { alt: 'House', ...locate('save_for_a_home') },
  [RETIREMENT_GOAL]: { alt: 'Plants', ...locate('investing_for_retirement') },
});

/** @public */
export const GOAL_IMAGES_TRANSPARENT = listPictures((name) => {
  // File names end in "_2" except for the home picture: reduce_debt becomes reduce_debt_2,
  // save_for_a_home stays as it is. The web gets the SVG and mobile the PNG of the same path.
  const path = `${FOLDER}/transparent/${name}${name === 'save_for_a_home' ? '' : '_2'}`;
  return { url: `${path}.svg`, mobileUrl: `${path}.png` };
});

/** @public */
export const GOAL_IMAGES_CIRCLE = listPictures((name) => ({ mobileUrl: `${FOLDER}/circle/${name}.png` }));

/**
 * Read first by image type, then by goal type, and for savings goals by subtype.
 */
export const GOAL_IMAGES = {
  [GOAL_IMAGE_TYPES.TRANSPARENT]: GOAL_IMAGES_TRANSPARENT,
  [GOAL_IMAGE_TYPES.CIRCLE]: GOAL_IMAGES_CIRCLE,
};
