import type { Page as BrowserPage } from 'playwright-core';
import type { Page } from '../journey';
import { press, untilTitled } from './basics';

/**
 * For `allow`: the app looks at a bank that is being read every few seconds. When that meets a change, it looks again, and
 * when it meets another look, both ask. What it finds, first accounts and then transactions, renews Home each time.
 */
export const LOOK_AT_BANK = /twice in a second: Get(FinancialDataProfileForUser|MemberHomeData)/;

/** What stands before a member's first link. */
export const verifyPhoneAndAgree = async (page: Page) => {
  await page.getByRole('textbox', { name: 'Phone number' }).fill('5035550188');
  await press(page, 'Send code');
  await page.getByRole('textbox', { name: 'Security code' }).fill('123456');
  await press(page, 'Submit code');
  await untilTitled(page, 'Please agree to these terms before linking with Plaid');
  await page.getByRole('checkbox', { name: 'I agree' }).click();
  await press(page, 'Continue');
};

/** On the page of Plaid. `sandbox/README.md` names the banks at which something else happens than a link. */
export const linkBank = async (page: BrowserPage, name = 'Copperfield Bank') => {
  const frame = page.locator('iframe[title="Plaid"]').last();
  // A click inside the frame doesn't wait for the screen around it to stand still.
  await frame.hover();
  await frame.contentFrame().getByRole('button', { name }).click();
  await frame.contentFrame().getByRole('button', { name: 'Continue' }).click();
};

/** On the login form of a bank that is linked through Yodlee. */
export const logInToBank = async (page: Page, userName: string) => {
  await page.getByRole('textbox', { name: 'User ID' }).fill(userName);
  await page.getByRole('textbox', { name: 'Password' }).fill('bank-secret');
  await press(page, 'Link account');
};
