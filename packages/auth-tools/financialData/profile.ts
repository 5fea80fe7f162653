/*
 * Reads the member's linked institutions, accounts and sums from the server, and reshapes such an
 * answer for the store. Reads are tracked per client, so that overlapping ones settle on the later
 * answer. The reshaping groups accounts by connection, converts each connection with its own group
 * and turns the sums into dollars.
 */
import {
  GetFinancialDataProfileForUserDocument,
  type GetFinancialDataProfileForUserQuery,
} from '@/graphql/generated/operations';
import { queryServer, type RequestOptions } from '../core';
import { convertCentsAmountToDollarsAmount as toDollars } from '../money';
import type { YodleeProfile } from '../types';
import type { FinancialAccount } from './accounts';
import { convertPortalToProviderAccount } from './providerAccounts';

/** All linked institutions of the member with their accounts and sums, in cents. */
export type FinancialDataProfile = Pick<
  GetFinancialDataProfileForUserQuery,
  'financialAccounts' | 'linkedFinancialPortals' | 'financialAccountTypeSums'
>;

type Client = RequestOptions['apolloClient'];

const latestReads = new WeakMap<Client, Promise<FinancialDataProfile | undefined>>();

/** When a later read has begun meanwhile, this one brings the same: its own answer may lack a change of the member. */
export const fetchFinancialData = async (client: Client): Promise<FinancialDataProfile | undefined> => {
  const question = { query: GetFinancialDataProfileForUserDocument, context: { mayLackDetails: true } };
  const read = queryServer(client, question).then(({ data }) => data);
  // Has to come before the `await`: an earlier read that is still waiting finds this one here.
  latestReads.set(client, read);
  const answer = await read;
  // If read B starts while A waits, A returns B's answer, and its own only if B fails. A failure
  // of A itself is thrown by the `await` above.
  return latestReads.get(client)?.catch(() => answer);
};

export const transformFinancialDataProfileToLegacyDataShape = (profile?: FinancialDataProfile): YodleeProfile => {
  // Accounts without a connection gather under undefined. No portal asks for that group, so they
  // don't show up in the result.
  const accountsByPortal = new Map<string | undefined, FinancialAccount[]>();
  for (const account of profile?.financialAccounts?.accounts ?? []) {
    const id = account.financialPortal?.id;
    accountsByPortal.set(id, [...(accountsByPortal.get(id) ?? []), account]);
  }
  const portals = profile?.linkedFinancialPortals?.portals ?? [];
  const sums = profile?.financialAccountTypeSums;
  return {
    is_fdp_shim: true,
    provider_accounts: portals.map((one) => convertPortalToProviderAccount(one, accountsByPortal.get(one.id) ?? [])),
    sum_assets: toDollars(sums?.assets),
    sum_bank_balances: toDollars(sums?.banks),
    sum_credit_card_balances: toDollars(sums?.creditCards),
    sum_debts: toDollars(sums?.debts),
    sum_investment_balances: toDollars(sums?.investments),
    sum_loan_balances: toDollars(sums?.loans),
  };
};
