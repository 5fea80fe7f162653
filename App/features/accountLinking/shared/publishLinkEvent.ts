/*
 * Sends account-linking events to the back end as a GraphQL mutation, in two forms: one hands the
 * promise to the caller, the other turns a rejection into a log line.
 */
import { createNamedLogger } from '@/boot/logging';
import { getApolloClient } from '@/graphql/client';
import {
  PublishFinancialDataLinkEventDocument,
  type PublishFinancialDataLinkEventMutationVariables,
} from '@/graphql/generated/operations';

const logger = createNamedLogger('accountLinking/linkEvents');

export const publishLinkEvent = (variables: PublishFinancialDataLinkEventMutationVariables) =>
  getApolloClient().mutate({ mutation: PublishFinancialDataLinkEventDocument, variables });

/** For events that the back end only records: nothing depends on its answer. */
export const reportLinkEvent = (variables: PublishFinancialDataLinkEventMutationVariables) => {
  // The log line names the event alone, without the error or the other variables.
  publishLinkEvent(variables).catch(() => logger.log(`${variables.event} was not reported`));
};
