import { readPath, readText } from '@/boot/readPath';
import { t } from '@/i18n';

/** What the identity service says when it refuses a request. Each reads the failure of that request. */

const flag = (name: string) => (failure: unknown) => Boolean(readPath(failure, `data.error.data.${name}`));

export const isMustSetPasswordError = flag('user_must_set_password');
export const isRequiresPasswordError = flag('requires_password');
export const isRequiresEmailError = flag('requires_email');
export const isProviderIdConfictError = flag('provider_id_conflict');

/** The member can go on another way, so the failure needs no toast. */
export const isUserRecoverableError = (failure: unknown) =>
  isMustSetPasswordError(failure) || isRequiresPasswordError(failure) || isProviderIdConfictError(failure);

export const parseErrorResponse = (failure: unknown) =>
  readText(failure, 'data.error.type') ?? readText(failure, 'error.type');

const passwordMessage = (failure: unknown) => readText(failure, 'data.error.data.fields.password.0.user_message');

export const createPasswordError = (failure: unknown) => passwordMessage(failure) ?? t('createPasswordError');

/** @public */
export const updatePasswordError = (failure: unknown) => passwordMessage(failure) ?? t('updatePasswordError');

export const updateEmailError = (failure: unknown) => {
  const data = readPath(failure, 'data.error.data');
  if (readText(data, 'internal_message') === 'invalid password') return t('incorrectPassword');
  if (readText(data, 'fields.email.0.internal_message') === 'must be unique') return t('duplicateEmailError');
  return t('updateEmailError');
};
