/*
 * Takes a member through the longer road to a score, where the bureau answers the first try with
 * trouble and then asks for a phone number, the whole SSN and a previous address. The account is
 * made before the app opens, so the road begins with a sign-in. The steps depend on each other's
 * screens and can't change places.
 */
import { journey } from '../journey';
import { answerQuestions, introduceOneself, STATUS_AFTER_EACH_ANSWER } from '../steps/activation';
import { createAccount, declineOffer, enterCredentials, press, untilTitled } from '../steps/basics';

journey('a member of whom the bureau wants to know more gets their score all the same', async ({ page, allow }) => {
  allow(/Error in TU createCustomer/, STATUS_AFTER_EACH_ANSWER);
  await createAccount(page, 'ines@example.com');
  await page.goto('/');
  await press(page, 'Sign in');
  await enterCredentials(page, 'ines@example.com');
  await press(page, 'Sign in');
  await page.getByRole('textbox', { name: 'Security answer' }).fill('fluffy');
  await press(page, 'Continue');
  await declineOffer(page, 'Turn on Touch ID');
  await press(page, 'Get started');

  await introduceOneself(page, '1111');
  await untilTitled(page, 'TransUnion had a bit of trouble');
  await press(page, 'Continue');
  const phoneNumber = page.getByRole('textbox', { name: 'Phone number' });
  await phoneNumber.fill('5045550177');
  // They correct the area code, and have to erase the bracket behind it.
  for (const key of [...Array(10).fill('ArrowLeft'), ...Array(3).fill('Backspace')]) await phoneNumber.press(key);
  // Waiting for the disabled button shows that the erasing has reached the form before the next
  // digit is typed.
  await page.getByRole('button', { name: 'Send code', disabled: true }).waitFor();
  await phoneNumber.press('3');
  await press(page, 'Send code');
  await page.getByRole('textbox', { name: 'Security code' }).fill('123456');
  await press(page, 'Submit code');

  // The index counts from 0 and the labels from 1, so '987' goes into part 1 and '1111' into part
  // 3.
  for (const [index, digits] of ['987', '65', '1111'].entries()) {
    await page.getByLabel(`SSN, part ${index + 1} of 3`).fill(digits);
  }
  await press(page, 'Continue');
  // Just the beginning is typed, because the address has to be chosen from the suggestions.
  await page.getByRole('textbox', { name: 'Previous address' }).fill('42 Fi');
  await press(page, '42 Finch Lane, Eugene, OR, USA');
  await press(page, 'Continue');
  await untilTitled(page, 'Confirm your current address');
  await press(page, 'Continue');
  await answerQuestions(page);
});
