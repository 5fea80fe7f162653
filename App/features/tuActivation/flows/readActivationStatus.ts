/*
 * Reads the member's status from the Apollo cache without sending a request, so the status has to
 * be fetched beforehand. The step decision uses the flags, and the string form serves comparisons.
 */
import { getApolloClient } from '@/graphql/client';
import {
  DerivedCreditScoreActivationStatusDocument,
  GetCreditScoreActivationStatusDocument,
  IsTuSmsVerificationRequiredQueryDocument,
  TuActivationFsmQueryDocument,
  TuAuthenticationStatusProfileDocument,
} from '@/graphql/generated/operations';
import { CreditScoreBlockedReasonEnum } from '@/graphql/generated/schema';

/** Where the member stands with TransUnion, as far as the cache knows. They may be blocked and pending at once. */
export const readActivationStatus = () => {
  const client = getApolloClient();
  const derived = client.readQuery({ query: DerivedCreditScoreActivationStatusDocument });
  const activation = client.readQuery({ query: GetCreditScoreActivationStatusDocument })?.creditScoreActivationStatus;
  const sms = client.readQuery({ query: IsTuSmsVerificationRequiredQueryDocument });
  // `readQuery` gives null when the cache lacks the data. The flags then become false and the
  // reason undefined, which looks just like a member who has not begun.
  return {
    isBlocked: !!derived?._isCreditScoreBlocked,
    isBlockedByOtherEmail: activation?.blockedReason === CreditScoreBlockedReasonEnum.DuplicateEmail,
    isActivated: !!derived?._isCreditScoreActivated,
    isPending: !!derived?._isCreditScorePending,
    /** An empty list counts, too. */
    hasQuestions: !!readStatusProfile()?.questions,
    isSmsRequired: !!sms?._isTuSmsVerificationRequired,
    thinFileReason: activation?.thinFileReason ?? undefined,
  };
};

/**
 * Derived from the function, so a field added there also reaches `ActivationFacts`.
 */
export type ActivationStatus = ReturnType<typeof readActivationStatus>;

/**
 * Gives null or undefined when there is no profile; callers must allow for both.
 */
export const readStatusProfile = () =>
  getApolloClient().readQuery({ query: TuAuthenticationStatusProfileDocument })?.tuAuthenticationStatusProfile;

/** To see whether anything has changed. */
export const readWholeStatus = () =>
  JSON.stringify(getApolloClient().readQuery({ query: TuActivationFsmQueryDocument }));
