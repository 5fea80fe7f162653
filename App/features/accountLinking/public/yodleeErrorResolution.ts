/*
 * Chooses what an error screen offers for a Yodlee status code: the action of each button and, for
 * one code, replacement texts. The three choices are made separately from the same code.
 */
import { YODLEE_PRIMARY_CTA_ACTIONS, YODLEE_SECONDARY_CTA_ACTIONS } from '@/constants/accountLinking';
import { t } from '@/i18n';
import { YODLEE_RESPONSES } from './yodleeResponses';

const {
  STATUS_ACCOUNT_LOCKED,
  STATUS_LOGIN_FAILED,
  STATUS_SITE_APPLICATION_ERROR,
  STATUS_UPDATE_INFORMATION_EXCEPTION,
} = YODLEE_RESPONSES;

/**
 * An unknown or missing code ends in TRY_AGAIN; only these two statuses send the member to the
 * bank's website.
 */
export const getYodleeErrorPrimaryCTAType = (statusCode?: number) =>
  statusCode === STATUS_ACCOUNT_LOCKED || statusCode === STATUS_UPDATE_INFORMATION_EXCEPTION
    ? YODLEE_PRIMARY_CTA_ACTIONS.GO_TO_BANK_WEBSITE
    : YODLEE_PRIMARY_CTA_ACTIONS.TRY_AGAIN;

/**
 * For a failed login this gives MAYBE_LATER beside the primary TRY_AGAIN.
 */
export const getYodleeErrorSecondaryCTAType = (statusCode?: number) =>
  statusCode === STATUS_LOGIN_FAILED || statusCode === STATUS_SITE_APPLICATION_ERROR
    ? YODLEE_SECONDARY_CTA_ACTIONS.MAYBE_LATER
    : YODLEE_SECONDARY_CTA_ACTIONS.CONTACT_US;

/** Our own words, where they help more than the aggregator's. */
export const getYodleeErrorMessageOverride = (statusCode?: number): { title?: string; description?: string } =>
  statusCode === STATUS_LOGIN_FAILED
    ? {
        title: t('yodleeErrorMessageOverrideStatusLoginFailedTitle'),
        description: t('yodleeErrorMessageStatusLoginFailedDescription'),
      }
    : {};
