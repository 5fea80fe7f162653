/*
 * Checks that the sums of cash flow follow when single transactions change. The first journey
 * notes the sums, moves this month's mortgage to another category, hides last month's payment and
 * then this month's, and compares the sums with the noted ones after each hiding. The helpers turn
 * the shown sentences into numbers and back. The second journey chooses last month on the bars of
 * two screens.
 */
import { journey, type Page } from '../journey';
import { press, signIn, untilInTabs, untilTitled } from '../steps/basics';

/**
 * Reads the first amount behind a dollar sign, without its commas: "$1,420" gives 1420. A text
 * without an amount gives NaN.
 */
const toDollars = (text: string) => Number(/\$([\d,.]+)/.exec(text)?.[1].replaceAll(',', ''));

const spentCell = (page: Page) => page.getByRole('button', { name: /^Spent/ });
/** How much more than last month; less is negative. */
const readIncrease = async (page: Page) => {
  const text = await page
    .getByText(/^\$[\d,]+ (more|less) than last month$/)
    .last()
    .innerText();
  // "$250 more than last month" gives 250, and "$250 less than last month" gives -250.
  return text.includes('more') ? toDollars(text) : -toDollars(text);
};
/**
 * Turns a number back into the words that `readIncrease` reads: -1250 gives "1,250 less", and 0
 * gives "0 more".
 */
const describeIncrease = (dollars: number) =>
  `${Math.abs(dollars).toLocaleString('en-US')} ${dollars < 0 ? 'less' : 'more'}`;

/**
 * Matches from the start of the name, so the button "Edit transaction: Juniper Home Mortgage"
 * isn't taken for the row.
 */
const mortgage = (page: Page) => page.getByRole('button', { name: /^Juniper Home Mortgage \$/ }).first();

journey('a transaction gets another category and another is hidden, and cash flow follows', async ({ page }) => {
  await page.goto('/');
  await signIn(page, 'sam+cashflow@quillhaven.test');
  await untilInTabs(page);
  await page.getByRole('tab', { name: 'Cash flow' }).click();
  // Both figures must be read before the first edit, as all later ones are worked out from them.
  const spentBefore = toDollars(await spentCell(page).innerText());
  const increaseBefore = await readIncrease(page);

  // The mortgage is paid on the 1st, so it is there on every day of the month.
  await press(page, 'Rent/Mortgage $1,420');
  await page.getByText('$1,420 on rent/mortgage').waitFor();
  await page.getByRole('button', { name: 'Edit transaction: Juniper Home Mortgage' }).first().press('Enter');
  await page.getByRole('button', { name: /^Category/ }).click();
  await page.getByRole('radio', { name: 'Fees' }).click();
  await page.getByRole('button', { name: /apply to this transaction/i }).click();
  await page.getByRole('button', { name: /^save$/i }).click();
  await page.getByText('$0 on rent/mortgage').waitFor();

  // What is left under that category is last month's.
  await mortgage(page).click();
  await page.getByRole('switch', { name: 'Hide from calculations' }).click();
  await press(page, 'Yes, hide');
  // The switch has to show the change before the journey leaves the screen.
  await page.getByRole('switch', { checked: true }).waitFor();
  await press(page, 'Back');
  await untilTitled(page, 'Most recent transactions');
  await press(page, 'Back');

  await page.getByRole('button', { name: 'Fees $1,420' }).waitFor();
  // Without their cents, figures may be off by one.
  const increases = [1419, 1420, 1421].map((dollars) => describeIncrease(increaseBefore + dollars));
  // Last month's sum has lost $1,420 and this month's is the same as before, so the increase grows
  // by that much: "$200 less" becomes "$1,220 more", give or take a dollar.
  await page
    .getByText(new RegExp(`^\\$(${increases.join('|')}) than last month$`))
    .last()
    .waitFor();

  await press(page, 'Fees $1,420');
  // Under Fees it is this month's payment, which was moved there above. The question "Yes, hide"
  // was answered the first time and isn't awaited again.
  await mortgage(page).click();
  await page.getByRole('switch', { name: 'Hide from calculations' }).click();
  await page.getByRole('switch', { checked: true }).waitFor();
  await press(page, 'Back');
  await page.getByText('$0 on fees').waitFor();
  await press(page, 'Back');
  // Now this month's sum shrinks too: $3,000 before gives $1,580. The move to Fees alone had left
  // it as it was.
  await spentCell(page)
    .filter({ hasText: `$${(spentBefore - 1420).toLocaleString('en-US')}` })
    .waitFor();
});

journey('a finger on a bar chooses its month', async ({ page, send }) => {
  const { format } = new Intl.DateTimeFormat('en-US', { month: 'short', year: 'numeric' });
  const now = new Date();
  // In January the month is -1, which `Date` takes as December of the year before. The day is the
  // 1st by default, so a 31st can't spill over into another month.
  const lastMonth = format(new Date(now.getFullYear(), now.getMonth() - 1));
  await page.goto('/');
  await signIn(page, 'sam@quillhaven.test');
  await untilInTabs(page);
  for (const link of ['transactionsscreen', 'cash-flow/history']) {
    await send('DEEP_LINK_FIRED', { uri: `quillhaven-app://open/${link}` });
    // Asking for an unchecked radio makes sure that the click is what chooses the month.
    await page.getByRole('radio', { name: lastMonth, checked: false }).click();
    await page.getByRole('radio', { name: lastMonth, checked: true }).waitFor();
    await press(page, 'Back');
  }
});
