/*
 * Compares the properties of an event with its configs and logs a warning for each mismatch. It
 * walks the configs and not the properties, so a property that no config names goes unmentioned.
 */
import { createNamedLogger } from '@/boot/logging';
import { isRecord } from '@/boot/readPath';
import type { EventPropConfigs, PropType } from '../events/defineEvent';

const logger = createNamedLogger('prop-configs');

const CHECKS: Record<PropType, (value: unknown) => boolean> = {
  string: (value) => typeof value === 'string',
  // NaN passes too, as its type is "number".
  number: (value) => typeof value === 'number',
  string_or_number: (value) => typeof value === 'string' || typeof value === 'number',
  boolean: (value) => typeof value === 'boolean',
  array: Array.isArray,
  object: isRecord,
};

/** Warns of properties that an event doesn't have like this. It is sent all the same. */
export const checkProps = (props: Readonly<Record<string, unknown>>, configs: EventPropConfigs, eventName: string) => {
  for (const [name, { propType, isRequired }] of Object.entries(configs)) {
    const value = props[name];
    // Null and undefined count as absent, while 0, false and '' are values and get checked.
    if (value == null) {
      if (isRequired) logger.warn(`${eventName} lacks "${name}"`);
      continue;
    }
    // A list is matched by identity, so an object in it matches only itself.
    const isAllowed = typeof propType === 'string' ? CHECKS[propType](value) : propType.includes(value);
    if (!isAllowed) logger.warn(`${eventName} has a wrong "${name}", expected: ${propType}`);
  }
};
