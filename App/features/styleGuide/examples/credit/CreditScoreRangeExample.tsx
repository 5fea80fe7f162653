/*
 * Feeds CreditScoreRange a list of scores, each with the two bounds of a range taken from the
 * credit constants. Several samples keep the bounds and move only the score, such as 630 and 629
 * between AVERAGE and GOOD, so neighbouring results can be compared side by side.
 */
import { AVERAGE, EXCELLENT, GOOD, POOR } from '@/constants/credit';
import { CreditScoreRange } from '../../components/creditScoreRange/CreditScoreRange';
import { Samples } from '../Samples';

const SAMPLES = [
  { creditScore: 450, minFico: POOR, maxFico: AVERAGE },
  { creditScore: 650, minFico: AVERAGE, maxFico: GOOD },
  { creditScore: 720, minFico: AVERAGE, maxFico: GOOD },
  { creditScore: 630, minFico: AVERAGE, maxFico: GOOD },
  { creditScore: 629, minFico: AVERAGE, maxFico: GOOD },
  { creditScore: 750, minFico: GOOD, maxFico: EXCELLENT },
  { creditScore: 810, minFico: GOOD, maxFico: EXCELLENT },
  { creditScore: 690, minFico: POOR, maxFico: AVERAGE },
  { creditScore: 691, minFico: POOR, maxFico: AVERAGE },
  { creditScore: 710, minFico: POOR, maxFico: AVERAGE },
  { creditScore: 850, minFico: POOR, maxFico: AVERAGE },
  { creditScore: 396, minFico: GOOD, maxFico: EXCELLENT },
] as const;

export const CreditScoreRangeExample = () => <Samples of={CreditScoreRange} samples={SAMPLES} />;
CreditScoreRangeExample.displayName = 'Credit Score Range';
