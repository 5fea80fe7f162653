/*
 * Bundles the card ranking package into objects for helpers, hooks, constants and GraphQL
 * documents. The helpers build on each other: group the cards by rate, sort the keys of those
 * groups, then pass both on to get the cards with their sentences. The words found in the card
 * list can supply that last step's category name.
 */
import {
  GetPopularRewardsCardsDocument,
  GetUserCardsDocument,
  PublishViewedPycrExperienceDocument,
} from '@/graphql/generated/operations';
import {
  orderedPlayYourCardsRightCategories,
  playYourCardsRightCategories,
  playYourCardsRightCategoryText,
} from './categories';
import { perksMap } from './perksMap';
import {
  generateCardsMapWithValueStatements,
  getCategoryOverrideDataInCardList,
  getGroupedCardsRateKeysDesc,
  groupCardsByRate,
} from './ranking';
import { useGetPopularCards } from './useGetPopularCards';

/** Which of a member's cards earns the most in a spending category. */

export const utils = {
  generateCardsMapWithValueStatements,
  getCategoryOverrideDataInCardList,
  getGroupedCardsRateKeysDesc,
  groupCardsByRate,
};

export const hooks = { useGetPopularCards };

export const constants = {
  orderedPlayYourCardsRightCategories,
  perksMap,
  playYourCardsRightCategories,
  playYourCardsRightCategoryText,
};

export const queries = {
  CreditCardsByName: GetPopularRewardsCardsDocument,
  GetUserCards: GetUserCardsDocument,
  ViewedPYCRExperienceMutation: PublishViewedPycrExperienceDocument,
};
