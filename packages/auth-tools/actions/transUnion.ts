/*
 * Takes a member through TransUnion credit enrolment with async actions whose GraphQL replies have
 * their keys renamed by a field map before they become the payload. Replies about the member's
 * standing go through `STATUS_FIELDS`, credit reports through `REPORT_FIELDS`. Some failures also
 * leave a local flag in the Apollo cache for screens to read; the error is then thrown on, so the
 * action still fails. Accepting terms goes through `IdentitySDK` instead of GraphQL.
 */
import { readPath, readText } from '@/boot/readPath';
import {
  AuthenticateCreditProfileDocument,
  AuthenticateCreditProfileQuestionsDocument,
  DeactivateCreditProfileDocument,
  EnrollCreditProfileDocument,
  InitializeCreditProfileDocument,
  IsTuDuplicateEmailDocument,
  IsTuRateLimitedDocument,
  RefreshCreditProfileDocument,
  TuEnrollFailedDocument,
} from '@/graphql/generated/operations';
import type { ServerRequest } from '@/sdk/http';
import { createAction, createAsyncAction, outcomeOf, type RequestOptions } from '../core';
import {
  TU_CREDIT_REPORT_PROFILE_FIELD_MAP as REPORT_FIELDS,
  TU_AUTHENTICATION_STATUS_PROFILE_FIELD_MAP as STATUS_FIELDS,
} from '../transUnion/fieldMaps';
import type { TuAuthenticationStatusProfile, TuCreditReportProfile } from '../types';
import { mapKeysDeep } from '../utils';
import { updateIdentityProfile } from './profiles';

interface TuAddress {
  address_line_1: string;
  address_line_2?: string;
  city: string;
  state: string;
  zip_code: string;
}

/** With either the last four digits of the Social Security number or all of them. */
export interface TuCustomer {
  first_name: string;
  last_name: string;
  date_of_birth: string;
  mailing_address: TuAddress;
  previous_address?: TuAddress;
  partial_ssn?: string;
  full_ssn?: string;
}

/**
 * Serves both the mailing and the previous address. A missing second line stays undefined.
 */
const addressInputOf = (address: TuAddress) => ({
  addressLine1: address.address_line_1,
  addressLine2: address.address_line_2,
  city: address.city,
  state: address.state,
  zipCode: address.zip_code,
});

/**
 * Copies named fields only, so extra keys on the customer don't reach the server. The `&&`
 * matters: without it, a customer with no previous address would make `addressInputOf` read fields
 * of undefined.
 */
const customerInputOf = (customer: TuCustomer) => ({
  firstName: customer.first_name,
  lastName: customer.last_name,
  dateOfBirth: customer.date_of_birth,
  mailingAddress: addressInputOf(customer.mailing_address),
  previousAddress: customer.previous_address && addressInputOf(customer.previous_address),
  partialSsn: customer.partial_ssn,
  fullSsn: customer.full_ssn,
});

/** What the identity service said when the GraphQL server asked it. */
const errorDataOf = (failure: unknown) => readPath(failure, 'graphQLErrors.0.extensions.response.body.error.data');

/** Lets the screens of the activation know why it can't go on. */
const handleCreateTUCustomerError = (failure: unknown, apolloClient: RequestOptions['apolloClient']) => {
  const data = errorDataOf(failure);
  // The service's own message wins; the GraphQL error's message is the fallback when that one is
  // missing or empty.
  const message = readText(data, 'internal_message') || readText(failure, 'graphQLErrors.0.message');
  // Compared word for word, so other wording from the server leaves the flag unset.
  if (message === 'User has attempted authentication too many times') {
    apolloClient.writeQuery({ query: IsTuRateLimitedDocument, data: { _isTuRateLimited: true } });
  }
  const blockingEmail = readText(data, 'blocking_emails.0');
  // The flag goes together with the address that holds the enrolment. Only the first address is
  // used, and without one nothing is written.
  if (message === 'Active TU Enrollment already exists for SSN' && blockingEmail) {
    apolloClient.writeQuery({
      query: IsTuDuplicateEmailDocument,
      data: { _isTuDuplicateEmail: true, _tuDuplicateEmail: blockingEmail },
    });
  }
};

/** Asks TransUnion for the member's credit file. */
export const createTUCustomer = createAsyncAction(
  'createTUCustomer',
  (customer: TuCustomer, trustSessionId?: string) => ({
    makeRequest: async (_state, { apolloClient }) => {
      try {
        const { data } = await apolloClient.mutate({
          mutation: InitializeCreditProfileDocument,
          variables: { customer: customerInputOf(customer), trustSessionId },
        });
        return mapKeysDeep(data?.initializeCreditProfile, STATUS_FIELDS);
      } catch (failure) {
        // The flags are written before the error is thrown on, so the cache already holds the
        // reason when the request fails.
        handleCreateTUCustomerError(failure, apolloClient);
        throw failure;
      }
    },
    // A refusal fails with the service's error data if it has some. Other outcomes, and refusals
    // without such data, keep the original failure. The meta tells whether a full number was
    // given, not the number itself.
    parseFail: (failure) => (outcomeOf(failure) === 'refused' && errorDataOf(failure)) || failure,
    meta: { isFullSSN: Boolean(customer.full_ssn) },
  }),
);

export interface TuAnswer {
  question_id: string;
  answer_id: string;
}

/**
 * The two mutations answer under different field names. Unwrapping the field here gives the caller
 * one value, which it can tell apart by `__typename`.
 */
const sendAnswers = async (
  apolloClient: RequestOptions['apolloClient'],
  answers: readonly TuAnswer[],
  useQuestionsMutation: boolean,
) => {
  // For example, `{ question_id: '1', answer_id: '4' }` is sent as `{ questionId: '1', answerId:
  // '4' }`.
  const variables = {
    answers: answers.map(({ question_id, answer_id }) => ({ questionId: question_id, answerId: answer_id })),
  };
  if (!useQuestionsMutation) {
    const mutation = AuthenticateCreditProfileDocument;
    return (await apolloClient.mutate({ mutation, variables })).data?.authenticateCreditProfile;
  }
  const mutation = AuthenticateCreditProfileQuestionsDocument;
  return (await apolloClient.mutate({ mutation, variables })).data?.authenticateCreditProfileQuestions;
};

type CreditReportTransform = (report: TuCreditReportProfile) => TuCreditReportProfile;

/**
 * Answers TransUnion's questions. The payload is the credit report or, with `useQuestionsMutation`, maybe the status with
 * more questions. `transforms` change the report of a test member before it is kept.
 */
export const setTUAuthentication = createAsyncAction(
  'setTUAuthentication',
  (
    answers: readonly TuAnswer[],
    transforms?: readonly CreditReportTransform[],
    useQuestionsMutation: boolean = false,
  ) => ({
    makeRequest: async (
      { identity },
      options,
    ): Promise<TuCreditReportProfile | TuAuthenticationStatusProfile | undefined> => {
      const result = await sendAnswers(options.apolloClient, answers, useQuestionsMutation);
      // The typename picks the field map, not `useQuestionsMutation`, since that mutation may
      // bring either kind of reply.
      if (result?.__typename === 'CreditProfileAuthStatusProfile') return mapKeysDeep(result, STATUS_FIELDS);
      // A missing reply or another type gives an undefined payload instead of an error.
      if (result?.__typename !== 'TuCreditReportIdentityProfile') return undefined;

      const report: TuCreditReportProfile = mapKeysDeep(result, REPORT_FIELDS);
      // The transforms are skipped when the report has no current address. Without transforms the
      // report is returned as it came, with no further request.
      if (!report.current_address || !transforms?.length) return report;
      // Each transform gets the result of the one before, so their order counts. The changed
      // report is then stored as the member's profile, and the outcome of that update becomes the
      // payload.
      return updateIdentityProfile(
        {
          data: transforms.reduce((changed, transform) => transform(changed), report),
          profileType: options.IdentitySDK.PROFILES.TU_CREDIT_REPORT_PROFILE,
        },
        { identity, opts: options },
        true,
      );
    },
  }),
);

export const enrollTUCustomer = createAsyncAction('enrollTUCustomer', () => ({
  makeRequest: async (_state, { apolloClient }) => {
    try {
      const { data } = await apolloClient.mutate({ mutation: EnrollCreditProfileDocument });
      return mapKeysDeep(data?.enrollCreditProfile, REPORT_FIELDS);
    } catch (failure) {
      // Set only when the server has refused. After any other failure the flag is left alone, as
      // nothing was decided about the member.
      if (outcomeOf(failure) === 'refused')
        apolloClient.writeQuery({ query: TuEnrollFailedDocument, data: { _tuEnrollFailed: true } });
      throw failure;
    }
  },
}));

/** With `shouldPurge`, the old report is gone at once. */
export const refreshTUCreditProfile = createAsyncAction('refreshTUCreditProfile', (shouldPurge?: boolean) => ({
  // `shouldPurge` isn't sent with the mutation. It travels in the meta, for whatever handles the
  // action.
  makeRequest: async (_state, { apolloClient }) => {
    const { data } = await apolloClient.mutate({ mutation: RefreshCreditProfileDocument });
    return mapKeysDeep(data?.refreshCreditProfile, REPORT_FIELDS);
  },
  // If it fails, what was there stays, and can be pulled again.
  meta: { shouldPurge, isQuiet: true },
}));

/**
 * The reply is a status and not a report, hence `STATUS_FIELDS`, as in `createTUCustomer`.
 */
export const deactivateTUCustomer = createAsyncAction('deactivateTUCustomer', () => ({
  makeRequest: async (_state, { apolloClient }) => {
    const { data } = await apolloClient.mutate({ mutation: DeactivateCreditProfileDocument });
    return mapKeysDeep(data?.deactivateCreditProfile, STATUS_FIELDS);
  },
}));

export const restartTUFlow = createAction('restartTUFlow');

/**
 * The meta repeats which terms were accepted but leaves out `serverRequest`, which is handed to
 * the SDK alone.
 */
export const acknowledgeTOS = createAsyncAction(
  'acknowledgeTOS',
  (type: string, source: string, version: string, serverRequest?: ServerRequest) => ({
    makeRequest: (_state, { IdentitySDK }) => IdentitySDK.acknowledgeTOS(type, source, version, serverRequest),
    meta: { tosEntry: { type, source, version } },
  }),
);
