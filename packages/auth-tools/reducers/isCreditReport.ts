import { isRecord } from '@/boot/readPath';
import type { TuCreditReportProfile } from '../types';

/** TransUnion answers with the report once it knows who the member is, and with their status until then. */
export const isCreditReport = (result: unknown): result is TuCreditReportProfile =>
  isRecord(result) && 'vantage_score_3' in result;
