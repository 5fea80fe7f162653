/*
 * Finds the offer, product or institution that an entity stands for. The climb goes only upwards,
 * from offer to product to institution, so an institution yields no product. `ofProduct` and
 * `ofInstitution` make a selector read from that level.
 */
import { ENTITY_TYPES, PRODUCT_TYPES } from '../entityConstants';
import type { Entity, Selector } from './read';

/** The content service's old record of a mortgage lender. @public */
export const isLegacyHomeownershipEntity = (entity: Entity) => entity?.type === 'qh_lender';

export const getProductType = (entity: Entity) =>
  isLegacyHomeownershipEntity(entity) ? PRODUCT_TYPES.MORTGAGES : entity?.product_type;

/**
 * An old lender record without an entity type counts as a product, so `getProduct` returns the
 * record itself.
 */
export const getEntityType = (entity: Entity) =>
  !entity?.entity_type && isLegacyHomeownershipEntity(entity) ? ENTITY_TYPES.PRODUCTS : entity?.entity_type;

export const getId = (entity: Entity) => entity?.id;

export const getOffer = (entity: Entity) => (getEntityType(entity) === ENTITY_TYPES.OFFERS ? entity : undefined);

export const getProduct = (entity: Entity) =>
  getEntityType(entity) === ENTITY_TYPES.PRODUCTS ? entity : getOffer(entity)?.product;

/** @public */
export const getInstitution = (entity: Entity) =>
  getEntityType(entity) === ENTITY_TYPES.INSTITUTIONS ? entity : getProduct(entity)?.institution;

export const getCanonicalInstitutionType = (entity: Entity) => getInstitution(entity)?.type;

export const ofProduct =
  (select: Selector): Selector =>
  (entity) =>
    select(getProduct(entity));

export const ofInstitution =
  (select: Selector): Selector =>
  (entity) =>
    select(getInstitution(entity));
