/*
 * Decides when a value of an offer counts as missing and builds display rows from a table of field
 * definitions. getOverview looks a field up and works out its parts for one offer, but leaves a
 * missing value as it is, so a caller that wants no such rows has to filter them with isAvailable.
 */
import { NOT_AVAILABLE } from '@/constants/marketplace';
import { transformHtmlEntities } from '@/formatters/transformHtmlEntities';
import { t } from '@/i18n';
import type { ProductOverviewInfo, ProductTooltip } from './offerShapes';

export const NONE = t('none');

/** Whether an offer has this value at all. */
export const isAvailable = <Value>(value: Value): value is NonNullable<Value> => !!value && value !== NOT_AVAILABLE;

/**
 * Zero counts as missing too, since isAvailable tests for truthiness.
 */
export const naOrValue = <Value>(value: Value) => (isAvailable(value) ? value : NOT_AVAILABLE);

/**
 * Keeps a zero, unlike naOrValue. The trim removes the blank that a missing unit would leave, so
 * 12 without one is "12".
 */
export const naOrValueUnit = (value: number | typeof NOT_AVAILABLE, unit?: string | null) =>
  value === NOT_AVAILABLE ? value : `${value} ${unit ?? ''}`.trim();

/**
 * An empty list and a missing one both give null, so callers need a single check.
 */
export const getBullets = (bullets?: readonly string[] | null) =>
  bullets?.length ? bullets.map((bullet) => transformHtmlEntities(bullet) ?? '') : null;

type Computed<Offer, Extra, Value> = (offer: Offer, extra?: Extra) => Value;

/** How a row is made of an offer. */
export interface FieldDefinition<Offer, Extra = never> {
  type?: string;
  value: Computed<Offer, Extra, ProductOverviewInfo['value']>;
  label: string | Computed<Offer, Extra, string>;
  tooltip?: ProductTooltip | Computed<Offer, Extra, ProductTooltip | undefined>;
  descriptor?: string | Computed<Offer, Extra, string | undefined>;
}

export const getOverview = <Field extends string, Offer, Extra = never>(
  definitions: Record<Field, FieldDefinition<Offer, Extra>>,
  offer: Offer,
  fieldType: Field,
  extra?: Extra,
): ProductOverviewInfo & { type?: string } => {
  const { type, value, label, tooltip, descriptor } = definitions[fieldType];
  return {
    type,
    value: value(offer, extra),
    label: typeof label === 'function' ? label(offer, extra) : label,
    tooltip: typeof tooltip === 'function' ? tooltip(offer, extra) : tooltip,
    descriptor: typeof descriptor === 'function' ? descriptor(offer, extra) : descriptor,
    fieldType,
  };
};
