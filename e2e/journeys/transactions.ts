import { journey } from '../journey';
import { signIn, untilInTabs, untilTitled } from '../steps/basics';
import { createBusyMember } from '../steps/createBusyMember';

journey(
  'a list of 1,500 transactions rests wherever the member has scrolled to',
  async ({ page, send, untilStill }) => {
    await page.goto('/');
    await signIn(page, createBusyMember(1500));
    await untilInTabs(page);
    await send('DEEP_LINK_FIRED', { uri: 'quillhaven-app://open/transactionsscreen' });
    await untilTitled(page, 'Most recent transactions');

    const days = page.getByRole('heading', { name: /^\w+ \d+, \d{4}$/ });
    let last = '';
    // On a busy machine the next page may come late.
    for (let tries = 0; tries < 3; ) {
      const day = await days.last().innerText();
      tries = day === last ? tries + 1 : 0;
      last = day;
      // A busy browser draws the last day late, maybe in sight. Then a click on it doesn't scroll to the list's end.
      if (tries && !page.system) await days.nth((await days.count()) - 8).click();
      await days.last().click();
      const unrest = await untilStill();
      if (unrest) throw new Error(`The list never rests near ${last}: ${unrest}`);
    }
    if (last.endsWith(String(new Date().getFullYear()))) throw new Error(`The list ends at ${last}`);
  },
);
