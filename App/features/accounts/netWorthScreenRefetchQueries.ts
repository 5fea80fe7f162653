/** The queries to send again when the member changed an account of their own. */
export const NET_WORTH_SCREEN_REFETCH_QUERIES = [
  'GetTotalNetWorthBalance',
  'GetNetWorthScreenData',
  'GetNetWorthBalancesByFinancialDataCategorizationNetWorthScreen',
  'GetNetWorthHistory',
];
