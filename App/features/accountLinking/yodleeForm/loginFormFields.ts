import type { LoginForm } from 'auth-tools/types';

/** @public */
export const flattenFormFields = ({ row: rows = [] }: LoginForm) => rows.flatMap((row) => row.field);

/** The fields that the return key leads through. */
export const getTextFieldIds = (form: LoginForm) =>
  flattenFormFields(form).flatMap(({ id, type }) => (type === 'option' || type === 'image' ? [] : id));

export const getRowIdByFieldId = ({ row: rows = [] }: LoginForm): Partial<Record<string, string | number>> =>
  Object.fromEntries(rows.flatMap((row) => row.field.map(({ id }) => [id, row.id])));

/** "First Bank User ID" is "User ID" under that bank's logo. */
export const trimProviderName = (providerName: string | null | undefined, label: string) =>
  providerName ? label.replace(`${providerName} `, '') : label;
