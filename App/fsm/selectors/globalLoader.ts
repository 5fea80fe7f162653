/*
 * Decides from the store whether a loader covers the app, which message goes with it and when a
 * dismiss button is offered. The checks run from general to specific: a hidden app, an explicit
 * override, then a pending sign-out outside Yodlee, or the current route and active flow within
 * it. The message and the button are worked out separately from the loader, so conditions shared
 * between them must be kept in step.
 */
import { signout } from 'auth-tools/actions';
import { getIsProviderAccountInState } from 'auth-tools/linkedAccounts';
import {
  getIsAttemptingMFA,
  getIsFetchingSelectedProviderDetails,
  getIsLoggingIntoSelectedProvider,
  isRequestPending,
} from 'auth-tools/selectors';
import { FSM_TYPES } from '@/constants/flowTypes';
import { t } from '@/i18n';
import { ScreenConfigs } from '@/navigation/screenConfigs';
import { getGlobalLoaderOverrideStatus, isHiddenFromStrangers } from '@/store/selectors/appStatus';
import { getCurrentRoute, getIsYodlee } from '@/store/selectors/navigation';
import type { RootState } from '@/store/state';
import type { NativeNavigationFSM } from '../base';
import { getActiveFlow, getActiveYodleeFlow, type YodleeFlow } from './activeFlow';

type Flow = Pick<NativeNavigationFSM, '_type' | '_embedder'>;

/** The onboarding and the credit activation, in all their forms, have screens of their own for a sign-out. */
const SHOWING_SIGNOUT = new Set<string>([
  FSM_TYPES.ONBOARDING,
  FSM_TYPES.TU_ACTIVATION,
  FSM_TYPES.CREDIT_TAB_TU_ACTIVATION,
  FSM_TYPES.ONBOARDING_TU_ACTIVATION,
  FSM_TYPES.APPSFLYER_TU_ACTIVATION,
  FSM_TYPES.FEED_TU_ACTIVATION,
]);
/**
 * Climbs from the flow through its embedders until a type matches or none is left. A step of
 * another type still counts when it runs inside the onboarding.
 */
const showsSignout = ({ _type, _embedder }: Flow): boolean =>
  SHOWING_SIGNOUT.has(_type) || (!!_embedder && showsSignout(_embedder));

const isLinkingBusy = (state: RootState, flow?: YodleeFlow) =>
  getIsLoggingIntoSelectedProvider(state.identity) ||
  getIsAttemptingMFA(state.identity) ||
  getIsProviderAccountInState(flow?.data.selectedProviderAccount, 'AUTHENTICATED');

/** The app waits for something that the member can't work without. Asked after every action. */
export const shouldShowGlobalLoader = (state: RootState): boolean => {
  if (isHiddenFromStrangers(state)) return true;
  const override = getGlobalLoaderOverrideStatus(state);
  // Only null means that there is no override. An override of false ends the decision here and
  // keeps the loader away even during a sign-out.
  if (override !== null) return override;

  if (!getIsYodlee(state)) {
    if (!isRequestPending(state.identity, signout.NAME)) return false;
    const flow = getActiveFlow(state);
    return !flow || !showsSignout(flow);
  }

  const { Login, Mfa } = ScreenConfigs.Yodlee;
  const route = getCurrentRoute(state);
  if (route !== Login.route && route !== Mfa.route) return false;
  const flow = getActiveYodleeFlow(state);
  // Login needs an active Yodlee flow, while Mfa doesn't: there a pending login is enough, even
  // when `flow` is undefined.
  if (route === Login.route) return !!flow && isLinkingBusy(state, flow);
  return isLinkingBusy(state, flow) || getIsFetchingSelectedProviderDetails(state.identity);
};

export const getLoadingMessage = (state: RootState) => {
  const screens = ScreenConfigs.Yodlee;
  switch (getCurrentRoute(state)) {
    case screens.Login.route:
      return getIsFetchingSelectedProviderDetails(state.identity) ? null : t('yodleeLoginLoadingMessage');
    case screens.Mfa.route:
      return t('yodleeMFALoadingMessage');
    case screens.Error.route:
      return t('yodleeErrorLoadingMessage');
    default:
      return null;
  }
};

/** Logging in to an institution may go on in the background. @public */
export const getIsLoadingYodlee = (state: RootState) => {
  const { Login, Mfa } = ScreenConfigs.Yodlee;
  const route = getCurrentRoute(state);
  // On Mfa, fetching the provider details brings up the loader but makes this false, so that wait
  // has no dismiss button.
  return (route === Login.route || route === Mfa.route) && !getIsFetchingSelectedProviderDetails(state.identity);
};
export const showDismissButton = getIsLoadingYodlee;
export const getDismissButtonOptions = () => ({
  text: t('yodleeLoadingFooterLink'),
  description: t('yodleeLoadingFooterMessage'),
});
