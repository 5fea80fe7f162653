import type { AllCreditCardOfferFieldsFragmentFragment } from '@/graphql/generated/operations';

/** Throughout the comparison a card is known by its legacy id. */
export type ComparedCard = AllCreditCardOfferFieldsFragmentFragment;

export const isPrimaryCard = (offer: ComparedCard | null | undefined, legacyId: number | undefined) =>
  offer?.details?.legacyId === legacyId;
