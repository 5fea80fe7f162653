import type { Browser, Page } from 'playwright-core';
import { PHONE } from '../browser';
import { signIn } from '../steps/basics';
import { createBusyMember } from '../steps/createBusyMember';

const MEASURED = 4;
const FLIPS = 6;

const isPage = (response: { request(): { postData(): string | null } }) =>
  response.request().postData()?.includes('"GetFinancialTransactions"') ?? false;

const PAGE_SIZE = 50;

/** The list loads more when it is scrolled while its end is near, perhaps several pages. Tells how many rows there are. */
const loadPage = async (page: Page) => {
  let isLoaded = false;
  const loaded = page.waitForResponse(isPage).then((response) => {
    isLoaded = true;
    return Number(/"offset":(\d+)/.exec(response.request().postData() ?? '')?.[1]) + PAGE_SIZE;
  });
  await page.mouse.move(200, 600);
  for (let way = 1; !isLoaded; way = -way) {
    await page.mouse.wheel(0, way > 0 ? 1_000_000 : -200);
    await page.waitForTimeout(50);
  }
  await page.waitForLoadState('networkidle');
  return loaded;
};

/** How long the page's thread is busy with one more page of transactions, and with one edit, when so many are loaded. */
export const timeTransactions = async (browser: Browser, address: string, rows: number) => {
  const context = await browser.newContext({ baseURL: address, viewport: PHONE });
  const page = await context.newPage();
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await page.goto('/');
  await signIn(page, createBusyMember(rows + 500));
  await page.goto(`/?link=${encodeURIComponent('quillhaven-app://open/transactionsscreen')}`);
  await page.getByText('Most recent transactions').waitFor();

  const phone = await context.newCDPSession(page);
  await phone.send('Performance.enable');
  const readBusyTime = async () => {
    const { metrics } = await phone.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0;
  };
  const timeBusy = async (times: number, act: () => Promise<unknown>) => {
    const start = await readBusyTime();
    for (let count = 0; count < times; count += 1) await act();
    return (await readBusyTime()) - start;
  };

  for (let loaded = PAGE_SIZE; loaded < rows; ) loaded = await loadPage(page);
  const more = await timeBusy(MEASURED, () => loadPage(page));

  await page.getByRole('button', { name: /[$]\d/ }).last().click();
  const hide = page.getByRole('switch');
  const flip = async () => {
    await hide.click();
    await page.waitForLoadState('networkidle');
  };
  // The first time, a dialog asks.
  await hide.click();
  await page.getByRole('alertdialog').getByRole('button').last().click();
  const edit = await timeBusy(FLIPS, flip);
  await context.close();
  return { more, edit };
};
