/*
 * Checks the sample forms for unique ids, the grouping of alternatives and a complete captcha
 * image.
 */
import { mapLoginForm } from 'auth-tools/linkedAccounts';
import { banks, banksObj, sampleCaptchaResponse } from './sampleProviderForms';

it('has forms of which no row or field shares its id with another', () => {
  const ids = banks.flatMap(({ login_form }) =>
    login_form.row.flatMap(({ id, field }) => [id, ...field.map((f) => f.id)]),
  );
  // 41 rows and 43 fields, as one of Navient's rows has three. Both numbers change with the
  // samples.
  expect(ids).toHaveLength(41 + 43);
  expect(new Set(ids).size).toBe(ids.length);
});

it('puts alternatives where their number says', () => {
  const typesOf = (bank: (typeof banks)[number]) => mapLoginForm(bank.login_form).map(({ type }) => type);
  const group = 'field-group';
  expect(typesOf(banksObj.navient)).toEqual([group, group, 'choice', group, group, group]);
  // The nameless bank is the fifteenth; its three rows yield two entries.
  expect(typesOf(banks[14])).toEqual(['choice', group]);
});

it('draws a complete bitmap file', () => {
  const { image } = sampleCaptchaResponse.row[0].field[0];
  expect(image).toHaveLength(50_286);
  expect(String.fromCharCode(...image.slice(0, 2))).toBe('BM');
});
