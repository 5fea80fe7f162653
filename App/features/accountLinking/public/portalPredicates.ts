type Maybe<Value> = Value | null | undefined;

/** What tells how a portal is doing. A field that wasn't fetched counts as not set. */
export interface PortalStatus {
  authState?: Maybe<string>;
  primarySource?: Maybe<string>;
  isActiveSync?: Maybe<boolean>;
  isRefreshing?: Maybe<boolean>;
  isManualRefreshing?: Maybe<boolean>;
  isBalanceRefreshing?: Maybe<boolean>;
  isAutoRefreshing?: Maybe<boolean>;
  migrationDetails?: Maybe<{ __typename?: string; hasUserConfirmed?: Maybe<boolean> }>;
}

export const getIsPortalInError = (portal: Maybe<PortalStatus>) => portal?.authState === 'ERROR';

/** @public */
export const getIsPortalInUserActionRequired = (portal: Maybe<PortalStatus>) =>
  portal?.authState === 'USER_ACTION_REQUIRED';

/** @public */
export const getIsPortalInErrorOrUserActionRequired = (portal: Maybe<PortalStatus>) =>
  getIsPortalInError(portal) || getIsPortalInUserActionRequired(portal);

export const getIsPortalInMFA = getIsPortalInUserActionRequired;

export const shouldRelinkPortal = getIsPortalInErrorOrUserActionRequired;

/** A Yodlee portal that the member agreed to move counts too, until the new one has taken its place. */
export const getIsPortalLinking = (portal: Maybe<PortalStatus>) =>
  !!portal?.isActiveSync ||
  (portal?.primarySource === 'YODLEE' && (!!portal.migrationDetails?.hasUserConfirmed || portal.authState === 'INIT'));

export const getIsPortalRefreshing = (portal: Maybe<PortalStatus>) =>
  !!portal &&
  !portal.isActiveSync &&
  !!(portal.isRefreshing || portal.isManualRefreshing || portal.isBalanceRefreshing || portal.isAutoRefreshing);

export const getIsPortalLinkingOrRefreshing = (portal: Maybe<PortalStatus>) =>
  getIsPortalLinking(portal) || getIsPortalRefreshing(portal);
