import type { Bill } from 'auth-tools/types';
import { BILL_FREQUENCY_NAMES } from '@/constants/cashFlowCharts';

const NAMES: Readonly<Record<string, string>> = BILL_FREQUENCY_NAMES;

/** A bill that doesn't say how often it comes is taken for a monthly one. */
export const getFrequencyName = ({ frequency }: Bill) => NAMES[frequency ?? ''] ?? BILL_FREQUENCY_NAMES.MONTHLY;
