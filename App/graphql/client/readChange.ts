import type { Operation } from '@apollo/client/core';
import { getMainDefinition, isMutationOperation } from '@apollo/client/utilities';
import type { OperationDefinitionNode } from 'graphql';
import type { Mutation } from '@/graphql/generated/schema';

type ChangeKind =
  /** It adds something, or begins it. Done twice, it may be there twice. */
  | 'adds'
  /** It gives something its value, or deletes it. Done twice, it comes out the same. */
  | 'sets'
  /** What the member has seen and chosen. It can be set twice as well, and no figure depends on it. */
  | 'note'
  /** The server fetches what it knows anew, as it does by itself from time to time. If that fails, nothing is outdated. */
  | 'renewal'
  /** It tells the server something. What the app shows stays as it is, and nobody has to know that it failed. */
  | 'report';

const KINDS: Record<Exclude<keyof Mutation, '__typename'>, ChangeKind> = {
  updateSubscriptionProfile: 'note',
  acknowledgeTermsOfService: 'note',
  updateMembershipAppActivity: 'note',

  addMobileAppDevice: 'report',
  publishWrenMessages: 'report',
  publishViewedPYCRExperience: 'report',
  publishFinancialDataLinkEvent: 'report',

  initializeCreditProfile: 'adds',
  authenticateCreditProfile: 'adds',
  authenticateCreditProfileQuestions: 'adds',
  enrollCreditProfile: 'adds',
  refreshCreditProfile: 'renewal',
  deactivateCreditProfile: 'adds',

  reinitializeFinancialPortal: 'adds',
  finishPortalMigration: 'adds',
  refreshFinancialPortal: 'adds',
  deleteFinancialPortal: 'sets',
  setFinancialPortalIsDeleting: 'note',

  // A member has one at most.
  createManualTransactionAccount: 'sets',
  createUserFinancialAccount: 'adds',
  updateUserFinancialAccount: 'sets',
  deleteUserFinancialAccount: 'sets',
  updateFinancialAccountVisibility: 'sets',

  createFinancialTransaction: 'adds',
  updateFinancialTransaction: 'sets',
  deleteFinancialTransaction: 'sets',
  updateFinancialTransactionVisibility: 'sets',
  updateFinancialMerchantTransactionCategory: 'sets',

  addNetWorthHomeIntegrated: 'adds',
  addNetWorthRealAssetSelfReported: 'adds',
  editNetWorthRealAssetSelfReported: 'sets',
  deleteNetWorthRealAsset: 'sets',
  updateNetWorthAccountVisibility: 'sets',
  updateNetWorthRealAssetIsHiddenFromNetWorth: 'sets',

  addUserWalletCard: 'adds',
  updateUserWalletCard: 'sets',
  removeUserWalletCard: 'sets',
  setUserReportedCreditCards: 'sets',
  removeUserReportedCreditCard: 'sets',
};

/** With this event of a linking page, the server makes the connection. Its accounts, and their figures, come later. */
const LINKED = 'AUTHENTICATION_SUCCESS';

/** What a mutation does, by its root field: the app's have one each. A query changes nothing. */
export const readChange = ({ query, variables }: Operation): ChangeKind | undefined => {
  if (!isMutationOperation(query)) return undefined;
  const [field] = (getMainDefinition(query) as OperationDefinitionNode).selectionSet.selections;
  const name = 'name' in field ? field.name.value : '';
  if (name === 'publishFinancialDataLinkEvent' && variables.event === LINKED) return 'adds';
  return KINDS[name as keyof typeof KINDS];
};
