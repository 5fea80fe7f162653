/*
 * Decides which texts and controls belong to each error of a linked bank. The views are plain
 * data: a control only names its action, and the component that renders it has to supply the
 * behaviour. `getViewOfError` picks the view for a portal in error, and the exported authenticated
 * view has no problem to show. The texts are looked up as the module loads, so `t` must be ready
 * by then.
 */
import type { ReactNode } from 'react';
import { t } from '@/i18n';
import { NoAccountsErrorSubtitle } from '../shared/NoAccountsErrorSubtitle';

interface Control {
  text: string;
  action: 'unlink' | 'relink' | 'dismiss';
}

/** What the screen of one linked bank says and offers. */
export interface PortalView {
  /**
   * Problem and button may be missing, but the link is required, so a view offers at least one
   * control.
   */
  problem?: { title: string; subtitle: ReactNode };
  button?: Control;
  link: Control;
}

const UNLINK: Control = { text: t('FDPManageProviderAccountDeletePrompt'), action: 'unlink' };

export const FDPManageAuthenticatedProviderAccount: PortalView = { link: UNLINK };

const FDPManageErrorInstitutionNotSupportedProviderAccount: PortalView = {
  problem: {
    title: t('FDPManageProviderAccountDetailsTitleInErrorInstitutionNotSupported'),
    subtitle: t('FDPManageProviderAccountDetailsSubTitleInErrorInstitutionNotSupported'),
  },
  button: { text: t('FDPManageProviderAccountDetailsErrorInstitutionNotSupportedButton'), action: 'dismiss' },
  link: UNLINK,
};

/**
 * Here the roles are swapped: unlinking is the main button, and the link merely dismisses.
 */
const FDPManageErrorUnlinkProviderAccount: PortalView = {
  problem: {
    title: t('FDPManageProviderAccountDetailsTitleInErrorUnlink'),
    subtitle: t('FDPManageProviderAccountDetailsSubTitleInErrorUnlink'),
  },
  button: UNLINK,
  link: { text: t('FDPManageProviderAccountDetailsErrorUnlinkDismiss'), action: 'dismiss' },
};

/**
 * Has no button, because neither a repair nor a dismissal is offered, only unlinking.
 */
const FDPManageErrorMFANotSupportedProviderAccount: PortalView = {
  problem: {
    title: t('FDPManageProviderAccountDetailsTitleInErrorMFANotSupported'),
    subtitle: t('FDPManageProviderAccountDetailsSubtitleInErrorMFANotSupported'),
  },
  link: UNLINK,
};

const FDPManageErrorNoAccounts: PortalView = {
  problem: { title: t('NoAccountsErrorTitle'), subtitle: <NoAccountsErrorSubtitle /> },
  link: UNLINK,
};

const FDPManageGenericErrorProviderAccount: PortalView = {
  problem: {
    title: t('FDPManageGenericErrorProviderAccountDetailsTitle'),
    subtitle: t('FDPManageGenericErrorProviderAccountDetailsSubtitle'),
  },
  button: { text: t('FDPManageProviderAccountRelinkButton'), action: 'relink' },
  link: UNLINK,
};

/**
 * `Partial` makes a lookup possibly undefined, so the type checker accounts for codes without an
 * entry.
 */
const BY_ERROR_MESSAGE: Partial<Record<string, PortalView>> = {
  INSTITUTION_NOT_SUPPORTED: FDPManageErrorInstitutionNotSupportedProviderAccount,
  INVALID_CREDENTIALS: FDPManageErrorUnlinkProviderAccount,
  MFA_NOT_SUPPORTED: FDPManageErrorMFANotSupportedProviderAccount,
  NO_DATA_OR_ACCOUNT: FDPManageErrorNoAccounts,
};

/**
 * `MFA_NOT_SUPPORTED` gives its own view; a null or unlisted code falls through to the generic
 * one, whose button offers to relink.
 */
export const getViewOfError = (errorMessage?: string | null) =>
  BY_ERROR_MESSAGE[errorMessage ?? ''] ?? FDPManageGenericErrorProviderAccount;
