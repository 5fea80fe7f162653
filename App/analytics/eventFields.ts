import type { Payload } from './createAnalytics';

type Attributes = { additional_attributes?: Payload };

type Impression = Attributes & {
  entity_name?: string;
  impression_id?: string;
  parent_impression_id?: string;
  navigation_id?: string;
};

export type Interaction = Attributes & {
  /** What the member touched; the id of its impression says the same. */
  entity_name?: string;
  impression_id?: string;
  navigation_id?: string;
  interaction_id?: string;
  action: 'select' | 'open' | 'close' | 'expand' | 'collapse' | 'toggle' | 'navigate' | 'browse' | 'cancel' | 'confirm';
  interaction_type: 'press' | 'swipe' | 'long_press';
};

type FormEvent = { form_name: string };

type FieldUpdate = Attributes & {
  form_name: string;
  form_field_type?: string;
  value_s?: string | null;
  value_i?: number | null;
  value_b?: boolean | null;
  was_prefilled?: boolean;
  is_valid?: boolean;
  validation_failure_message?: string | null;
  invalid_field_value?: string | null;
  update_type?: string;
};

type EnrollmentChange = Attributes & {
  feature_name: string;
  enrollment_change_type: 'enroll' | 'unenroll' | 'increase_enrollment' | 'decrease_enrollment' | 'neutral_enrollment';
};

type Navigated = { url: string; native_legacy_url: string; viewport_width: number; viewport_height: number };

/** What an event says about itself, by its type. Where only the caller knows the type, it may be anything. */
type EventFields<Type extends string> = Type extends 'user_navigated'
  ? Navigated
  : Type extends 'form_cancelled' | 'form_submitted'
    ? FormEvent
    : Type extends `${string}_impression`
      ? Impression
      : Type extends `${string}_interacted`
        ? Interaction
        : Type extends `${string}_enrollment_changed`
          ? EnrollmentChange
          : Type extends `${string}_updated`
            ? FieldUpdate
            : Payload;

/** What follows the type in `analytics.track`. */
export type EventArguments<Type extends string> =
  Record<never, never> extends EventFields<Type> ? [fields?: EventFields<Type>] : [fields: EventFields<Type>];
