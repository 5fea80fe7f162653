/*
 * Registers the changes around cash flow: entering an income, and setting everything up from
 * nothing. Both ways of setting up share linkBank, which stops at the question about income, and
 * they differ in which later step is the one put to the test.
 */
import type { PhonePage } from '../../phone/PhonePage';
import { press, untilTitled } from '../../steps/basics';
import { change } from '../change';
import { connectBank, report } from '../linkPage';

change('an income is entered', {
  link: 'enter-estimated-income',
  // The field is looked for without a name, which relies on its being the only one on the screen.
  prepare: (page) => page.getByRole('textbox').fill('4321'),
  send: 'Save',
});

const linkBank = async (page: PhonePage) => {
  await press(page, 'Get set up');
  await press(page, 'Link account: Checking');
  await page.getByRole('checkbox', { name: 'I agree' }).click();
  await press(page, 'Continue');
  await report(page, 'event', { event_name: 'OPEN' });
  await connectBank(page);
  await press(page, "Done, that's everything");
  await untilTitled(page, 'Enter your monthly income');
};

change('cash flow is set up, with an income', {
  member: 'thinfile',
  link: 'cash-flow',
  prepare: linkBank,
  send: 'Continue',
});

change('cash flow is set up, with a bill', {
  member: 'thinfile',
  link: 'cash-flow',
  // "Continue" is pressed here already, so the income is behind the member before the state is
  // noted, and only saving the bill counts as the change.
  prepare: async (page) => {
    await linkBank(page);
    await press(page, 'Continue');
    await page.getByRole('button', { name: /^Streamwell/ }).click();
    await press(page, 'Add');
  },
  send: 'Save 1 bill',
});
