/*
 * Names an entity and picks its picture for several product types, moving on to the next source
 * while a value is empty.
 */
import { IMAGE_SIZES } from '../entityConstants';
import { at, detail, type Entity, firstFilled } from './read';

export const getNameWithFallbacks = firstFilled(at('name'), at('product.name'), at('product.institution.name'));

/** The picture of that size, else the largest there is. */
export const getImageBySize = (entity: Entity, size?: string) => {
  // Dropping an absent size avoids a lookup of `image_source_undefined`.
  const sizes = [size, IMAGE_SIZES.LARGE, IMAGE_SIZES.MEDIUM].filter(Boolean);
  return firstFilled(...sizes.map((name) => detail(`image_source_${name}`)), detail('image_source'))(entity);
};

/** @public */
export const getAdditionalData = (entity: Entity) => entity?.additional_data;
