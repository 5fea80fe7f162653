import { readYodleeProfile } from 'auth-tools/actions';
import { addOnce, queryServer } from 'auth-tools/core';
import { toCents } from 'auth-tools/money';
import { type UserFinancialAccountSubcategory, UserSubcategoryToFdpMapping } from 'net-worth-cache';
import { getStore } from '@/boot/getStore';
import { getFDPAccountBalanceNegatedByType } from '@/features/accountLinking/public/accountDisplay';
import { changeAccountCard, detachAccountCard } from '@/features/wallet/public/accountCard';
import { getApolloClient } from '@/graphql/client';
import {
  AddUserFinancialAccountUpdateFinancialAccountScreenDocument as AddAccountDocument,
  EditUserFinancialAccountUpdateFinancialAccountScreenDocument as EditAccountDocument,
  GetFinancialAccountsDocument,
} from '@/graphql/generated/operations';
import type { AccountFormData } from '../flows/userFinancialAccountFormDataVar';
import { NET_WORTH_SCREEN_REFETCH_QUERIES } from '../netWorthScreenRefetchQueries';

const toCodes = (subcategory: UserFinancialAccountSubcategory) => {
  const { type, subtype, subtypeDetails } = UserSubcategoryToFdpMapping[subcategory];
  return { type, subtype, subtypeDetails: subtypeDetails[0] };
};

/** Brings the new account's name, and its balance in dollars as the member sees it. */
export const addAccount = async (form: string, { name = '', balance, subcategory }: AccountFormData) => {
  if (!subcategory) throw new Error('An account needs a subcategory');
  const client = getApolloClient();
  const variables = { name, balance: toCents(balance), ...toCodes(subcategory) };

  const account = await addOnce(client, {
    kind: 'account',
    values: variables,
    form,
    add: async () => {
      const { data } = await client.mutate({ mutation: AddAccountDocument, variables });
      return data?.createUserFinancialAccount?.financialAccount;
    },
    findAdded: async (tried, isNew) => {
      const { data } = await queryServer(client, { query: GetFinancialAccountsDocument });
      return data.financialAccounts?.accounts.find(
        (one) => isNew(one) && one.name === tried.name && one.subtypeDetails === tried.subtypeDetails,
      );
    },
    correct: async ({ id: financialAccountId }) => {
      const correction = { mutation: EditAccountDocument, variables: { ...variables, financialAccountId } };
      const { data } = await client.mutate(correction);
      return data?.updateUserFinancialAccount?.financialAccount;
    },
  });
  client.refetchQueries({ include: NET_WORTH_SCREEN_REFETCH_QUERIES });
  getStore().dispatch(readYodleeProfile());
  return { name: account.name, balance: getFDPAccountBalanceNegatedByType(account.balance, account.type) };
};

/** What the server may hold: the account as it was, and as each earlier try would have it. */
type Known = readonly AccountFormData[];

const differs = (known: Known, after: AccountFormData, field: keyof AccountFormData) =>
  known.some((one) => one[field] !== after[field]);

const saveDetails = async (financialAccountId: string, known: Known, after: AccountFormData) => {
  const codes = after.subcategory && toCodes(after.subcategory);
  const { data } = await getApolloClient().mutate({
    mutation: EditAccountDocument,
    variables: {
      financialAccountId,
      ...(differs(known, after, 'category') && { type: codes?.type }),
      ...(differs(known, after, 'subcategory') && { subtype: codes?.subtype, subtypeDetails: codes?.subtypeDetails }),
      ...(differs(known, after, 'balance') && { balance: toCents(after.balance) }),
      ...(differs(known, after, 'name') && { name: after.name }),
    },
    refetchQueries: NET_WORTH_SCREEN_REFETCH_QUERIES,
  });
  if (!data?.updateUserFinancialAccount?.financialAccount) throw new Error('The account was not changed');
};

const saveCardType = async (financialAccountId: string, known: Known, after: AccountFormData) => {
  const hasNewCategory = differs(known, after, 'category');
  const offerId = after.walletCardOffer?.id;
  if (after.category !== 'CREDIT_CARD') {
    if (hasNewCategory && known.some(({ walletCardOffer }) => walletCardOffer))
      await detachAccountCard(financialAccountId);
  } else if (offerId && (hasNewCategory || known.some(({ walletCardOffer }) => walletCardOffer?.id !== offerId))) {
    await changeAccountCard(financialAccountId, offerId);
  }
};

/** Sends what has changed, the account first and then its wallet card. */
export const editAccount = async (financialAccountId: string, known: Known, after: AccountFormData) => {
  await saveDetails(financialAccountId, known, after);
  await saveCardType(financialAccountId, known, after);
};
