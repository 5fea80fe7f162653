/*
 * Maps the error messages of a Yodlee connection to what the member reads and can do about them.
 * The variants are constants that name their actions, and the screen turns those names into
 * functions, so nothing here navigates. One table leads from message to variant, and a message
 * that it lacks gets the try-again-later one. The texts go through t once, as the module loads, so
 * translations must be ready before it is imported.
 */
import { t } from '@/i18n';

export type YodleeErrorAction = 'relink' | 'close' | 'contactUs' | 'openBank' | 'openHelp';

/**
 * The type allows steps and a hint together, though no variant below uses both.
 */
interface YodleeErrorVariant {
  title: string;
  subtitle: string;
  /** Things to try, one under the other. */
  steps?: Hint[];
  hint?: Hint;
  button: { text: string; action: YodleeErrorAction };
}

/**
 * Without a link the text is drawn plain; with one, the link's own text follows it and runs the
 * action.
 */
export interface Hint {
  text: string;
  link?: { text: string; action: YodleeErrorAction };
}

/**
 * "as const" keeps the action as the literal 'relink'. Without it the type would widen to string
 * and no longer fit the button of a variant.
 */
const RELINK = { text: t('FDPManageProviderAccountRelinkButton'), action: 'relink' } as const;
const OPEN_BANK = { text: t('FDPManageProviderAccountGoToInstitutionButton'), action: 'openBank' } as const;

/**
 * Of the two strings, the first stays plain and the second is the part to press.
 */
const hint = (text: string, link: string, action: YodleeErrorAction): Hint => ({ text, link: { text: link, action } });

/**
 * The one variant with steps: three in order, of which the middle one ends in a link to the help
 * page.
 */
const YodleeLoginError: YodleeErrorVariant = {
  title: t('FDPYodleeLoginErrorTitle'),
  subtitle: t('FDPYodleeLoginErrorSubtitle'),
  steps: [
    { text: t('FDPYodleeLoginErrorBodyPart1') },
    hint(t('FDPYodleeLoginErrorBodyPart2a'), t('FDPYodleeLoginErrorBodyPart2b'), 'openHelp'),
    { text: t('FDPYodleeLoginErrorBodyPart3') },
  ],
  button: RELINK,
};

const YodleeMFAUnavailableError: YodleeErrorVariant = {
  title: t('FDPYodleeMFAUnavailableErrorTitle'),
  subtitle: t('FDPYodleeMFAUnavailableErrorSubtitle'),
  button: RELINK,
};

/**
 * Also the fallback for messages that the table lacks, so its wording has to suit an unknown
 * cause. Its button only closes the screen.
 */
const YodleeTryAgainLaterError: YodleeErrorVariant = {
  title: t('FDPYodleeTryAgainLaterErrorTitle'),
  subtitle: t('FDPYodleeTryAgainLaterErrorSubtitle'),
  hint: hint(t('FDPYodleeTryAgainLaterErrorBodyPart1'), t('FDPYodleeTryAgainLaterErrorBodyPart2'), 'openHelp'),
  button: { text: t('FDPManageProviderAccountGotItButton'), action: 'close' },
};

/**
 * Offers no relink: the one button leads to support.
 */
const YodleeDataRetrievalError: YodleeErrorVariant = {
  title: t('FDPYodleeDataRetrievalErrorTitle'),
  subtitle: t('FDPYodleeDataRetrievalErrorSubtitle'),
  button: { text: t('FDPManageProviderAccountContactUsButton'), action: 'contactUs' },
};

const YodleeMFAInvalidError: YodleeErrorVariant = {
  title: t('FDPYodleeMFAInvalidErrorTitle'),
  subtitle: t('FDPYodleeMFAInvalidErrorSubtitle'),
  button: RELINK,
};

/**
 * The main button leads to the bank and the hint to support. YodleePortalLockedError has the same
 * layout and differs only in its texts.
 */
const YodleeGoToInstitutionError: YodleeErrorVariant = {
  title: t('FDPYodleeGoToInstitutionErrorTitle'),
  subtitle: t('FDPYodleeGoToInstitutionErrorSubtitle'),
  hint: hint(t('FDPYodleeGoToInstitutionErrorBodyPart1'), t('FDPYodleeGoToInstitutionErrorBodyPart2'), 'contactUs'),
  button: OPEN_BANK,
};

const YodleePortalLockedError: YodleeErrorVariant = {
  title: t('FDPYodleePortalLockedErrorTitle'),
  subtitle: t('FDPYodleePortalLockedErrorSubtitle'),
  hint: hint(t('FDPYodleePortalLockedErrorBodyPart1'), t('FDPYodleePortalLockedErrorBodyPart2'), 'contactUs'),
  button: OPEN_BANK,
};

const YodleeNoDataError: YodleeErrorVariant = {
  title: t('FDPYodleeNoDataErrorTitle'),
  subtitle: t('FDPYodleeNoDataErrorSubtitle'),
  hint: hint(t('FDPYodleeNoDataErrorBodyPart1'), t('FDPYodleeNoDataErrorBodyPart2'), 'openHelp'),
  button: RELINK,
};

/**
 * Partial makes a lookup possibly undefined, so the compiler insists on a fallback.
 * INVALID_CREDENTIALS and LOGIN_REQUIRED share one variant on purpose of the same remedy: a new
 * login.
 */
const BY_ERROR_MESSAGE: Partial<Record<string, YodleeErrorVariant>> = {
  MFA_REQUIRED: YodleeMFAUnavailableError,
  INVALID_CREDENTIALS: YodleeLoginError,
  LOGIN_REQUIRED: YodleeLoginError,
  DATA_RETRIEVAL_FAILED: YodleeDataRetrievalError,
  INVALID_MFA: YodleeMFAInvalidError,
  INSTITUTION_REQUIRES_USER_ACTION: YodleeGoToInstitutionError,
  // This, not PORTAL_LOCKED, is the server's word for a locked account.
  INSTITUTION_NOT_SUPPORTED: YodleePortalLockedError,
  NO_DATA_OR_ACCOUNT: YodleeNoDataError,
};

/**
 * 'INVALID_MFA' gives YodleeMFAInvalidError; null, a missing message and an unknown one all give
 * YodleeTryAgainLaterError.
 */
export const getYodleeErrorVariant = (errorMessage?: string | null) =>
  BY_ERROR_MESSAGE[errorMessage ?? ''] ?? YodleeTryAgainLaterError;
