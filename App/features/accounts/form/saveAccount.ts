/*
 * Turns form data into the server's input and sends it, for a new account or a changed one. INPUTS
 * maps each form field to its variables, and toInput merges the fields asked for: all of them when
 * adding, the changed ones when editing. An add goes through sendOnce, so that a repeated try can
 * find the account an earlier one made. An edit compares with every state the server may hold,
 * then settles the wallet card.
 */
import { readYodleeProfile } from 'auth-tools/actions';
import { queryServer, sendOnce } from 'auth-tools/core';
import { toCents } from 'auth-tools/money';
import { UserSubcategoryToFdpMapping } from 'net-worth-cache';
import { getStore } from '@/boot/getStore';
import { getFDPAccountBalanceNegatedByType } from '@/features/accountLinking/public/accountDisplay';
import { changeAccountCard, detachAccountCard } from '@/features/wallet/public/accountCard';
import { getApolloClient } from '@/graphql/client';
import { rereadQueries } from '@/graphql/client/rereadQueries';
import {
  AddUserFinancialAccountUpdateFinancialAccountScreenDocument as AddAccountDocument,
  type AddUserFinancialAccountUpdateFinancialAccountScreenMutationVariables as AddVariables,
  EditUserFinancialAccountUpdateFinancialAccountScreenDocument as EditAccountDocument,
  GetFinancialAccountsDocument,
} from '@/graphql/generated/operations';
import type { AccountFormData } from '../flows/userFinancialAccountFormDataVar';
import { NET_WORTH_SCREEN_REFETCH_QUERIES } from '../netWorthScreenRefetchQueries';

type Field = keyof AccountFormData;

/**
 * The server's codes hang on the subcategory alone; without one there are none.
 */
const findCodes = ({ subcategory }: AccountFormData) => subcategory && UserSubcategoryToFdpMapping[subcategory];

/** What the server is told of each field. */
const INPUTS: Record<Field, (account: AccountFormData) => Partial<AddVariables>> = {
  name: ({ name }) => ({ name }),
  balance: ({ balance }) => ({ balance: toCents(balance) }),
  // The type also comes from the subcategory's codes, so the form's own category name is not sent.
  category: (account) => ({ type: findCodes(account)?.type }),
  subcategory: (account) => ({
    subtype: findCodes(account)?.subtype,
    subtypeDetails: findCodes(account)?.subtypeDetails[0],
  }),
  // The wallet has it: `saveCardType`.
  walletCardOffer: () => ({}),
};
/**
 * INPUTS is a Record over Field, so a field added to AccountFormData fails to compile until it has
 * an entry there, and this list follows.
 */
const FIELDS = Object.keys(INPUTS) as Field[];

const toInput = (account: AccountFormData, fields = FIELDS) =>
  fields.reduce<Partial<AddVariables>>((input, field) => Object.assign(input, INPUTS[field](account)), {});

/** Brings the new account's name, and its balance in dollars as the member sees it. */
export const addAccount = async (form: string, added: AccountFormData) => {
  // The cast below relies on this check, as type and subtype are undefined without a subcategory.
  if (!added.subcategory) throw new Error('An account needs a subcategory');
  const client = getApolloClient();
  // With a subcategory it is complete.
  const variables = toInput(added) as AddVariables;

  const account = await sendOnce(client, {
    kind: 'account',
    form,
    values: variables,
    // Gives undefined when the server answers without an account.
    send: async () => {
      const { data } = await client.mutate({ mutation: AddAccountDocument, variables });
      return data?.createUserFinancialAccount?.financialAccount;
    },
    // Looks for an account that is new and matches some earlier try in both name and
    // subtypeDetails. The balance is not compared, so a try with another balance is still found.
    look: async (tried, isNew) => {
      const { data } = await queryServer(client, { query: GetFinancialAccountsDocument });
      return data.financialAccounts?.accounts.find(
        (one) =>
          isNew(one) &&
          tried.some(({ name, subtypeDetails }) => one.name === name && one.subtypeDetails === subtypeDetails),
      );
    },
    // Writes all the present values over the account that was found, since the member may have
    // changed the form between tries.
    correct: async ({ id: financialAccountId }) => {
      const correction = { mutation: EditAccountDocument, variables: { ...variables, financialAccountId } };
      const { data } = await client.mutate(correction);
      return data?.updateUserFinancialAccount?.financialAccount;
    },
  });
  rereadQueries(NET_WORTH_SCREEN_REFETCH_QUERIES);
  getStore().dispatch(readYodleeProfile());
  // Name and balance come from the server's answer and not from what was typed.
  return { name: account.name, balance: getFDPAccountBalanceNegatedByType(account.balance, account.type) };
};

/** What the server may hold: the account as it was, and as each earlier try would have it. */
type Known = readonly AccountFormData[];

/**
 * One differing state is enough. With a known balance of 100, a failed try at 250 and 100 entered
 * again, the 250 differs, so the balance is sent.
 */
const differs = (known: Known, after: AccountFormData, field: Field) =>
  known.some((one) => one[field] !== after[field]);

/**
 * The request goes out even when no field has changed, with just the id, and so also when the card
 * product is the only change.
 */
const saveDetails = async (financialAccountId: string, known: Known, after: AccountFormData) => {
  const changed = FIELDS.filter((field) => differs(known, after, field));
  const { data } = await getApolloClient().mutate({
    mutation: EditAccountDocument,
    variables: {
      financialAccountId,
      ...toInput(after, changed),
    },
  });
  // Comes before the check, so the net worth queries are read again even if the answer holds no
  // account.
  rereadQueries(NET_WORTH_SCREEN_REFETCH_QUERIES);
  if (!data?.updateUserFinancialAccount?.financialAccount) throw new Error('The account was not changed');
};

/**
 * An account that leaves the credit card category gives up its card if any known state had a
 * product. A credit card is changed when its category is new or some known state had another
 * product. A credit card with no product chosen is left alone.
 */
const saveCardType = async (financialAccountId: string, known: Known, after: AccountFormData) => {
  const hasNewCategory = differs(known, after, 'category');
  const offerId = after.walletCardOffer?.id;
  if (after.category !== 'CREDIT_CARD') {
    if (hasNewCategory && known.some(({ walletCardOffer }) => walletCardOffer))
      await detachAccountCard(financialAccountId);
  } else if (offerId && (hasNewCategory || known.some(({ walletCardOffer }) => walletCardOffer?.id !== offerId))) {
    // Offers are compared by id above, so the same product read again as a new object causes no
    // request.
    await changeAccountCard(financialAccountId, offerId);
  }
};

/** Sends what has changed, the account first and then its wallet card. */
export const editAccount = async (financialAccountId: string, known: Known, after: AccountFormData) => {
  // If this throws, the card is not touched. The next try still has the first state among the
  // known ones, so both steps are worked out afresh.
  await saveDetails(financialAccountId, known, after);
  await saveCardType(financialAccountId, known, after);
};
