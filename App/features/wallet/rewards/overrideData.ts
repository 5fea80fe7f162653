/*
 * Looks up the wording that certain cards use for a category, for a list of ids, a list of cards
 * or a single card.
 */
import type { CategoryCopyOverride, ReportedCard } from 'play-your-cards-right/ranking';

/** Cards' own words for categories: by legacy id, then by category. */
type OverrideData = Record<string, Partial<Record<string, CategoryCopyOverride | null>>>;

interface Lookup {
  categoryName: string;
  overrideData: OverrideData;
}

/**
 * Goes through the table in its own order, not in that of `cardIds`, and takes the first wording
 * that isn't null or missing; otherwise an empty object.
 */
export const getOverrideDataForCardIds = ({
  categoryName,
  cardIds,
  overrideData,
}: Lookup & { cardIds: readonly string[] }): CategoryCopyOverride =>
  Object.entries(overrideData)
    .filter(([cardId]) => cardIds.includes(cardId))
    .map(([, overrides]) => overrides[categoryName])
    .find(Boolean) ?? {};

/**
 * Ids become strings because the table's keys are strings.
 */
export const getOverrideDataForCards = ({ cardList, ...lookup }: Lookup & { cardList: readonly ReportedCard[] }) =>
  getOverrideDataForCardIds({ ...lookup, cardIds: cardList.map(({ offer }) => String(offer.details?.legacyId)) });

export const getOverrideDataForCardId = ({
  cardId,
  overrideData,
}: Pick<Lookup, 'overrideData'> & { cardId: string | number }): OverrideData[string] | undefined =>
  overrideData[cardId];
