import type { CreditScoreSimulation } from './builders';

type Score = number | null | undefined;

/** A simulation that still runs comes after every score, one that never ran after that. */
const rank = (score: Score) => score ?? (score === null ? Number.MAX_SAFE_INTEGER - 1 : Number.MAX_SAFE_INTEGER);

/** Gains and losses, each with the largest first. Results that can't be right are left out. */
export const getAndSortSimulations = (
  currentScore: number,
  simulatedScores: Record<string, Score>,
  simulations: readonly CreditScoreSimulation[],
  linkedSimulations: readonly CreditScoreSimulation[] = [],
) => {
  const withScore = (simulation: CreditScoreSimulation) => ({
    ...simulation,
    simulatedScore: simulatedScores[simulation.reducerKey],
  });
  const sorted = simulations
    .map(withScore)
    .filter(({ simulatedScore, validation }) => simulatedScore == null || validation(simulatedScore - currentScore))
    .sort((one, other) => rank(one.simulatedScore) - rank(other.simulatedScore));
  return {
    positiveSimulations: sorted.filter(({ simulatedScore }) => rank(simulatedScore) >= currentScore).reverse(),
    negativeSimulations: sorted.filter(({ simulatedScore }) => rank(simulatedScore) < currentScore),
    linkedSimulations: linkedSimulations.map(withScore),
  };
};
