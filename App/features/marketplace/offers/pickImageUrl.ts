import type { EntityPlacementImage } from '@/graphql/generated/schema';

/** The size that suits the head of a details screen, or whichever there is. */
export const pickImageUrl = (image?: EntityPlacementImage | null) =>
  image?.sourceMedium || image?.source || image?.sourceLarge || undefined;
