import { createSelector } from 'reselect';
import { factorySelectors } from '../facts/selectors';
import type { RootState } from '../state';

/** One inquiry or tip of the credit facts, by the key that a screen was opened with. */

export const makeGetInquiryByKey = () =>
  createSelector(
    [factorySelectors.getAllCreditFactorsFact, (_: RootState, { inquiryKey }: { inquiryKey: string }) => inquiryKey],
    (factors, inquiryKey) =>
      factors?.recent_inquiries?.inquiry_sections
        ?.flatMap(({ inquiries = [] }) => inquiries)
        .find((inquiry) => inquiry.composite_key === inquiryKey),
  );

export const getAllCreditFactorTipsFact = (state: RootState) =>
  factorySelectors.getAllCreditFactorTipsFact(state) ?? null;

const getTipKey = (_: RootState, { tipKey }: { tipKey: string }) => tipKey;

/** The factor that a tip is about, with all its tips. */
const makeFindFactor = () =>
  createSelector([getAllCreditFactorTipsFact, getTipKey], (factors, tipKey) =>
    Object.entries(factors ?? {}).findLast(([, tips]) => tips.some(({ key }) => key === tipKey)),
  );

export const makeGetCreditFactorForTip = () => createSelector([makeFindFactor()], (factor) => factor?.[0]);
/** Its place in the list of its factor. */
export const makeGetCreditFactorTipIndex = () =>
  createSelector(
    [makeFindFactor(), getTipKey],
    (factor, tipKey) => factor?.[1].findIndex(({ key }) => key === tipKey) ?? -1,
  );
export const makeGetCreditFactorTipByKey = () =>
  createSelector([getAllCreditFactorTipsFact, getTipKey], (factors, tipKey) =>
    Object.values(factors ?? {})
      .flat()
      .find(({ key }) => key === tipKey),
  );
