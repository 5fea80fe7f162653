/*
 * Describes the props of each card template: the handlers that all cards share, plus the fields
 * that the server sends for that card. CardProps adds a title and a button to TemplateProps, and
 * cards without them build on TemplateProps directly. Field names mostly keep the server's snake
 * case. The file holds types only, so nothing here checks the data at run time.
 */
import type { ALERT_TEMPLATE_CATEGORIES, ALERT_TEMPLATE_TYPE, PROFILE_TYPES } from './constants';
import type {
  ActionPropType,
  AdditionalInformationPropType,
  CallToAction,
  CanonicalSubtypesPropType,
  CarouselItemPropType,
  CreditScorePropType,
  CreditScoreSimulationResultPropTypes,
  FormInputField,
  ImagePropType,
  ListItemPropTypes,
  ProductUnlockRewardsPropTypes,
  ProgressItemPropType,
  Sent,
  UniversalPropTypes,
} from './records';

export interface TemplateProps<Fields = unknown> extends UniversalPropTypes {
  /**
   * The object itself is required, but each field in it may be missing or null. Sent reaches one
   * level deep, so nested records need their own Sent to be as lenient.
   */
  templateFields: Sent<Fields>;
}

/** Most cards have a title and a button. */
type CardProps<Fields> = TemplateProps<CallToAction & { title: string } & Fields>;

/**
 * Shared by the progress and the setup card, so a change here reaches both.
 */
interface Goal {
  goal_type: string;
  goal_subtype: string;
  goal_name: string;
  goal_id: string;
}

/**
 * Shared by the profile completion card and the item type near the end, which add different fields
 * to it.
 */
interface ProfileCompletionItem {
  body: string;
  image: ImagePropType;
  profile_type: keyof typeof PROFILE_TYPES;
}

export type AlertTemplatePropTypes = CardProps<{
  body: string;
  /**
   * The type accepts the keys of the constant, not its values; the same holds for alert_type and
   * profile_type.
   */
  alert_category: keyof typeof ALERT_TEMPLATE_CATEGORIES;
  alert_type: keyof typeof ALERT_TEMPLATE_TYPE;
  /**
   * Has the shape of the payload in ActionReport, so it can be passed on with the primary action.
   */
  primary_action_payload: Record<string, unknown>;
}>;
export type AnnouncementTemplatePropTypes = CardProps<{ emoji: string; body: string }>;
export type BasicTemplatePropTypes = CardProps<{
  image: ImagePropType;
  legal_information: AdditionalInformationPropType;
  additional_information: AdditionalInformationPropType;
}>;
/**
 * The list may be missing, but an entry isn't wrapped in Sent, so its id and name are typed as
 * present.
 */
export type BillsharkSetupTemplatePropTypes = CardProps<{ billers: { id: string | number; name: string }[] }>;
/**
 * Here the bill is wrapped in Sent, so its status needs a check even when the bill is there.
 */
export type BillsharkStatusTemplatePropTypes = CardProps<{ thumbnail: ImagePropType; bill: Sent<{ status: string }> }>;
export type CarouselTemplatePropTypes = CardProps<{ items: CarouselItemPropType[] }>;
export type CreditScoreGaugeTemplatePropTypes = CardProps<{
  credit_score: CreditScorePropType;
  credit_score_delta_7_day: number;
  credit_score_delta_30_day: number;
}>;
export type CreditScoreSimulationTemplatePropTypes = CardProps<{
  additional_information: AdditionalInformationPropType;
  credit_score_simulation_result: CreditScoreSimulationResultPropTypes;
}>;
/**
 * Has neither title nor button, unlike the success card, which has the same body and image.
 */
export type EmptyStateTemplatePropTypes = TemplateProps<{ body: string; image: ImagePropType }>;
/**
 * Each field has a required key, while its other properties may be missing, so a reader needs a
 * fallback for them.
 */
export type FormInputTemplatePropTypes = CardProps<{ free_money_label: string; form_input_fields: FormInputField[] }>;
/**
 * Carries the numbers that goalProgress.ts works on, but under other names: target_period_contrib
 * here is goalTargetPeriodContrib there. The fields must be mapped one by one, since a
 * GoalProgress has no snake case names.
 */
export type GoalProgressTemplatePropTypes = TemplateProps<
  Goal & {
    period_type: string;
    target_period_contrib: number;
    current_period_progress: number;
    /**
     * The three values matter for credit goals; other goals are measured by the two period amounts
     * above.
     */
    starting_value: number;
    current_value: number;
    target_value: number;
  }
>;
/**
 * Adds the subtypes to choose from, each with an identifier and a name that may both be missing.
 */
export type GoalSetupTemplatePropTypes = TemplateProps<Goal & { goal_canonical_subtypes: CanonicalSubtypesPropType[] }>;
export type ListTemplatePropTypes = CardProps<{ items: ListItemPropTypes[] }>;
export type MonthlySpendingTemplatePropTypes = CardProps<{
  /**
   * Both records map a date string to an amount. The type doesn't fix the date format or promise
   * an entry for each day, so a lookup can come back empty.
   */
  current_month_spending_by_date: Record<string, number>;
  previous_month_spending_by_date: Record<string, number>;
  last_updated_date: string;
}>;
export type ProductUnlockTemplatePropTypes = CardProps<{
  body: string;
  icon_label: string;
  icon: ImagePropType;
  rewards: ProductUnlockRewardsPropTypes;
}>;
export type ProgressListTemplatePropTypes = CardProps<{ items: ProgressItemPropType[] }>;
/**
 * Combines the shared item with the usual title and button.
 */
export type ProfileCompletionTemplatePropTypes = CardProps<
  ProfileCompletionItem & { additional_information: AdditionalInformationPropType }
>;
export type SuccessStateTemplatePropTypes = CardProps<{ body: string; image: ImagePropType }>;

// Cards that the server knows and no component draws.

/** @public */
export type DataValidationTemplatePropTypes = CardProps<{
  /**
   * Each institution is wrapped in Sent, so an entry may lack its name, id or queryParam.
   */
  institutions: Sent<{ name: string; id: string; queryParam: string }>[];
  selectedInstitution: string;
}>;
/** @public */
export type BankBalanceTemplatePropTypes = CardProps<{
  banks_placeholder: string;
  input_placeholder: string;
  selected_bank: string;
  bank_account_balance: number;
  /**
   * The entries are untyped and must be narrowed before use.
   */
  banks: unknown[];
}>;
/** @public */
export type AppTemplatePropTypes = TemplateProps<{
  title: string;
  body: string;
  /**
   * The button's fields are in camel case here, so this type can't build on CardProps, which
   * brings the snake case ones.
   */
  primaryCta: string;
  primaryAction: ActionPropType;
  additional_information: AdditionalInformationPropType;
}>;
/** @public */
export type ProfileCompletionItemTemplatePropTypes = TemplateProps<
  ProfileCompletionItem & { primary_action: ActionPropType }
>;
/** @public */
export type ProfileCompletionListTemplatePropTypes = TemplateProps<{
  title: string;
  /**
   * An entry is a full set of template props, with its own templateFields and handler, not just
   * the fields of an item.
   */
  items: ProfileCompletionItemTemplatePropTypes[];
}>;
