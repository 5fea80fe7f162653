import type { Page } from '../journey';
import { pick, press, untilTitled } from './basics';

/**
 * For `allow`: each answer fetches the status, and new insights for the home tab underneath. A journey answers faster
 * than any member.
 */
export const STATUS_AFTER_EACH_ANSWER = /twice in a second: (TuActivationFsmQuery|GetMemberHomeData)/;

/** From "Let's check your credit" to the bureau's first answer, which the four digits decide (`sandbox/README.md`). */
export const introduceOneself = async (page: Page, lastFourDigits = '6789') => {
  await press(page, "Let's go");
  await page.getByRole('textbox', { name: 'Legal first name' }).fill('Nora');
  await page.getByRole('textbox', { name: 'Legal last name' }).fill("O'Brien");
  await press(page, 'Continue');

  await press(page, 'MM / DD / YYYY');
  await pick(page);
  await press(page, 'Continue');

  await page.getByRole('textbox', { name: 'Address', exact: true }).fill('418 Al');
  await press(page, '418 Alder Court, Portland, OR, USA');
  await press(page, 'Continue');

  await page.getByPlaceholder('0000').fill(lastFourDigits);
  await page.getByRole('checkbox', { name: 'I agree' }).click();
  await press(page, 'Continue');
};

/** Both rounds, up to the first score. */
export const answerQuestions = async (page: Page, score = '694') => {
  for (const answers of [['Alder Court', 'Pinnacle Student Loans'], ['2018 to 2021']]) {
    for (const name of answers) await page.getByRole('radio', { name }).click();
    await press(page, 'Continue');
  }
  await untilTitled(page, score);
};

/** The whole activation. In the onboarding its last button has another text. */
export const activateScore = async (page: Page, lastButton: 'Keep going' | 'Continue' = 'Keep going') => {
  await introduceOneself(page);
  await answerQuestions(page);
  await press(page, lastButton);
};
