import { isRecord } from '@/boot/errors/readPath';

/** Adds the fields to the target, also inside nested records. A field without a value removes that of the target. */
export const mergeInto = (target: Record<string, unknown>, fields: object) => {
  for (const [key, value] of Object.entries(fields)) {
    const old = target[key];
    if (value === undefined) delete target[key];
    else if (isRecord(value) && isRecord(old)) mergeInto(old, value);
    else target[key] = value;
  }
};
