/*
 * Lists tradelines for CreditUtilizationPercentage, first with an icon and a right arrow, then two
 * of the same amounts without them.
 */
import { DEFAULT_OVERVIEW_PROVIDER_LOGO } from '@/features/accountLinking/public/providerLogos';
import { CreditUtilizationPercentage } from '@/features/credit/tradelines/CreditUtilizationPercentage';
import { Samples } from '../Samples';

/**
 * Utilization is passed in as a fraction and not derived here, so it has to be kept in step with
 * the amounts by hand: 650 of 800 is 0.8125, and -100 of 1000 is -0.1. A limit of 0 is given 0, as
 * a division would yield NaN.
 */
const row = (titleText: string, currentBalance: number, creditLimit: number, utilization: number) => ({
  titleText: `Sample tradeline${titleText}`,
  currentBalance,
  creditLimit,
  utilization,
});

const WITH_ICON_AND_ARROW = [
  row('', 650, 800, 0.8125),
  row(' zero balance', 0, 800, 0),
  row(' 100% utilization', 1000, 1000, 1),
  row(' long subtitle', 999_999, 1_234_567, 0.8099997812998403),
  row(' over utilized', 1200, 1000, 1.2),
  row(' under utilized', -100, 1000, -0.1),
  row(' tiny utilization', 3, 10_000, 0.0003),
  row(' 0 limit', 0, 0, 0),
].map((tradeline) => ({ ...tradeline, iconSource: DEFAULT_OVERVIEW_PROVIDER_LOGO, shouldShowRightArrow: true }));

const SAMPLES = [
  ...WITH_ICON_AND_ARROW,
  row(' no image/arrow', 650, 800, 0.8125),
  row(' no image/arrow long subtitle', 999_999, 1_234_567, 0.8099997812998403),
];

export const CreditUtilizationPercentageExample = () => <Samples of={CreditUtilizationPercentage} samples={SAMPLES} />;
CreditUtilizationPercentageExample.displayName = 'CreditUtilizationPercentage';
