/*
 * Shows CreditFactorDetailCell through Samples with four pairs of title and detail. Short and long
 * texts alternate, so that each side is seen long by itself and both long together.
 */
import { CreditFactorDetailCell } from '@/features/credit/shared/CreditFactorDetailCell';
import { Samples } from '../Samples';

const SAMPLES = [
  { title: 'Sample', detail: 'Some detail' },
  { title: 'A very very very very very long title', detail: 'Some detail' },
  { title: 'Sample', detail: 'A very very very very long detail' },
  { title: 'A very very very long title', detail: 'A very very long detail' },
];

export const CreditFactorDetailCellExample = () => <Samples of={CreditFactorDetailCell} samples={SAMPLES} />;
CreditFactorDetailCellExample.displayName = 'CreditFactorDetailCell';
