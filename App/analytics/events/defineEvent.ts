import type { FLEX_EVENT_TYPES } from '@/constants/analytics';
import type { ValueOf } from '@/constants/ValueOf';

/** What a property may hold. */
export const AmplitudePropConfigTypes = {
  STRING: 'string',
  NUMBER: 'number',
  STRING_OR_NUMBER: 'string_or_number',
  BOOLEAN: 'boolean',
  ARRAY: 'array',
  OBJECT: 'object',
} as const;

export type PropType = ValueOf<typeof AmplitudePropConfigTypes>;

interface EventPropConfig {
  /** A type, or the list of allowed values. */
  propType: PropType | readonly unknown[];
  isRequired: boolean;
}

export type EventPropConfigs = Readonly<Record<string, EventPropConfig>>;

export interface EventDefinition {
  /** For us: it is sent nowhere. */
  description: string;
  eventPropConfigs: EventPropConfigs;
  /** Makes it an event of the flexible kind. None is, for now. */
  flexEventType?: keyof typeof FLEX_EVENT_TYPES;
}

/** A type, or a table or list of the allowed values. */
type Allowed = PropType | object;

const prop = (allowed: Allowed, isRequired: boolean): EventPropConfig => ({
  propType: typeof allowed === 'string' ? allowed : Object.values(allowed),
  isRequired,
});

export const required = (allowed: Allowed) => prop(allowed, true);
export const optional = (allowed: Allowed) => prop(allowed, false);

/** Several properties of one kind. */
export const each = (config: EventPropConfig, ...names: string[]): EventPropConfigs =>
  Object.fromEntries(names.map((name) => [name, config]));

export const event = (description: string, eventPropConfigs: EventPropConfigs = {}): EventDefinition => ({
  description,
  eventPropConfigs,
});
