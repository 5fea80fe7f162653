import {
  FinishPortalMigrationDocument,
  GetPortalByIdWithMigrationDetailsDocument,
  GetPortalByInstitutionIdDocument,
  NotifyPlaidLinkEventDocument,
  type NotifyPlaidLinkEventMutationVariables,
  ReinitializeFinancialPortalMutationDocument,
} from '@/graphql/generated/operations';
import { createAction, createAsyncAction, createQuestion, queryServer } from '../core';
import type { SelectedProvider } from './accountLinking';

// The payloads are whole replies of the GraphQL client: what was asked for stands under `data`.

export const getPortalForInstitution = createQuestion(
  'getPortalForInstitution',
  (variables: { marketplaceInstitutionId: string }) => ({
    makeRequest: (_state, { apolloClient }) =>
      queryServer(apolloClient, { query: GetPortalByInstitutionIdDocument, variables }),
    meta: variables,
  }),
);

export const getPortalMigrationDetails = createQuestion(
  'getPortalMigrationDetails',
  (variables: { portalId: string }) => ({
    makeRequest: (_state, { apolloClient }) =>
      queryServer(apolloClient, { query: GetPortalByIdWithMigrationDetailsDocument, variables }),
    meta: variables,
  }),
);

export const finishPortalMigration = createAsyncAction('finishPortalMigration', (variables: { portalId: string }) => ({
  makeRequest: (_state, { apolloClient }) =>
    apolloClient.mutate({ mutation: FinishPortalMigrationDocument, variables }),
  meta: variables,
}));

/** Makes a linked institution ready to be linked again. `redirectUri` is for banks with a sign-in page of their own. */
export const reinitializePortal = createAsyncAction(
  'reinitializePortal',
  (financialPortalId: string, redirectUri?: string) => ({
    makeRequest: (_state, { apolloClient }) =>
      apolloClient.mutate({
        mutation: ReinitializeFinancialPortalMutationDocument,
        variables: { financialPortalId, redirectUri },
      }),
    meta: { financialPortalId },
  }),
);

type LinkEvent = NotifyPlaidLinkEventMutationVariables;

/** Tells the server what happens on the page where the member links a bank. */
export const publishLinkEvent = createAsyncAction(
  'publishLinkEvent',
  (
    event: LinkEvent['event'],
    eventBody: LinkEvent['eventBody'],
    { source = 'PLAID', ...details }: Omit<LinkEvent, 'event' | 'eventBody'> = {},
  ) => ({
    makeRequest: (_state, { apolloClient }) =>
      apolloClient.mutate({
        mutation: NotifyPlaidLinkEventDocument,
        variables: { ...details, event, eventBody, source },
        fetchPolicy: 'no-cache',
      }),
    meta: { event, financialPortalId: details.financialPortalId, isQuiet: true },
  }),
);

export const RESET_PLAID_ONBOARDING = 'RESET_PLAID_ONBOARDING';
export const resetPlaidOnboarding = createAction(RESET_PLAID_ONBOARDING);

export const startRelink = createAction<unknown>('startRelink');
/** The institution that the member picked and that can't be linked. */
export const chooseUnavailableProvider = createAction<SelectedProvider>('chooseUnavailableProvider');
export const setIsYodleeToPlaidMigrationEnabled = createAction<boolean>('setIsYodleeToPlaidMigrationEnabled');
export const setIsPlaidLinkFirstEnabled = createAction<boolean>('setIsPlaidLinkFirstEnabled');
