/*
 * Checks the sentence and the analytics kind for cards, loans, both together, an unnamed bank and
 * an empty report.
 */
import { describeOpportunities } from './describeOpportunities';

const at = (institutionCanonicalName: string, numberOfAccounts: number) => ({
  institutionCanonicalName,
  numberOfAccounts,
});

// In the second row Meridian's single account leaves a remainder of 1, hence "another bank"; in
// the last, Redstone's two give "other lenders". The 12 cards without a bank name get the sentence
// that names nobody.
it.each([
  [[at('Juniper', 1)], [], 'a credit card with Juniper on your credit report. Link it', 'cc_only'],
  [[at('Juniper', 2), at('Meridian', 1)], null, 'credit cards with Juniper and another bank on your', 'cc_only'],
  [
    [at('Juniper', 1)],
    [at('Fernwood', 2)],
    'a credit card and two loans on your credit report. Link them',
    'ccs_and_loans',
  ],
  [[at('', 12)], [], '12 credit cards on your credit report.', 'cc_only'],
  [[], [at('Fernwood', 1), at('Redstone', 2)], 'loans with Fernwood and other lenders on your', 'loans_only'],
])('tells of %j and %j', (cards, loans, words, kinds) => {
  const { text, attributes } = describeOpportunities(cards, loans);
  expect(text).toContain(`We spotted ${words}`);
  expect(attributes.cc_or_loans_linked).toBe(kinds);
});

it('claims nothing when the report shows nothing', () => {
  expect(describeOpportunities().text).toBeUndefined();
});
