/*
 * Turns the codes stored for a mortgage lender into texts for display. Each function reads through
 * a mortgages selector and looks the codes up in a label table; a value that is not a list gives
 * an empty list.
 */
import { toSentenceCase } from '@/formatters/letterCase';
import {
  MORTGAGES_FEATURED_LOAN_ATTRIBUTES_TO_LABELS,
  MORTGAGES_LOAN_PRODUCT_LABELS,
  MORTGAGES_LOAN_TYPE_LABELS,
} from '../entityConstants';
import { mortgages } from './mortgages';
import type { Entity } from './read';

/** A code without a label leaves a gap in the list. */
const toLabels = (codes: unknown, labels: Partial<Record<string, string>>) =>
  Array.isArray(codes) ? codes.map((code) => labels[code]) : [];

/** @public */
export const getLoanProductLabels = (entity: Entity) =>
  toLabels(mortgages.getLoanProducts(entity), MORTGAGES_LOAN_PRODUCT_LABELS);

/** @public */
export const getLoanTypeLabels = (entity: Entity) =>
  toLabels(mortgages.getLoanTypes(entity), MORTGAGES_LOAN_TYPE_LABELS);

/** What the lender features, else all that it offers. */
export const getLoanTypeAndProductLabels = (entity: Entity) => {
  const featured = mortgages.getFeaturedLoanAttributes(entity);
  // An empty featured list is still truthy, so it gives no labels at all and does not fall through
  // to the types and products.
  if (featured) return toLabels(featured, MORTGAGES_FEATURED_LOAN_ATTRIBUTES_TO_LABELS);
  return [...getLoanTypeLabels(entity), ...getLoanProductLabels(entity)];
};

/** @public */
export const getCoverageAreaLabel = (entity: Entity) => {
  const area = mortgages.getNationalOrRegional(entity);
  return area ? toSentenceCase(String(area)) : area;
};
