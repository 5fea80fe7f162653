import type { Page } from '../journey';
import { readAll } from '../phone/find';
import type { Phone } from '../phone/Phone';

const TABS = ['Home', 'Cash flow', 'Net worth'];
/** The deepest screen lies over fewer. */
const MAX_STEPS_BACK = 12;

export const goToTabs = async (phone: Phone, page: Page) => {
  const home = page.getByRole('tab', { name: 'Home' });
  const exit = page.getByRole('button', { name: /^(Close|Done|Skip for now|See my cash flow)$/ });
  const consent = page.getByRole('alertdialog').getByRole('button', { name: /^(Yes|OK)/ });
  for (let steps = 0; !(await home.isVisible()) && steps < MAX_STEPS_BACK; steps += 1) {
    if (await consent.isVisible()) await consent.click();
    else if (await exit.isVisible()) await exit.last().click();
    else await page.goBack();
    await phone.untilStill();
  }
  await home.waitFor();
};

/** How long ago something was updated depends on how long all this took. */
export const readScreen = ({ windows }: Phone) =>
  readAll(windows)
    .split('\n')
    .filter((text) => !text.startsWith('Updated '));

/** The sums that the tabs show, from wherever the member is. Afterwards they are at Home, as after a launch. */
export const readFigures = async (phone: Phone, page: Page) => {
  await goToTabs(phone, page);
  const openTab = (name: string) => page.getByRole('tab', { name }).click();
  const figures: string[] = [];
  for (const name of TABS) {
    await openTab(name);
    await phone.untilStill();
    figures.push(
      ...readScreen(phone)
        .filter((line) => line.includes('$'))
        .map((line) => `${name} ${line}`),
    );
  }
  await openTab('Home');
  return figures;
};
