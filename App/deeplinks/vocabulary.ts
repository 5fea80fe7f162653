import type { ValueOf } from '@/constants/ValueOf';

/** Why a link wasn't followed. */
export const DeepLinkErrorType = {
  Blocklisted: 'blocklisted',
  InvalidProps: 'invalid_props',
  Ineligible: 'ineligible',
  Unknown: 'unknown',
  UnsupportedPath: 'unsupported_path',
} as const;
export type DeepLinkErrorType = ValueOf<typeof DeepLinkErrorType>;

/** Links that do something else than show the screen of their route. */
export const CustomDeepLinkRoute = {
  AddBills: 'add-bills',
  BillsharkSetup: 'billshark-setup',
  CreditScoreAlias: 'creditScore',
  CreditScore: 'credit-score',
  EmailVerification: 'email-verification',
  LinkAccount: 'link-account',
  LinkHome: 'link-home',
  TransactionsFiltered: 'transactions_filtered',
  TransferList: 'transferList',
  TuActivation: 'tu-activation',
  WebView: 'webview',
} as const;
