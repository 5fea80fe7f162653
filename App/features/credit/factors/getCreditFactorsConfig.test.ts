/*
 * Pins the wording of a factor's figure: ages with and without years or months, the short form of
 * large amounts, and the empty text for a missing value or an unknown factor.
 */
import { getCreditFactorsConfig } from './getCreditFactorsConfig';

it.each([
  ['age_and_mix_of_accounts', '4.10', '4 yrs 10 mnths'],
  ['age_and_mix_of_accounts', '1.0', '1 yr '],
  ['age_and_mix_of_accounts', '0.7', '7 mnths'],
  ['age_and_mix_of_accounts', '6', '6 yrs '],
  ['age_and_mix_of_accounts', undefined, ''],
  ['balances', '241748', '$241,748'],
  ['balances', '1200000', '$1M'],
  ['payment_history', '98', '98 out of 100'],
  ['something_new', '1', ''],
])('words %s of %s as "%s"', (factor, value, text) => {
  // A row without a value passes null as the whole metric.
  expect(getCreditFactorsConfig(factor, value ? { value, secondaryValue: '100' } : null).ctaName).toBe(text);
});
