/*
 * Declares the app's actions that carry no request of their own: lock, session, navigation, push,
 * activity records, analytics, cache metadata and developer settings. Where a function is given,
 * it shapes the caller's arguments into the payload; a bare type argument instead states what the
 * caller passes. Nothing here changes state or has a side effect: that is left to whatever listens
 * for these actions. Changing a payload's field names therefore means changing its listeners too.
 */
import { createAction } from 'auth-tools/core';
import type { ProviderId } from 'auth-tools/types';
import type { RootViewType } from 'shell/navigation';
import type { FlexEventConfig } from '../slices/analytics';
import type { AppActivityType } from '../slices/appActivity';
import type { NetworkState, Permission } from '../slices/appStatus';
import type { CacheEntry } from '../slices/cachingMetadata';
import type { ScreenMetadata } from '../slices/navigation';
import type { StatusActivityType } from '../slices/statusActivity';

/**
 * What a click on a card's apply link reports. The id may be a number or a string, so compare ids
 * with care: 12 and '12' are not strictly equal.
 */
interface ClickedCard {
  card: { id: number | string; name: string; slug: string };
  creditScoreCategory?: string | null;
  intention?: string;
  isStale?: boolean;
}

// Encrypted copy of sensitive slices

export const enableEncryption = createAction('Enable syncing of encrypted data');
/**
 * Switching on and off are two actions without a payload, unlike the PIN flag further down, which
 * carries a boolean.
 */
export const disableEncryption = createAction('Disable syncing of encrypted data');
/** Sent by the encryption epic only: puts the encrypted copy of a store path back into the store. */
export const syncEncryptionToStore = createAction('Sync encryption data to store', (path: string, data: unknown) => ({
  path,
  data,
}));

// Global loader and local data

export const dismissGlobalLoader = createAction('Dismiss Global Loader');
/** True forces the global loader on, false forces it off, whatever the usual rule says. */
export const setGlobalLoaderOverride = createAction('Set global loader override', (overrideStatus: boolean) => ({
  overrideStatus,
}));
/**
 * Not the same as an override of false, which still forces the loader off: this one ends the
 * forcing.
 */
export const clearGlobalLoaderOverride = createAction('Clear global loader override');
/** The global loader hides the app from somebody who has not passed its lock yet, whatever the override says. */
export const setHiddenFromStrangers = createAction('Hide the app from strangers', (isHidden: boolean) => ({
  isHidden,
}));
/** Takes a key and its value, or a record of several. */
export const addLocalData = createAction(
  'Add local data',
  (data: string | Record<string, unknown>, value?: unknown): Record<string, unknown> =>
    typeof data === 'string' ? { [data]: value } : data,
);
/**
 * Takes one key or a list of keys, just as `addLocalData` takes one pair or a record of several.
 */
export const removeLocalData = createAction<string | readonly string[]>('Remove local data');
/**
 * Takes a record only; the form with a key and a value belongs to `addLocalData`.
 */
export const addLocalOnboardingData = createAction<Record<string, unknown>>('add data to state.onboarding.local');
export const resetOnboardingData = createAction('Reset all onboarding data');

// Deep links

export const deferHandlingDeeplink = createAction('Set deeplink', (uri: string) => ({ uri }));
/**
 * Carries no address, so a listener has to know from the state which deeplink is waiting.
 */
export const leaveDeeplinkBehind = createAction('The member whom a deeplink waits for has left');
export const clearDeeplink = createAction('Clear any existing deeplink');

// App lock, PIN and permissions

export const enableBiometricAppLock = createAction('Enable biometric app lock');
/**
 * The phone keeps its own setup of the lock. `QHAppLock.updateAppLockState` builds it from the
 * store, so it has to run after the store has taken in this change.
 */
export const disableBiometricAppLock = createAction('Disable biometric app lock');
/**
 * The flag alone locks nothing: the lock's configuration asks for a PIN only if the flag is set
 * and a PIN code is there as well.
 */
export const setPinLockEnabled = createAction('Set PIN lock enabled flag', (enabled: boolean) => ({ enabled }));
/**
 * Null stands for having no PIN; the lock's configuration then leaves the PIN out, even with the
 * flag still set.
 */
export const updatePinCode = createAction('Update PIN code', (pinCode: string | null) => ({ pinCode }));
/**
 * Tells what the device can do, not what the member chose: that is the matter of the two biometric
 * lock actions above.
 */
export const setBiometricVerificationSupported = createAction<boolean>(
  'Update whether biometric verification is supported',
);
/**
 * One permission at a time can be pending, and null says that none is.
 */
export const setPendingPermission = createAction<Permission | null>('Set the permission that is currently pending');

// App lifecycle and session

export const appLaunched = createAction('App launched');
export const appMadeActive = createAction('App made active');
export const appMadeInactive = createAction('App made inactive');
/**
 * The network state is itself the payload, with no field around it.
 */
export const networkStatusChanged = createAction<NetworkState>('App network status changed');
/**
 * Picks the two fields by name, so a caller may pass a larger event object without the rest of it
 * ending up in the action.
 */
export const keyboardStateChanged = createAction(
  'Keyboard state changed',
  ({ keyboardIsVisible, keyboardHeight }: { keyboardIsVisible: boolean; keyboardHeight: number }) => ({
    keyboardIsVisible,
    keyboardHeight,
  }),
);
/** Ends the session; `authType` is the onboarding path on which the member continues. */
export const appSignout = createAction(
  'Perform app specific signout requirements and then signout from identity',
  (authType?: string) => ({ authType }),
);
export { clearMemberData } from 'auth-tools/clearMemberData';
/**
 * Inactivity and old age have separate actions, so a listener can tell why the token was made to
 * expire.
 */
export const expireAccessTokenViaInactivity = createAction('Expire Access Token Via Inactivity');
export const expireAccessTokenViaMaxAge = createAction('Expire Access Token Via Max Age');
export const overrideRefreshTimeout = createAction('Override Refresh Timeout');
/**
 * The flag can go both ways: false marks the onboarding as not completed again.
 */
export const setIsOnboardingFsmComplete = createAction(
  'Set whether or not the onboardingFSM has completed',
  (complete: boolean) => ({ complete }),
);

// Navigation

export const rootSettled = createAction('Root settled', (type: RootViewType) => ({ type }));
/**
 * The route and its metadata travel in one action, so a listener never sees a new route with the
 * metadata of the old one.
 */
export const screenTransitioned = createAction(
  'Screen transitioned',
  (route: string, screenMetadata: ScreenMetadata) => ({ route, screenMetadata }),
);
export const screenTransitionedToHome = createAction('Home screen visible');
export const screenTransitionedToPresentation = createAction('Presentation screen visible');
/**
 * Opening and closing carry no name or count, so the pair can't tell which modal is meant.
 */
export const showModal = createAction('Record that the user is currently in a modal');
export const dismissModal = createAction('Record that the user is currently not in a modal');
export const tabBarVisibilityChanged = createAction(
  'Record that the bottom nav tab bar visibility has changed',
  (visible: boolean) => ({ visible }),
);
export const togglePickerVisibility = createAction('Record that picker visiblity has changed', (visible: boolean) => ({
  visible,
}));

// Push notifications

/** `pushType` is the subscription key for which the member is asked. */
export const askForPushPermissions = createAction('Asking for push permissions', (pushType: string) => ({ pushType }));
export const deviceTokenReceived = createAction<string>('Device token received');
export const pushDeviceRegistered = createAction('Push notifications registered');
export const pushEnabledReceived = createAction<boolean>('Push enabled received');

// App activity records

export const recordAppActivity = createAction(
  'Record app activity',
  (activityType: AppActivityType, activityOptions?: Record<string, unknown>) => ({ activityType, activityOptions }),
);
/**
 * Has the same payload as `eraseAppActivity` below; only the action's type tells resetting from
 * erasing.
 */
export const resetAppActivityRecord = createAction('Reset app activity record', (activityType: AppActivityType) => ({
  activityType,
}));
export const eraseAppActivity = createAction('Erase app activity', (activityType: AppActivityType) => ({
  activityType,
}));
export const tuSMSVerificationRequired = createAction('SMS verification required');
export const tuSMSVerificationCompleted = createAction('SMS verification completed');

// Linked provider accounts

export const recordProviderAccountActivity = createAction(
  'record updates for activity on provider accounts',
  (activityType: StatusActivityType, providerAccountIds: ProviderId[]) => ({ activityType, providerAccountIds }),
);
/**
 * Names no accounts, unlike `recordProviderAccountActivity`, so it concerns the kind of activity
 * as a whole.
 */
export const notifyProviderAccountActivity = createAction(
  'record updates to a provider activity',
  (activityType: StatusActivityType) => ({ activityType }),
);
/**
 * Names accounts but no kind of activity, so a listener can't clear just one kind. An empty list
 * names no account.
 */
export const clearProviderAccountActivity = createAction(
  'clear specified providers account activity',
  (providerAccountIds: ProviderId[]) => ({ providerAccountIds }),
);
export const yodleeAccountBecameActive = createAction(
  'Yodlee account became active',
  (providerAccountId: ProviderId) => ({ providerAccountId }),
);

// Marketplace, content and analytics

export const selectMarketplaceCategory = createAction(
  'marks marketplace category as selected for a given entity and product type',
  (entityType: string, productType: string, category: string) => ({ entityType, productType, category }),
);
/**
 * The card's data stays nested under `cardData`, beside which further fields could be added
 * without a clash.
 */
export const clickApplyNow = createAction('Apply now link clicked', (cardData: ClickedCard) => ({ cardData }));
export const clickLearnContent = createAction('Learn article content clicked', (articleUrl: string) => ({
  articleUrl,
}));
export const userViewingBillsharkSavings = createAction('User viewing Billshark savings');
export const receivedInternalWebViewEvent = createAction(
  'Received an INTERNAL_USER_EVENT event from an embedded webview',
  (eventName: string, eventValues?: Record<string, unknown>) => ({ eventName, eventValues }),
);
/**
 * Without `eventProps` the payload still has that key, with the value undefined.
 */
export const trackFlexEvent = createAction(
  'Track flex event',
  (eventConfig: FlexEventConfig, eventProps?: Record<string, unknown>) => ({ eventConfig, eventProps }),
);
export const clearTrackedEventData = createAction('Clear tracked event data for dev menu');

// Which request results are cached

export const updateRetriableActionCache = createAction(
  'Updates cache metadata',
  (actionName: string, metadataInfo: CacheEntry) => ({ actionName, metadataInfo }),
);
/**
 * Takes a whole cache entry, as the update does, and not just a key.
 */
export const clearRetriableActionCache = createAction(
  'Clears a cache metadata',
  (actionName: string, metadataInfo: CacheEntry) => ({ actionName, metadataInfo }),
);
export const clearAllRetriableActionCache = createAction('Clears all existing retriable actions cache');
/**
 * Has no payload and so can't be narrowed; `expireRetriableActionCache` does the same for one
 * action, or for one of its keys.
 */
export const expireAllRetriableActionCache = createAction('Expires all existing retriable actions cache');
/** Without a key, every cached result of the action expires. */
export const expireRetriableActionCache = createAction(
  'Expires a group of action cache key entires',
  (actionName: string, cacheKey?: unknown) => ({ actionName, cacheKey }),
);

// Developer menu

/** Without a date, today counts again. */
export const updateEffectiveDateOverride = createAction(
  'Change the redux store of the date to use in time-related requests',
  (date?: Date) => ({ date }),
);
export const setBiometricUnlockDeviceBlocklistEnabled = createAction(
  'Enable/disable biometric auth device blocklist',
  (enabled: boolean) => ({ enabled }),
);
