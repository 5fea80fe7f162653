import { isRecord } from '@/boot/errors/readPath';

type Payload = Record<string, unknown>;

/** The fields of both, also inside nested records. The second wins. */
export const mergePayloads = (first: Payload = {}, second: Payload = {}): Payload => {
  const merged = { ...first };
  for (const [name, value] of Object.entries(second)) {
    const own = merged[name];
    merged[name] = isRecord(own) && isRecord(value) ? mergePayloads(own, value) : value;
  }
  return merged;
};
