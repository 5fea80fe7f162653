/**
 * Names the operation and the fields that can fail, and builds both the initial cache records and
 * the visible rows from those names. The records come from SimulatedOperationFieldName by
 * themselves, but the rows are written out by hand, so a new field also needs a row to be
 * switchable. A row finds its record by name: operationFieldName has to equal the record's name,
 * which holds as both use the same constants.
 */
export const SimulatedOperationName = { MemberHome: 'GetMemberHomeData' } as const;

/** @public */
export const SimulatedOperationFieldName = {
  NetWorth: 'netWorthBalancesByFinancialDataCategorization',
  CreditScore: 'tuCreditReportIdentityProfile',
  CashFlow: 'cashFlowBreakdown',
} as const;

/** Nothing fails until a tester says so. */
export const DEFAULT_SIMULATED_ERRORS = [
  {
    __typename: 'SimulatedOperationError' as const,
    operationName: SimulatedOperationName.MemberHome,
    simulatedOperationFieldErrors: Object.values(SimulatedOperationFieldName).map((name) => ({
      __typename: 'SimulatedOperationFieldError' as const,
      name,
      isSimulatedError: false,
    })),
  },
];

/** The fields that a tester can let fail. */
export const SIMULATION_ROWS = [
  {
    key: 'net-worth-top-number',
    label: 'Net Worth Top Number',
    description: 'Simulate an error for the Net Worth top number tile value',
    operationFieldName: SimulatedOperationFieldName.NetWorth,
  },
  {
    key: 'credit-score-top-number',
    label: 'Credit Score Top Number',
    description: 'Simulate an error for the Credit Score top number tile value',
    operationFieldName: SimulatedOperationFieldName.CreditScore,
  },
  {
    key: 'cash-flow-top-number',
    label: 'Cash Flow Top Number',
    description: 'Simulate an error for the Cash Flow top number tile value',
    operationFieldName: SimulatedOperationFieldName.CashFlow,
  },
];
