/*
 * Expands short descriptions of institutions into full bank records with a login form. createBanks
 * walks the institutions in their order and numbers rows and fields with two counters that run on
 * from one bank to the next, so adding a row shifts the ids of those after it.
 */
import type { LoginFormField, LoginFormRow } from 'auth-tools/types';

export type Field = Pick<LoginFormField, 'name' | 'type' | 'maxLength' | 'isOptional' | 'option'> & { size?: number };

export interface Row {
  label: string;
  fields: Field[];
  /** The member fills in this row or one of its neighbours of the same kind. */
  isChoice?: boolean;
}

/** What the aggregator knows of an institution besides its form. */
interface Details {
  baseUrl: string;
  loginUrl: string;
  forgetPasswordUrl: string;
  authType: string;
  mfaType?: string;
  isAutoRefreshEnabled: boolean;
  lastModified: string;
  containerNames: string[];
}

interface Institution {
  name?: string;
  providerId?: number;
  formId: number;
  rows: Row[];
  logoFormat?: 'svg' | 'png';
  /**
   * Without details the bank has no login_url or provider_details, and its forgetPasswordURL is
   * made from formId.
   */
  details?: Details;
  /** Further fields of the record. */
  record?: { id: number; is_deprecated: boolean };
}

/**
 * Field ids count up from 2863 and would reach the first row id after 2508 fields.
 */
const FIRST_ROW_ID = 5371;
const FIRST_FIELD_ID = 2863;
const IMAGE_HOST = 'https://images.yodlee.test';

export const formatPosition = (position: number) => String(position).padStart(4, '0');

/**
 * Without a name the result adds no keys when spread, so the bank has no name, favicon or logo.
 */
const createLook = ({ name, providerId, logoFormat = 'svg' }: Institution) =>
  name && {
    name,
    favicon: `${IMAGE_HOST}/favicon/${providerId}.png`,
    logo: `${IMAGE_HOST}/logo/${providerId}.${logoFormat}`,
  };

/**
 * Container names become upper-case keys here: "loan" gives LOAN with 90 transaction days.
 */
const createProviderDetails = (institution: Institution, details: Details) => ({
  ...createLook(institution),
  ...details,
  id: institution.providerId,
  status: 'Supported',
  oAuthSite: false,
  primaryLanguageISOCode: 'EN',
  languageISOCode: 'EN',
  countryISOCode: 'US',
  PRIORITY: 'COBRAND',
  containerAttributes: Object.fromEntries(
    details.containerNames.map((name) => [name.toUpperCase(), { numberOfTransactionDays: 90 }]),
  ),
});

/** Records of institutions as the aggregator sends them. No row or field of any form shares its id with another. */
export const createBanks = <Key extends string>(institutions: Record<Key, Institution>) => {
  let rowId = FIRST_ROW_ID;
  let fieldId = FIRST_FIELD_ID;

  const createRows = (rows: Row[]): LoginFormRow[] => {
    // Starts anew for each form, unlike the ids. Rows 1, 2, choice, choice, 5 get 0001, 0002, 0003
    // Choice, 0003 Choice, 0004. Two separate choices need an ordinary row between them, or they
    // become one.
    let position = 0;
    return rows.map(({ label, fields, isChoice }, index) => {
      // Alternatives share a position.
      if (!isChoice || !rows[index - 1]?.isChoice) position++;
      // A field's own settings override the defaults, but the id comes last and is always the
      // counter's.
      return {
        id: rowId++,
        label,
        form: '0001',
        fieldRowChoice: formatPosition(position) + (isChoice ? ' Choice' : ''),
        field: fields.map((field) => ({ isOptional: false, valueEditable: true, value: '', ...field, id: fieldId++ })),
      };
    });
  };

  const createBank = (institution: Institution) => {
    const { formId, rows, details, record } = institution;
    return {
      ...record,
      ...createLook(institution),
      ...(details && { login_url: details.loginUrl, provider_details: createProviderDetails(institution, details) }),
      login_form: {
        formType: 'login',
        id: formId,
        forgetPasswordURL: details?.forgetPasswordUrl ?? `https://bank-${formId}.test/forgot-password`,
        row: createRows(rows),
      },
    };
  };

  // Object.fromEntries loses the key names, which the cast brings back.
  const banks = Object.entries<Institution>(institutions).map(([key, bank]) => [key, createBank(bank)]);
  return Object.fromEntries(banks) as Record<Key, ReturnType<typeof createBank>>;
};
