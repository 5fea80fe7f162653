/*
 * Sorts the member into one activation state through checks in a fixed order, where the first that
 * applies decides.
 */
import { DEBT_ACTIVATION_STATES, DTI_THRESHOLD } from 'auth-tools/constants';
import { isActive, isBlocked } from 'auth-tools/selectors/transUnionStatus';
import { factorySelectors } from '../facts/selectors';
import type { RootState } from '../state';

/** Whether the member can use the debt feature, and if not, why. */
export const getDebtProfileActivationState = (state: RootState) => {
  const summary = factorySelectors.getFact(state, 'DEBT_SUMMARY');
  if (!summary) return DEBT_ACTIVATION_STATES.UNKNOWN;
  // Tested before onboarding, so that a blocked member is reported as blocked even if onboarding
  // was never finished.
  if (isBlocked(state.identity)) return DEBT_ACTIVATION_STATES.BLOCKED_TU;
  if (!summary.has_completed_onboarding || !isActive(state.identity)) return DEBT_ACTIVATION_STATES.UNACTIVATED;

  const hasDebts = summary.debt_type_summaries?.some((type) => type.debt_tradelines?.length);
  if (!hasDebts) return DEBT_ACTIVATION_STATES.BLOCKED_NO_DEBT_TRADELINES;
  // A debt of 30000 on an income of 60000 gives 0.5. With an income of 0 any positive debt gives
  // Infinity, which is over the threshold.
  const debtToIncome = Number(summary.total_debt_amount) / Number(summary.annual_gross_income);
  return debtToIncome >= DTI_THRESHOLD ? DEBT_ACTIVATION_STATES.BLOCKED_DTI : DEBT_ACTIVATION_STATES.ACTIVATED;
};
