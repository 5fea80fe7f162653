import { readPath } from '@/boot/readPath';
import { ANTI_FRAUD_ERROR_TYPE, ANTI_FRAUD_REQUEST_ACTION_ASKS } from '@/constants/antiFraud';
import { getLocalFeatureOverridePropertyValue } from '@/devtools/overrides';

/** Headers that ask the identity service for a certain decision, when a tester has chosen one for the action. */
export const getAntiFraudConfig = (
  actionName: keyof typeof ANTI_FRAUD_REQUEST_ACTION_ASKS,
): { headers?: Record<string, string> } => {
  const decision = getLocalFeatureOverridePropertyValue('ANTIFRAUD', actionName);
  if (!decision) return {};
  const override = { ask: ANTI_FRAUD_REQUEST_ACTION_ASKS[actionName], decision };
  return { headers: { 'X-Test-State': JSON.stringify({ antifraud: { ask_permission_overrides: [override] } }) } };
};

/** Did the identity service refuse the request on a suspicion? */
export const getIsAntiFraudError = (failure: unknown) => readPath(failure, 'data.error.type') === ANTI_FRAUD_ERROR_TYPE;

/** What it wants instead: one of `ANTI_FRAUD_DECISIONS`. */
export const getAntiFraudErrorType = (failure: unknown) => readPath(failure, 'data.error.data.decision');
