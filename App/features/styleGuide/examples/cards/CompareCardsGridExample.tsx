/*
 * Shows the grid that compares one card with three others. The credit score of 143 lies below the
 * minFico of all four cards.
 */
import { CompareCardsGrid } from '@/features/marketplace/compare/CompareCardsGrid';
import { doNothing } from '../doNothing';
import { CARDS_TO_COMPARE, PRIMARY_CARD } from './comparedCards';

export const CompareCardsGridExample = () => (
  <CompareCardsGrid
    primaryCard={PRIMARY_CARD}
    cardsToCompare={CARDS_TO_COMPARE}
    creditScore={143}
    onViewAnotherCard={doNothing}
  />
);
CompareCardsGridExample.displayName = 'CompareCardsGrid';
