import { ProviderAccountState, YodleeAccountTypes } from 'auth-tools/constants';
import {
  YODLEE_ERROR_STYLE,
  YODLEE_PRIMARY_CTA_ACTIONS,
  YODLEE_PROVIDER_REFRESH_LOCATIONS,
  YODLEE_SECONDARY_CTA_ACTIONS,
} from '@/constants/accountLinking';
import { NetWorthAccountVisibilityType } from '@/constants/accounts';
import { each, event, optional, required } from '../defineEvent';
import { REQUEST_ERROR_DETAILS } from '../requestErrorDetails';

/** Linked institutions. */
export const YODLEE = {
  DELETED_PROVIDER_ACCOUNT: event('Unlinked an institution', {
    providerName: required('string'),
    providerAccountStateId: required('string'),
  }),
  UPDATED_ACCOUNT_VISIBILITY: event('Hid an account, or showed it again', {
    isHidden: required('boolean'),
    ...each(
      required('string'),
      'accountId',
      'accountName',
      'accountStatus',
      'accountType',
      'providerAccountStateId',
      'providerName',
    ),
    visibilityType: optional(NetWorthAccountVisibilityType),
  }),
  PROVIDER_REFRESH: {
    ATTEMPTED_REFRESH: event('Asked for the newest figures of an institution', {
      providerAccountStateId: required('string'),
      accountId: optional('string'),
      accountType: optional(YodleeAccountTypes),
      providerName: required('string'),
      location: optional(YODLEE_PROVIDER_REFRESH_LOCATIONS),
      minsSinceLastRefresh: required('number'),
    }),
  },
  ONBOARDING: {
    ERROR: event('An institution could not be linked', {
      yodleeStatusCode: optional('number'),
      errorCategory: optional(YODLEE_ERROR_STYLE),
      ...REQUEST_ERROR_DETAILS,
    }),
    PRESSED_ERROR_CTA: event('Pressed a button of the error screen', {
      ctaType: required({ ...YODLEE_PRIMARY_CTA_ACTIONS, ...YODLEE_SECONDARY_CTA_ACTIONS }),
    }),
    CHANGE_PROVIDER_ACCOUNT_STATE: event(
      'Linking an institution came a step further; with the time that the last step took',
      {
        accountState: required(ProviderAccountState),
        prevAccountState: optional(ProviderAccountState),
        prevAccountStateDuration: optional('number'),
        providerId: required('number'),
        enableDismissDuration: optional('number'),
      },
    ),
    PROVIDERS: {
      VIEWED_PAGE: event('Opened the search for institutions'),
      CANT_FIND_BANK: event('Told us of an institution that the search lacks', { unfoundProvider: required('string') }),
    },
    SUCCESS: { VIEWED_PAGE: event('Saw that the institution is linked') },
  },
};
