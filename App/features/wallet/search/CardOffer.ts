/** A `CreditCardOffer` as the card search shows it. */
export interface CardOffer {
  id?: string;
  name?: string | null;
  status?: string | null;
  details?: { legacyId?: number; imageSourceLarge?: string | null } | null;
  institution?: { id: string } | null;
  product?: { id: string } | null;
}
