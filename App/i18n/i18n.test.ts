/*
 * Checks the text lookup of `t` case by case: the form chosen by a count, values put into
 * placeholders, nested entries, and keys without a text, which come back as they are.
 */
import { type TextKey, type TextOptions, t } from '.';

/**
 * Looks like both kinds of mark and ends in `$&`, which a replacement string would expand; it has
 * to come out unchanged.
 */
const ODDLY_NAMED = 'AT&T <$t(cancel, {})> {{provider}} $&';

// Each row holds a description, key, options and expected text. A count of 7.5 is cut to 7 before
// it is shown, and the text '2' counts as the number 2.
it.each<[string, TextKey, TextOptions | undefined, string]>([
  ['a plain text', 'cancel', undefined, 'Cancel'],
  ['the form for exactly this count', 'daysAgo', { count: 0 }, 'today'],
  ['the form for exactly this count', 'daysAgo', { count: 1 }, '1d ago'],
  ['the plural form', 'daysAgo', { count: 2 }, '2d ago'],
  ['the plural form for a count given as text', 'daysAgo', { count: '2' }, '2d ago'],
  ['the plural form for none', 'hour', { count: 0 }, '0 hours'],
  ['the plain text for one', 'scoreChangePts', { count: 1 }, '1 pt'],
  ['a whole count', 'lastUpdateHours', { count: 7.5 }, 'Updated 7h ago'],
  ['an empty form', 'tuDrivenFdpActivationValuePropsCCs2', { count: 0 }, ''],
  ['a number in words', 'tuDrivenFdpActivationValuePropsCCsLoans1', { count: 3 }, 'We spotted three credit cards '],
  [
    'a larger number in digits',
    'tuDrivenFdpActivationValuePropsCCsLoans1',
    { count: 12 },
    'We spotted 12 credit cards ',
  ],
  ['a value as it was typed', 'billsharkHowItWorks1', { provider: ODDLY_NAMED }, `Submit your ${ODDLY_NAMED} details.`],
  ['nothing for a missing value', 'plusMoreNumber', undefined, '+ more'],
  ['a nested entry', 'financialAccountSubcategorySelectionTitleArray.1.CREDIT_CARD', undefined, 'credit card'],
  ['the key of a family without a count', 'daysAgo', undefined, 'daysAgo'],
  ['an unknown key', 'no.such.text' as TextKey, { count: 2 }, 'no.such.text'],
  ['the name of a built-in method', 'toString' as TextKey, undefined, 'toString'],
])('gives %s', (_what, key, options, text) => {
  expect(t(key, options)).toBe(text);
});
