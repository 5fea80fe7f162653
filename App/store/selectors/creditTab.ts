/*
 * Derives the title of the credit screen and the props of its view event from whether TransUnion
 * is active or blocked for the member. The props are memoized on the active flag alone.
 */
import { createSelector } from 'reselect';
import { PAGE_STATES } from '@/constants/screens';
import { t } from '@/i18n';
import type { RootState } from '../state';
import { getIsTUActiveFromIdentity, getIsTUBlocked } from './member';

export const getCreditScoreProfileTitle = (state: RootState) =>
  t(getIsTUActiveFromIdentity(state) || getIsTUBlocked(state) ? 'creditScreenTitle' : 'sampleCreditScore');
export const getCreditScoreProfileViewEventProps = createSelector([getIsTUActiveFromIdentity], (isTUActive) => ({
  pageState: isTUActive ? PAGE_STATES.CONNECTED : PAGE_STATES.EMPTY,
}));
