import { readYodleeProfile } from 'auth-tools/actions';
import { type UserFinancialAccountSubcategory, UserSubcategoryToFdpMapping } from 'net-worth-cache';
import { getStore } from '@/boot/getStore';
import { NET_WORTH_SCREEN_REFETCH_QUERIES } from '@/constants/netWorth';
import { getFDPAccountBalanceNegatedByType } from '@/features/accountLinking/public/accountDisplay';
import { getApolloClient } from '@/graphql/client';
import {
  AddUserFinancialAccountUpdateFinancialAccountScreenDocument as AddAccountDocument,
  EditUserFinancialAccountUpdateFinancialAccountScreenDocument as EditAccountDocument,
} from '@/graphql/generated/operations';
import type { AccountFormData } from '../flows/userFinancialAccountFormDataVar';
import { detachWalletCard, saveWalletCard } from './saveWalletCard';

const toCents = (dollars = 0) => Math.round(100 * dollars);

const toCodes = (subcategory: UserFinancialAccountSubcategory) => {
  const { type, subtype, subtypeDetails } = UserSubcategoryToFdpMapping[subcategory];
  return { type, subtype, subtypeDetails: subtypeDetails[0] };
};

/** Brings the new account's name, and its balance in dollars as the member sees it. */
export const addAccount = async ({ name = '', balance, subcategory }: AccountFormData) => {
  if (!subcategory) throw new Error('An account needs a subcategory');
  const { data } = await getApolloClient().mutate({
    mutation: AddAccountDocument,
    variables: { name, balance: toCents(balance), ...toCodes(subcategory) },
    refetchQueries: NET_WORTH_SCREEN_REFETCH_QUERIES,
  });
  const account = data?.createUserFinancialAccount?.financialAccount;
  if (!account) throw new Error('The account was not added');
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
    if (before.walletCardOffer && after.category !== before.category) await detachWalletCard(financialAccountId);
  } else if (after.walletCardOffer && after.walletCardOffer.id !== before.walletCardOffer?.id) {
    await saveWalletCard(financialAccountId, after.walletCardOffer);
  }
};

/** Sends what has changed. It has succeeded only when the account and its wallet card are both saved. */
export const editAccount = (financialAccountId: string, before: AccountFormData, after: AccountFormData) =>
  Promise.all([saveDetails(financialAccountId, before, after), saveCardType(financialAccountId, before, after)]);
