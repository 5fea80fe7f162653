/*
 * Answers questions about the member's credit score and credit factors from the whole state.
 * Selectors written for the identity slice are lifted with `makeStateToIdentitySelector`, while
 * inquiries and tips are looked up in the facts that `factorySelectors` reads. The `make`
 * functions return plain functions of state and props without a cache, so each call searches the
 * facts again.
 */
import { isActive } from 'auth-tools/selectors';
import { createSelector } from 'reselect';
import { AVERAGE, POOR } from '@/constants/credit';
import { PAGE_STATES } from '@/constants/identity';
import { t } from '@/i18n';
import { factorySelectors } from '../factory/selectors';
import type { RootState } from '../state';
import * as identity from './identity';
import { makeStateToIdentitySelector } from './makeStateToIdentitySelector';

export const getCreditScore = makeStateToIdentitySelector(identity.getCreditScore);
export const getCreditScoreCategory = makeStateToIdentitySelector(identity.getCreditScoreCategory);
export const getIsPoorOrAverageCreditScore = (state: RootState) => {
  const category = getCreditScoreCategory(state);
  // A member without a score has the category null and so counts as neither poor nor average.
  return category === POOR || category === AVERAGE;
};
/** The server's own band of the score. */
export const getCreditScoreBand = (state: RootState) =>
  state.identity.profiles.tu_credit_report_profile?.vantage_score_3_bucket;

export const getIsTUActiveFromIdentity = makeStateToIdentitySelector(isActive);
export const getIsTUBlocked = makeStateToIdentitySelector(identity.getIsTUBlocked);

/**
 * A blocked member gets the real title just as an active one does; the title for a sample score is
 * left to those who are neither.
 */
export const getCreditScoreProfileTitle = (state: RootState) =>
  t(getIsTUActiveFromIdentity(state) || getIsTUBlocked(state) ? 'creditScreenTitle' : 'sampleCreditScore');
/**
 * Memoized because it builds an object, which stays the same until the active flag flips.
 */
export const getCreditScoreProfileViewEventProps = createSelector([getIsTUActiveFromIdentity], (isTUActive) => ({
  pageState: isTUActive ? PAGE_STATES.CONNECTED : PAGE_STATES.EMPTY,
}));

// One inquiry or tip of the credit facts, by the key that a screen was opened with

export const makeGetInquiryByKey =
  () =>
  (state: RootState, { inquiryKey }: { inquiryKey: string }) =>
    factorySelectors
      .getAllCreditFactorsFact(state)
      ?.recent_inquiries?.inquiry_sections?.flatMap(({ inquiries = [] }) => inquiries)
      .find((inquiry) => inquiry.composite_key === inquiryKey);

export const getAllCreditFactorTipsFact = (state: RootState) =>
  factorySelectors.getAllCreditFactorTipsFact(state) ?? null;

interface TipProps {
  tipKey: string;
}

/**
 * When a key occurs under several factors, the last one wins: with { a: [{ key: 'x' }], b: [{ key:
 * 'x' }] } and the key 'x' both entries pass the filter and `at(-1)` picks the one of b. Without
 * facts or without a match the result is undefined.
 */
const findFactorOfTip = (state: RootState, { tipKey }: TipProps) =>
  Object.entries(getAllCreditFactorTipsFact(state) ?? {})
    .filter(([, tips]) => tips.some(({ key }) => key === tipKey))
    .at(-1);

export const makeGetCreditFactorForTip = () => (state: RootState, props: TipProps) =>
  findFactorOfTip(state, props)?.[0];
/** Its place in the list of its factor. */
export const makeGetCreditFactorTipIndex = () => (state: RootState, props: TipProps) =>
  findFactorOfTip(state, props)?.[1].findIndex(({ key }) => key === props.tipKey) ?? -1;
/**
 * Takes the first match over all factors, whereas the factor lookup takes the last; the two agree
 * as long as a key occurs under one factor only.
 */
export const makeGetCreditFactorTipByKey =
  () =>
  (state: RootState, { tipKey }: TipProps) => {
    const factors = getAllCreditFactorTipsFact(state);
    // Missing facts are passed on as null, while a key that isn't found gives undefined.
    return (
      factors &&
      Object.values(factors)
        .flat()
        .find(({ key }) => key === tipKey)
    );
  };
