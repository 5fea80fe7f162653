import type { Rekeyed } from './transUnion/fieldMaps';

/** @public */
export { mergeDeep } from '@/boot/mergeDeep';
/** @public */
export { isPlainRecord } from '@/boot/readPath';
/** @public */
export { createMoneyFormatterHashKey, formatMoney, formatters } from '@/formatters/formatMoney';
/** @public */
export { camelCase, pascalCase, snakeCase, toSentenceCase, toTitleCase } from '@/formatters/letterCase';

/** Says what becomes of a key: a new name, a new name and the keys inside its value, or null to drop it. */
interface KeyMap {
  readonly [key: string]: string | readonly [string, KeyMap] | null;
}

const rekey = (value: unknown, keyMap: KeyMap): unknown => {
  if (Array.isArray(value)) return value.map((item) => rekey(item, keyMap));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).flatMap(([key, inner]) => {
      const target = keyMap[key];
      if (target === null) return [];
      if (target === undefined) return [[key, inner]];
      return typeof target === 'string' ? [[target, inner]] : [[target[0], rekey(inner, target[1])]];
    }),
  );
};

/** A record, or a list of them, under other keys. Keys that the map doesn't name stay. */
export const mapKeysDeep = <Source, Map extends KeyMap>(value: Source, keyMap: Map) =>
  rekey(value, keyMap) as Rekeyed<Source, Map>;
