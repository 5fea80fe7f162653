import type { Page } from '../journey';

/** Texts by the names of their fields. */
export const enter = async (page: Page, texts: Record<string, string>) => {
  for (const [name, text] of Object.entries(texts)) await page.getByRole('textbox', { name }).fill(text);
};

/** From the list that the field opens. */
export const choose = async (page: Page, field: string, option: string) => {
  await page.getByRole('button', { name: new RegExp(`^${field}`) }).click();
  await page.getByRole('radio', { name: option, exact: true }).click();
};
