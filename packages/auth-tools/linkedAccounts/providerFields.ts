/*
 * Reads single fields of a connection and chooses the picture to show for it. The choice runs from
 * the specific to the general: an icon listed for the provider id, then the institution's favicon,
 * then a generic icon for the account type. The last function lets the primary source decide
 * whether the favicon may take part; the others leave that to the caller. Each step moves on only
 * at null or undefined.
 */
import type { ProviderAccount } from '../types';
import { getPrimarySourceFromProviderAccount } from './providerAccounts';
import { CustomProviderIcons, CustomProviderIconsById, genericIconsByYodleeAccountType } from './providerLogos';

type Maybe<Value> = Value | null | undefined;

/** The fields of a connection by name; nothing for one that isn't there. */
export const getIdfromProviderAccount = (one: Maybe<ProviderAccount>) =>
  one?.provider_account_state.provider_account_id;
/**
 * Also the key under which getCustomIconForProviderAccount looks for an icon.
 */
export const getProviderIdfromProviderAccount = (one: Maybe<ProviderAccount>) =>
  one?.provider_account_state.provider_id;
/**
 * The id of the state record itself, a different field from the provider_account_id read above.
 */
export const getProviderAccountStateIdFromProviderAccount = (one: Maybe<ProviderAccount>) =>
  one?.provider_account_state.id;
export const getStateFromProviderAccount = (one: Maybe<ProviderAccount>) => one?.provider_account_state.state;
export const getStatusCodeFromProviderAccount = (one: Maybe<ProviderAccount>) =>
  one?.provider_account_state.status_code;
export const getStatusMessageFromProviderAccount = (one: Maybe<ProviderAccount>) =>
  one?.provider_account_state.status_message;
export const getStateSetAtFromProviderAccount = (one: Maybe<ProviderAccount>) =>
  one?.provider_account_state.state_set_at;
/**
 * The provider needs its own `?.` because a connection may lack it, whereas its state record is
 * taken to be present.
 */
export const getNameFromProviderAccount = (one: Maybe<ProviderAccount>) => one?.provider_account_state.provider?.name;
export const getFaviconFromProviderAccount = (one: Maybe<ProviderAccount>) =>
  one?.provider_account_state.provider?.favicon;
export const getLogoFromProviderAccount = (one: Maybe<ProviderAccount>) => one?.provider_account_state.provider?.logo;
export const getLoginUrlFromProviderAccount = (one: Maybe<ProviderAccount>) =>
  one?.provider_account_state.provider?.login_url;
export const getBankUrlFromProviderAccount = (one: Maybe<ProviderAccount>) =>
  one?.provider_account_state.provider?.provider_details?.baseUrl;
export const getPrimaryErrorActionFromProviderAccount = (one: Maybe<ProviderAccount>) =>
  one?.provider_account_state.error_resolutions?.primary_action;
export const getSecondaryErrorActionFromProviderAccount = (one: Maybe<ProviderAccount>) =>
  one?.provider_account_state.error_resolutions?.secondary_action;
/**
 * No connection and no form both come out as null, unlike the undefined of the getters above.
 */
export const getMfaFormFromProviderAccount = (one: Maybe<ProviderAccount>) =>
  one?.provider_account_state.mfa_form ?? null;
export const getMfaTypeFromProviderAccount = (one: Maybe<ProviderAccount>) =>
  getMfaFormFromProviderAccount(one)?.formType ?? null;

/**
 * A type without an entry gets the generic bank icon, so there is always something to show. The
 * inner default only makes a missing type usable as a key.
 */
export const getGenericIconForAccountType = (type?: Maybe<string>) =>
  genericIconsByYodleeAccountType[type ?? ''] ?? CustomProviderIcons.GENERIC_BANK;

/**
 * Object keys are text, so 643 and '643' find the same icon. An id without one gives undefined,
 * which lets the callers below go on to their next choice.
 */
export const getCustomIconForProviderId = (id: Maybe<number | string>) => CustomProviderIconsById[id ?? ''];

export const getCustomIconForProviderAccount = (one: Maybe<ProviderAccount>) =>
  getCustomIconForProviderId(getProviderIdfromProviderAccount(one));

/**
 * Leaves out the favicon; getBestOrGenericIconForProviderAccount uses this for every source but
 * PLAID.
 */
export const getCustomOrGenericIconForAccount = (one: Maybe<ProviderAccount>, type?: Maybe<string>) =>
  getCustomIconForProviderAccount(one) ?? getGenericIconForAccountType(type);

/**
 * A favicon is used only where no icon is listed for the provider, and the account type matters
 * only when both are missing.
 */
export const getBestIconFromProviderAccount = (one: Maybe<ProviderAccount>, type?: Maybe<string>) =>
  getCustomIconForProviderAccount(one) ?? getFaviconFromProviderAccount(one) ?? getGenericIconForAccountType(type);

/**
 * Has no generic picture to end with, so the result can be undefined and callers must allow for
 * that.
 */
export const getBestImageFromProviderAccount = (one: Maybe<ProviderAccount>) =>
  getLogoFromProviderAccount(one) ?? getFaviconFromProviderAccount(one);

/** Yodlee's favicons aren't fit to show. */
export const getBestOrGenericIconForProviderAccount = (one: Maybe<ProviderAccount>, type?: Maybe<string>) =>
  getPrimarySourceFromProviderAccount(one) === 'PLAID'
    ? getBestIconFromProviderAccount(one, type)
    : getCustomOrGenericIconForAccount(one, type);
