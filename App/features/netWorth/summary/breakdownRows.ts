/*
 * Turns an account group from the query into what a legend row and a chart need: translated texts,
 * a colour value and whether to show a minus sign. The ROWS table holds the choices per group
 * type, and toBreakdownRow resolves its keys and tokens.
 */
import type { NetWorthAccountGroupData, NetWorthAccountGroupTypeEnum } from '@/graphql/generated/schema';
import { type TextKey, t } from '@/i18n';
import { type ColorToken, DesignTokens } from '@/theme';

/**
 * The Record makes the compiler demand an entry for a new enum value. Colours may repeat across
 * tiles, as with CHECKING and HOME_VALUE, but must differ within one. Names must differ there too,
 * because the translated name serves as the React key; both loan types share a name but do not
 * meet in a tile.
 */
const ROWS: Record<
  NetWorthAccountGroupTypeEnum,
  { name: TextKey; color: ColorToken; descriptor?: TextKey; isDebt?: true }
> = {
  CHECKING: { name: 'netWorthAccountTypeNameChecking', color: 'green-lighter' },
  SAVINGS: { name: 'netWorthAccountTypeNameSavings', color: 'green-dark' },
  INVESTMENT: { name: 'netWorthAccountTypeNameInvestment', color: 'yellow-lighter' },
  RETIREMENT: { name: 'netWorthAccountTypeNameRetirement', color: 'yellow-dark' },
  CREDIT_CARD: { name: 'netWorthAccountTypeNameCreditCards', color: 'blue-light', isDebt: true },
  LOAN: { name: 'netWorthAccountTypeNameLoans', color: 'blue-dark', isDebt: true },
  NON_MORTGAGE_LOAN: {
    name: 'netWorthAccountTypeNameLoans',
    color: 'blue-dark',
    descriptor: 'netWorthNonMortgageLoansDescriptor',
    isDebt: true,
  },
  HOME_VALUE: { name: 'netWorthAccountTypeNameHomeValue', color: 'green-lighter' },
  MORTGAGE: { name: 'netWorthAccountTypeNameMortgage', color: 'blue', isDebt: true },
  AUTO: { name: 'netWorthAccountTypeNameAuto', color: 'red-lighter' },
  PERSONAL_PROPERTY: { name: 'netWorthAccountTypeNamePersonalProperty', color: 'yellow-light' },
};

/**
 * The amount keeps its sign: a mortgage of 200,000 stays 200,000 and carries a flag for the minus.
 * Texts are translated on each call, not when the module loads.
 */
export const toBreakdownRow = ({ type, amount }: NetWorthAccountGroupData) => {
  const { name, color, descriptor, isDebt = false } = ROWS[type];
  return {
    accountType: t(name),
    accountTypeDescriptor: descriptor && t(descriptor),
    value: amount,
    color: DesignTokens.colors[color],
    shouldAddNegativeSignToValue: isDebt,
  };
};

export type BreakdownRow = ReturnType<typeof toBreakdownRow>;
