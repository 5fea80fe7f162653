/*
 * Runs a simulation through the store and reacts to its outcome. `run` clears the shown score and
 * dispatches the request; the result comes back through the member's simulator state under
 * `reducerKey`, not through the promise. An effect notices the end of loading and calls `finish`,
 * which passes the score on or shows an error.
 */
import { simulateVantageScore } from 'auth-tools/actions';
import { getCreditScore } from 'auth-tools/selectors';
import { type CreditScoreSimulation, DAYS_PER_MONTH } from 'auth-tools/simulations/builders';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import { createNamedLogger } from '@/boot/logging';
import { useLatest, usePrevious } from '@/components/hooks';
import { showErrorToast } from '@/components/toasts';
import { CREDIT_SCORE_SIMULATION_ERROR_TYPES, CREDIT_SCORE_SIMULATION_KEYS } from '@/constants/credit';
import { t } from '@/i18n';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useMember } from '@/store/useMember';
import { CREDIT_EVENTS } from '../shared/creditEvents';

const logger = createNamedLogger('Simulation');
const { MISSING_RESULT, INVALID_RESULT } = CREDIT_SCORE_SIMULATION_ERROR_TYPES;

/** Dollars or a count; null in an emptied field, true where there is nothing to enter. */
type SimulationValue = number | true | null;

/** The member counts months past due, the server days. */
const COUNTED_IN_DAYS: string[] = [
  CREDIT_SCORE_SIMULATION_KEYS.ONE_ACCOUNT_PAST_DUE_NUM_DAYS,
  CREDIT_SCORE_SIMULATION_KEYS.ALL_ACCOUNTS_PAST_DUE_NUM_DAYS,
];

/** Runs a simulation and checks its result. `onScore` hears nothing at the start of a run, and the score at its end. */
export const useSimulationRun = (
  { simulationKey, reducerKey, validation }: CreditScoreSimulation,
  onScore?: (score: number | undefined) => void,
) => {
  const dispatch = useAppDispatch();
  const creditScore = useMember(getCreditScore) ?? 0;
  const result = useMember((identity) => identity.creditSimulator[reducerKey]);
  // Null marks a run in progress; an undefined result is not loading.
  const isLoading = result === null;
  const wasLoading = usePrevious(isLoading);

  // Kept in a ref so the effect can call the newest version without depending on it; a new
  // `onScore` or credit score then doesn't report the same result again.
  const finish = useLatest((score: number) => {
    const reportError = (errorType: typeof MISSING_RESULT | typeof INVALID_RESULT) =>
      trackLegacyAmplitudeEvent(CREDIT_EVENTS.SIMULATIONS.ERROR, { simulationKey, errorType });
    // A score of 0 stands for no result. `onScore` isn't called, so the panel stays on the current
    // score.
    if (score === 0) {
      showErrorToast(t('errorMessageRecoverable'));
      reportError(MISSING_RESULT);
      logger.error(`An error occurred running the ${reducerKey} simulation`);
      return;
    }
    // The score is shown before the check, so one that fails it still appears, along with the
    // toast. The check gets the difference: 720 against 700 is 20.
    onScore?.(score);
    if (validation(score - creditScore)) return;
    reportError(INVALID_RESULT);
    showErrorToast(t('simulationValidationError'));
  });
  // Reacts only to the step from loading to a number, so a score already in the store when the
  // card mounts isn't reported.
  useEffect(() => {
    if (wasLoading && typeof result === 'number') finish.current(result);
  }, [wasLoading, result, finish]);

  const run = (entered: SimulationValue) => {
    // Two months become 2 * `DAYS_PER_MONTH`. An emptied field turns into 0 here, but stays null
    // for the other keys and is sent as NaN.
    const value = COUNTED_IN_DAYS.includes(simulationKey) ? Number(entered) * DAYS_PER_MONTH : entered;
    Keyboard.dismiss();
    onScore?.(undefined);
    dispatch(simulateVantageScore({ [simulationKey]: value ?? Number.NaN }, reducerKey)).catch((error) =>
      logger.warn('the simulation failed', error),
    );
    trackLegacyAmplitudeEvent(CREDIT_EVENTS.SIMULATIONS.RUN, { simulationKey, simulationValue: String(value) });
  };
  return { run, isLoading };
};
