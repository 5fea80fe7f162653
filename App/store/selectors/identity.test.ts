/*
 * Provides a helper that builds a store from a partial identity slice and returns the full slice,
 * which is what the identity selectors take.
 */
import { createTestStore } from '../createTestStore';
import {
  getCreditScoreCategory,
  getCreditScoreHistory,
  getIsTUBlocked,
  getMortgageCreditScoreBandRange,
  getParsedCreditData,
} from './identity';

const identityWith = (
  slice: Parameters<typeof createTestStore>[0] extends { identity?: infer Slice } | undefined ? Slice : never,
) => createTestStore({ identity: slice }).getState().identity;
