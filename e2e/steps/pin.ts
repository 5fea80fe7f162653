/*
 * Turns the PIN on in the settings and types it at the lock, with the same digits by default, so
 * what was set also opens.
 */
import type { Page } from '../journey';
import { openSettings, press } from './basics';

const PIN = '4829';

/** For a member in the tabs. Ends in the settings. */
export const setPin = async (page: Page) => {
  await openSettings(page);
  await press(page, 'PIN Off');
  await page.getByRole('switch', { name: 'Access app with PIN' }).click();
  await page.getByRole('textbox', { name: 'PIN' }).fill(PIN);
  await press(page, 'Save');
  await page.getByRole('button', { name: 'PIN On' }).waitFor();
};

export const findLock = (page: Page) => page.getByRole('alertdialog', { name: 'Quillhaven is locked' });

export const enterPin = async (page: Page, pin = PIN) => {
  // Looks inside the lock, so that a button of the same name on the screen beneath isn't pressed.
  for (const digit of pin) await findLock(page).getByRole('button', { name: digit, exact: true }).click();
};
