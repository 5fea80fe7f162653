import type { LoginForm, LoginFormField, LoginFormRow, LoginFormState } from '../types';

export interface DisplayField {
  id: number | string;
  name?: string;
  /** "text", "password", "option", "radio", "options", or "image" for a captcha. */
  type?: string;
  value?: string;
  maxLength?: number;
  required: boolean;
  disabled: boolean;
  options?: { value: string; label: string }[];
  imageData?: string;
}

export interface FieldGroup {
  id: number | string;
  label: string;
  subLabel: '';
  type: 'field-group';
  fields: DisplayField[];
}

/** Several rows of which the member fills in one. The form keeps the chosen index under `id`. */
export interface ChoiceGroup {
  id: number | string;
  label: string;
  type: 'choice';
  options: { value: number; label: string }[];
  choices: FieldGroup[];
  value: 0;
}

type DisplayRow = FieldGroup | ChoiceGroup;

export const isUserIDField = (field: LoginFormField) => field.name === 'LOGIN';
export const isPasswordField = (field: LoginFormField) => field.type === 'password';
export const isCaptchaField = (field: LoginFormField) => !!field.image;
export const isChoiceField = (row: LoginFormRow) => !!row.fieldRowChoice?.includes('Choice');

/** The aggregator sends signed bytes. A text is Base64 already. */
export const arrayBufferToBase64 = (image: readonly number[] | string) =>
  typeof image === 'string' ? image : btoa(image.map((byte) => String.fromCharCode(byte & 0xff)).join(''));

export const formatOption = ({ optionValue, displayText }: NonNullable<LoginFormField['option']>[number]) => ({
  value: optionValue,
  label: displayText,
});

export const formatField = (field: LoginFormField): DisplayField => ({
  id: field.id,
  name: field.name,
  type: field.type,
  value: field.value,
  maxLength: field.maxLength,
  required: !field.isOptional,
  disabled: !field.valueEditable,
  ...(field.image && { type: 'image', imageData: `data:image/bmp;base64,${arrayBufferToBase64(field.image)}` }),
  ...(field.option && { options: field.option.map(formatOption) }),
});

export function formatRow({ id, label, field: fields, providerName }: LoginFormRow & { providerName?: string }) {
  const [first] = fields;
  const labelOf = () => {
    if (isCaptchaField(first)) return 'Security code';
    return isPasswordField(first) && providerName ? `${providerName} ${label}` : label;
  };
  const group: FieldGroup = {
    id,
    label: labelOf(),
    subLabel: '',
    type: 'field-group',
    fields: fields.map(formatField),
  };
  return group;
}

/** Puts each group of alternatives where its number says: "0003 Choice" becomes the third row. */
export function addChoicesToFields(
  alternatives: ReadonlyMap<string, readonly (LoginFormRow & { providerName?: string })[]>,
  rows: DisplayRow[],
) {
  for (const [position, choices] of alternatives) {
    rows.splice(Math.max(Number.parseInt(position, 10) - 1, 0), 0, {
      id: choices[choices.length - 1].id,
      label: 'Choose one',
      type: 'choice',
      options: choices.map(({ label }, value) => ({ value, label })),
      choices: choices.map(formatRow),
      value: 0,
    });
  }
}

/** The rows that the form shows, top to bottom. */
export function mapLoginForm({ row: rows = [], providerName }: LoginForm): DisplayRow[] {
  const alternatives = new Map<string, (LoginFormRow & { providerName?: string })[]>();
  const result: DisplayRow[] = [];
  for (const row of rows) {
    const named = { ...row, providerName };
    if (!isChoiceField(row)) result.push(formatRow(named));
    else alternatives.set(row.fieldRowChoice ?? '', [...(alternatives.get(row.fieldRowChoice ?? '') ?? []), named]);
  }
  addChoicesToFields(alternatives, result);
  return result;
}

/** Whether every field that must be answered is. Of alternatives, all count. */
export const isFormComplete = ({ row: rows = [] }: LoginForm, answers: LoginFormState) =>
  rows.every((row) => row.field.every(({ id, isOptional }) => isOptional !== false || !!answers[id]));

/** The address of a login page as members know it: "bank.com/login". */
export function formatLoginUrl(url?: string | null) {
  const [, host, path] = /^[\w+.-]+:\/\/(?:[^/?#@]*@)?([^/?#]+)([^?#]*)/.exec(url ?? '') ?? [];
  return host && host + path.replace(/\/$/, '');
}
