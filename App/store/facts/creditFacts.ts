import type { CREDIT_FACTORS } from '@/constants/credit';
import type { ValueOf } from '@/constants/ValueOf';

/** The credit facts as the fact service sends them, as far as the app reads them. Amounts are dollars. */

/** A link that the server describes: into the app if it can go there, else to the web. */
export interface AppActionLink {
  text?: string | null;
  target?: string | null;
  mobile_target?: string | null;
  mobileTarget?: string | null;
  /** The link is shown and opens nothing. */
  is_sample_data?: boolean;
}

export interface PayHistoryEntry {
  date?: string | null;
  /** One of `PAY_STATUS_CODES`. */
  status?: string | null;
}

export interface CreditFactorTradeline {
  tradeline_display_name: string;
  creditor_display_name?: string;
  creditor_name?: string | null;
  creditor_logo?: string | null;
  account_type?: string;
  account_type_symbol?: string | null;
  account_condition?: string;
  account_designator?: string;
  date_reported_at?: string | null;
  date_opened_at?: string | null;
  qh_months_opened?: number | null;
  pay_status_display_name?: string;
  pay_history_break_down?: PayHistoryEntry[];
  current_balance?: number;
  amount_past_due?: number | null;
  monthly_payment?: number | null;
  qh_credit_limit_normalized?: number | null;
  /** 0.25 is 25%. */
  qh_utilization_pct?: number | null;
  term_months?: number | null;
  remark?: string | null;
  [field: string]: unknown;
}

export interface CreditFactorInquiry {
  composite_key: string;
  subscriber_name: string;
  inquired_at?: string | null;
  industry?: string;
  /** It has dropped off the report. */
  is_no_longer_valid?: boolean;
}

interface CreditFactorInfoSection {
  is_priority?: boolean;
  tracking_metadata?: Record<string, string | null> | null;
  inquiries?: CreditFactorInquiry[];
}

interface CreditFactorEntry {
  tradeline_sections?: CreditFactorInfoSection[];
  inquiry_sections?: CreditFactorInfoSection[];
}

export type CreditFactorKey = ValueOf<typeof CREDIT_FACTORS>;

export type CreditFactorsFact = Partial<Record<CreditFactorKey, CreditFactorEntry>> & {
  /** By composite key. */
  tradelines?: Record<string, CreditFactorTradeline>;
};

export interface CreditFactorTip {
  key: string;
  title: string;
  justification: string;
  steps: string[];
  reminder_paragraphs?: string[] | null;
  condition?: string | null;
  cta?: AppActionLink | null;
}

/** By credit factor. */
export type CreditFactorTipsFact = Record<string, CreditFactorTip[]>;
