import { getApolloClient } from '@/graphql/client';
import {
  DerivedCreditScoreActivationStatusDocument,
  GetCreditScoreActivationStatusDocument,
  IsTuSmsVerificationRequiredQueryDocument,
  TuAuthenticationStatusProfileDocument,
} from '@/graphql/generated/operations';

/** Where the member stands with TransUnion, as far as the cache knows. They may be blocked and pending at once. */
export const readActivationStatus = () => {
  const client = getApolloClient();
  const derived = client.readQuery({ query: DerivedCreditScoreActivationStatusDocument });
  const profile = client.readQuery({ query: TuAuthenticationStatusProfileDocument })?.tuAuthenticationStatusProfile;
  const activation = client.readQuery({ query: GetCreditScoreActivationStatusDocument })?.creditScoreActivationStatus;
  const sms = client.readQuery({ query: IsTuSmsVerificationRequiredQueryDocument });
  return {
    isBlocked: !!derived?._isCreditScoreBlocked,
    isActivated: !!derived?._isCreditScoreActivated,
    isPending: !!derived?._isCreditScorePending,
    /** An empty list counts, too. */
    hasQuestions: !!profile?.questions,
    isSmsRequired: !!sms?._isTuSmsVerificationRequired,
    thinFileReason: activation?.thinFileReason ?? undefined,
  };
};
