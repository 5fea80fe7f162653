import { readPath } from '@/boot/readPath';
import type { MarketplaceEntity } from '../MarketplaceEntity';

export type Entity = MarketplaceEntity | null | undefined;

/** One fact of an entity, as the service stores it. What is missing on the way gives nothing. */
export type Selector = (entity: Entity) => unknown;

/** The default replaces a missing value, never null. */
export const at =
  (path: string, byDefault?: unknown): Selector =>
  (entity) => {
    const value = readPath(entity, path);
    return value === undefined ? byDefault : value;
  };

export const detail = (name: string, byDefault?: unknown) => at(`details.${name}.value`, byDefault);
export const derived = (name: string, byDefault?: unknown) => at(`derived_details.${name}.value`, byDefault);

const firstThat =
  (counts: (value: unknown) => boolean) =>
  (...selectors: Selector[]): Selector =>
  (entity) => {
    const values = selectors.map((select) => select(entity));
    return values.find(counts) ?? (values.some(counts) ? null : values.at(-1));
  };

/** The first value that says something: not null, false, 0 or empty text. Else the last. */
export const firstFilled = firstThat(Boolean);

/** The first value that is there at all, also null. */
export const firstPresent = firstThat((value) => value !== undefined);

/** Null and a missing value stay as they are. */
export const scaled =
  (select: Selector, scale: (value: number) => number): Selector =>
  (entity) => {
    const value = select(entity);
    return value == null ? value : scale(Number(value));
  };

/** "4.5" becomes 4.5; an empty value stays as it is. */
export const decimal =
  (select: Selector): Selector =>
  (entity) => {
    const value = select(entity);
    return value ? Number.parseFloat(String(value)) : value;
  };

/** Every product type explains its stars with the same first sentence. */
export const ratingTooltip = (formula: string) => () =>
  `Quillhaven's ratings are determined by our editorial team. ${formula}`;
