import type { ValueOf } from '@/constants/ValueOf';
import type { CARD_ACTION_TYPES, CARD_TEMPLATE_COMPONENT_VERSIONS, FormInputFieldTypes } from './constants';

/** As the server may send it: any field can be missing, and a card draws with what it got. */
export type Sent<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

export type ImagePropType = Sent<{ url: string; alt: string }>;

export type ActionPropType = Sent<{ type: keyof typeof CARD_ACTION_TYPES; target: string; mobile_target: string }>;

export type AdditionalInformationPropType = Sent<{ title: string; details_text: string; action: ActionPropType }>;

/** The button of a card or of one of its items. */
export interface CallToAction {
  primary_cta: string;
  primary_action: ActionPropType;
}

export type CarouselItemPropType = Sent<CallToAction & { background_image: string; primary_cta_color: string }>;

export type CanonicalSubtypesPropType = Sent<{ identifier: string; name: string }>;

/** @public */
export type productPropType = Sent<
  CallToAction & { image: ImagePropType; name: string; description: string; product_subtype: string }
>;

export type CreditScorePropType = Sent<{ score: number; last_update_date: string; next_update_date: string }>;

export type CreditScoreSimulationResultPropTypes = Sent<{
  simulation_key: string;
  amount: number;
  description: string;
}>;

export type ListItemPropTypes = Sent<{
  heading: string;
  subheading: string;
  primary_text: string;
  primary_subtext: string;
  secondary_text: string;
  icon: ImagePropType;
}>;

export type ProgressItemPropType = Sent<{
  icon: ImagePropType;
  primary_text: string;
  secondary_text: string;
  /** 1 is complete. */
  progress: number;
  progress_color: string;
}>;

export type ProductUnlockRewardsPropTypes = Sent<{ prefix: string; value: string | number; explanation: string }>;

export type FormInputField = { key: string } & Sent<{
  type: keyof typeof FormInputFieldTypes;
  is_required: boolean;
  /** `key` is shown, `value` is sent. */
  picker_options: { key: string; value: string }[];
  placeholder: string;
  tooltip_text: string;
  input_options: Sent<{ min: number; max: number }>;
}>;

/** What a card tells its host about a tap. Cards open nothing themselves. */
export interface ActionReport {
  action: ActionPropType;
  payload?: Record<string, unknown>;
}

/** An input took the focus: where in the list's window its card should come to rest, as a fraction and in points. */
export type OnFocusCard = (viewPosition?: number, viewOffset?: number) => void;

export type ComponentVersion = ValueOf<typeof CARD_TEMPLATE_COMPONENT_VERSIONS>;

export interface UniversalPropTypes {
  handleCardAction: (report: ActionReport) => void;
  onFocusCard?: OnFocusCard;
  templateComponentVersion?: ComponentVersion;
}
