/*
 * Reads from an insight's action whether it can be pressed and where it leads.
 */
import { isSupportedDeepLink } from '@/deeplinks/isSupportedDeepLink';
import type { UserInsight } from './UserInsight';

type WithActions = Pick<UserInsight, 'actions'>;

/** Only an insight's first action counts. */
export const getActionData = ({ actions }: WithActions) => actions?.[0]?.appAction ?? undefined;

export const isUserInsightActionable = (insight: WithActions) => {
  const action = getActionData(insight);
  // A web link counts even without a mobile target; any other type needs one.
  return action?.targetType === 'WEB_LINK' || Boolean(action?.mobileTarget);
};

/** Where a press on the insight leads. */
export const getActionUrl = (insight: WithActions) => {
  const { mobileTarget, target } = getActionData(insight) ?? {};
  // The general target steps in when the mobile one is missing or unsupported.
  return mobileTarget && isSupportedDeepLink(mobileTarget) ? mobileTarget : target;
};
