import { readYodleeProfile } from 'auth-tools/actions';
import { addOnce, queryServer } from 'auth-tools/core';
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

const toCents = (dollars = 0) => Math.round(100 * dollars);

const toCodes = (subcategory: UserFinancialAccountSubcategory) => {
  const { type, subtype, subtypeDetails } = UserSubcategoryToFdpMapping[subcategory];
  return { type, subtype, subtypeDetails: subtypeDetails[0] };
};

/** Brings the new account's name, and its balance in dollars as the member sees it. */
export const addAccount = async ({ name = '', balance, subcategory }: AccountFormData) => {
  if (!subcategory) throw new Error('An account needs a subcategory');
  const client = getApolloClient();
  const variables = { name, balance: toCents(balance), ...toCodes(subcategory) };

  const account = await addOnce(client, ['account', variables], {
    add: async () => {
      const { data } = await client.mutate({ mutation: AddAccountDocument, variables });
      if (!data?.createUserFinancialAccount?.financialAccount) throw new Error('The account was not added');
      return data.createUserFinancialAccount.financialAccount;
    },
    findAdded: async (isNew) => {
      const { data } = await queryServer(client, { query: GetFinancialAccountsDocument });
      return data.financialAccounts?.accounts.find(
        (one) => isNew(one) && one.name === name && one.subtypeDetails === variables.subtypeDetails,
      );
    },
  });
  client.refetchQueries({ include: NET_WORTH_SCREEN_REFETCH_QUERIES });
  getStore().dispatch(readYodleeProfile());
  return { name: account.name, balance: getFDPAccountBalanceNegatedByType(account.balance, account.type) };
};

const saveDetails = async (financialAccountId: string, before: AccountFormData, after: AccountFormData) => {
  const codes = after.subcategory && toCodes(after.subcategory);
  const { data } = await getApolloClient().mutate({
    mutation: EditAccountDocument,
    variables: {
      financialAccountId,
      ...(after.category !== before.category && { type: codes?.type }),
      ...(after.subcategory !== before.subcategory && {
        subtype: codes?.subtype,
        subtypeDetails: codes?.subtypeDetails,
      }),
      ...(after.balance !== before.balance && { balance: toCents(after.balance) }),
      ...(after.name !== before.name && { name: after.name }),
    },
    refetchQueries: NET_WORTH_SCREEN_REFETCH_QUERIES,
  });
  if (!data?.updateUserFinancialAccount?.financialAccount) throw new Error('The account was not changed');
};

const saveCardType = async (financialAccountId: string, before: AccountFormData, after: AccountFormData) => {
  if (after.category !== 'CREDIT_CARD') {
    if (before.walletCardOffer && after.category !== before.category) await detachAccountCard(financialAccountId);
  } else if (after.walletCardOffer && after.walletCardOffer.id !== before.walletCardOffer?.id) {
    await changeAccountCard(financialAccountId, after.walletCardOffer.id);
  }
};

/** Sends what has changed, the account first and then its wallet card. */
export const editAccount = async (financialAccountId: string, before: AccountFormData, after: AccountFormData) => {
  await saveDetails(financialAccountId, before, after);
  await saveCardType(financialAccountId, before, after);
};
