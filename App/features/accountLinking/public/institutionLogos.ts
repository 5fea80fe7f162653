/*
 * Chooses a picture for a bank or an account, going from the most specific source to a default.
 * Pictures bundled by provider id generally come first, then an address from the record or a
 * picture for the account's type. The small helpers give undefined when they find nothing, which
 * lets the exported functions chain them with ?? and always end at a picture.
 */
import { YodleeAccountTypeMappings } from 'auth-tools/linkedAccounts';
import type { Provider, ProviderAccount, ProviderId, YodleeAccount } from 'auth-tools/types';
import type { Picture } from '@/Images/picture';
import {
  DEFAULT_OVERVIEW_PROVIDER_LOGO,
  DEFAULT_OVERVIEW_PROVIDER_LOGO_BY_TYPE,
  DEFAULT_OVERVIEW_PROVIDER_LOGO_GREY,
  DEFAULT_PROVIDER_LOGO,
  PROVIDER_LOGOS,
} from './providerLogos';

/** The logo addresses that the app can show. @public */
export const SUPPORTED_PORTAL_LOGO_REGEX = /^data:image\/.*;base64|png$/;

type Maybe<Value> = Value | null | undefined;
type TypedAccount = Pick<YodleeAccount, 'yodlee_account_type'>;

/**
 * Either a picture bundled with the app or an address to load one from.
 */
export type LogoSource = Picture | { uri: string };

/** A marketplace institution, a search result or a provider. */
export interface InstitutionWithLogo {
  id?: Maybe<ProviderId>;
  logo?: Maybe<string>;
  logoUrl?: Maybe<string>;
}

/**
 * The wider type admits any string as a key and makes a miss undefined, which the fallbacks rely
 * on.
 */
const LOGOS_BY_TYPE: Partial<Record<string, Picture>> = DEFAULT_OVERVIEW_PROVIDER_LOGO_BY_TYPE;

const squareOf = (id: Maybe<ProviderId>) => PROVIDER_LOGOS[id ?? '']?.square;

/**
 * Two lookups: the account's type gives a mapped kind, and the kind gives the picture. A miss in
 * either ends in undefined.
 */
const ofType = ({ yodlee_account_type: type }: TypedAccount) =>
  LOGOS_BY_TYPE[YodleeAccountTypeMappings[type ?? ''] ?? ''];

/**
 * An address ending in "png" passes, as does base64 image data; one ending in "svg" or with a
 * query after "png" gives undefined, and the caller's default is used.
 */
const fromAddress = (uri: Maybe<string>) => (uri && SUPPORTED_PORTAL_LOGO_REGEX.test(uri) ? { uri } : undefined);

/**
 * The bundled picture wins even when the record brings an address of its own.
 */
export const getProviderLogo = (provider?: Maybe<Pick<Provider, 'id' | 'logo'>>): LogoSource =>
  PROVIDER_LOGOS[provider?.id ?? '']?.normal ?? fromAddress(provider?.logo) ?? DEFAULT_PROVIDER_LOGO;

/** @public */
export const getProviderOverviewLogo = (provider?: Maybe<Pick<Provider, 'id'>>): LogoSource =>
  squareOf(provider?.id) ?? DEFAULT_OVERVIEW_PROVIDER_LOGO;

/** Records of the GraphQL server have their picture in `logoUrl`, the older ones in `logo`. */
export const getProviderOverviewLogoById = (institution?: Maybe<InstitutionWithLogo>, useLogoUrl = false): LogoSource =>
  squareOf(institution?.id) ??
  fromAddress(useLogoUrl ? institution?.logoUrl : institution?.logo) ??
  DEFAULT_OVERVIEW_PROVIDER_LOGO;

/**
 * Looks only at logoUrl, without the bundled pictures, and falls back to the grey default.
 */
export const getFDPInstitutionLogoByPortal = (institution: Maybe<InstitutionWithLogo>): LogoSource =>
  fromAddress(institution?.logoUrl) ?? DEFAULT_OVERVIEW_PROVIDER_LOGO_GREY;

/** @public */
export const getProviderAccountOverviewLogo = (providerAccount: Maybe<ProviderAccount>): LogoSource =>
  squareOf(providerAccount?.provider_account_state.provider_id) ?? DEFAULT_OVERVIEW_PROVIDER_LOGO;

/**
 * With no account the parentheses give null or undefined, and the last ?? then supplies the
 * default.
 */
export const getAccountOverviewLogo = (account?: Maybe<TypedAccount & { provider?: Maybe<Provider> }>): LogoSource =>
  (account && (squareOf(account.provider?.id) ?? ofType(account))) ?? DEFAULT_OVERVIEW_PROVIDER_LOGO;

/** @public */
export const getSubAccountOverviewLogoById = (
  account: Maybe<TypedAccount>,
  providerId: Maybe<ProviderId>,
): LogoSource =>
  (account && providerId ? (squareOf(providerId) ?? ofType(account)) : undefined) ?? DEFAULT_OVERVIEW_PROVIDER_LOGO;

/** Takes any address, whatever its ending. */
export const getSubAccountOverviewLogo = (institution?: Maybe<InstitutionWithLogo>): LogoSource => {
  // An empty logo also gives way to logoUrl here, which ?? would not allow.
  const uri = institution?.logo || institution?.logoUrl;
  return uri ? { uri } : DEFAULT_OVERVIEW_PROVIDER_LOGO;
};
