/*
 * Checks that totals which the back end tells in separate places agree, and that they move
 * together when the member's data changes. Most tests take a snapshot with `figures`, change
 * something through GraphQL or REST, take another snapshot and compare the two, so they depend on
 * differences rather than on fixed totals. The requests go through one shared visitor, which is
 * why some tests undo their change and compare with the first snapshot again. Account balances and
 * transaction amounts are in hundredths of the unit used for net worth and spending, hence the
 * divisions by 100.
 */
import dayjs from 'dayjs';
import type { Json } from './router';
import { takeVisitor } from './testVisitor';

const visitor = takeVisitor('sam@quillhaven.test');

/**
 * Taken once when the module loads and used for queries, new transactions and bills alike, so that
 * these agree on the day.
 */
const today = dayjs().format('YYYY-MM-DD');

interface Account {
  id: string;
  name: string;
  type: string;
  balance: number;
  isHidden: boolean;
  mask: string | null;
}

/**
 * Asks anew on each call, so balances and visibility are those of that moment and not of an
 * earlier test step.
 */
const accounts = async () => {
  const { financialAccounts } = await visitor.ask<{ financialAccounts: { accounts: Account[] } }>(
    '{ financialAccounts { accounts { id name type balance isHidden mask } } }',
  );
  return financialAccounts.accounts;
};

/**
 * The first account of that name wins. A missing one throws here with its name, instead of failing
 * later on a property of undefined.
 */
const accountNamed = async (name: string): Promise<Account> => {
  const found = (await accounts()).find((account) => account.name === name);
  if (!found) throw new Error(`No account "${name}"`);
  return found;
};

/** Everything that adds up something of the member, in one look. */
const figures = async () => {
  // The aliases let six root fields travel in one request, so a snapshot needs no further calls.
  // The same day goes in twice because the schema wants a `Date` in one place and a `String` in
  // another.
  const { sums, balances, history, month, list, cashFlow } = await visitor.ask<{
    sums: { banks: number; creditCards: number; loans: number };
    balances: { totalNetWorthIncludingHomeEquity: number; assetSums: { savingsSum: number | null } };
    history: { history: { value: number }[] };
    month: { spendingAndEarningForMonthRange: { spending: number } };
    list: { transactions: { merchantName: string }[] };
    cashFlow: { remaining: number };
  }>(
    `query ($today: Date!, $day: String!, $now: DateTimeWithTimeOffset!) {
      sums: financialAccountTypeSums { banks creditCards loans }
      balances: netWorthBalancesByFinancialDataCategorization {
        totalNetWorthIncludingHomeEquity assetSums { savingsSum }
      }
      history: netWorthHistory(netWorthFilter: TOTAL, effectiveDate: $now) { history { value } }
      month: financialTransactionsSpendingAndEarningForMonthRange(dateInStartMonth: $today, dateInEndMonth: $today) {
        spendingAndEarningForMonthRange { spending }
      }
      list: financialTransactions(pagination: { limit: 2000 }) { transactions { merchantName } }
      cashFlow: cashFlowBreakdown(currentDate: $day) { remaining }
    }`,
    { today, day: today, now: dayjs().format() },
  );
  // Flattened to plain values so that `toEqual` can compare whole snapshots. `netWorthToday` is
  // the last point of the history and undefined if there is none; `savings` can be null, which one
  // test relies on. Transactions are counted from the rows in the answer, which was asked for with
  // a limit of 2000.
  return {
    sums,
    netWorth: balances.totalNetWorthIncludingHomeEquity,
    netWorthToday: history.history.at(-1)?.value,
    savings: balances.assetSums.savingsSum,
    spent: month.spendingAndEarningForMonthRange.spending,
    transactions: list.transactions.length,
    remaining: cashFlow.remaining,
  };
};

test('the sums are those of the accounts, and the history ends with the net worth', async () => {
  const { sums, netWorth, netWorthToday } = await figures();
  const listed = await accounts();
  // Adds balances as they are listed, without dividing, since `sums` uses the same unit. It
  // doesn't skip hidden accounts, although the sums of the back end do, so the comparison holds
  // while no account of these types is hidden. A type without accounts gives 0.
  const sumOf = (type: string) =>
    listed.filter((account) => account.type === type).reduce((sum, { balance }) => sum + balance, 0);
  expect(sums).toEqual({ banks: sumOf('BANK'), creditCards: sumOf('CREDIT_CARD'), loans: sumOf('LOAN') });
  expect(netWorthToday).toBe(netWorth);
});

test('a hidden account counts nowhere until it is shown again', async () => {
  const before = await figures();
  const card = await accountNamed('Harbor Cash Back');
  // Used in both directions, so the way back differs from the way there in nothing but the flag.
  const setHidden = (isHidden: boolean) =>
    visitor.ask(
      'mutation ($id: ID!, $isHidden: Boolean!) { updateFinancialAccountVisibility(financialAccountId: $id, isHidden: $isHidden) { id } }',
      { id: card.id, isHidden },
    );

  await setHidden(true);
  const after = await figures();
  // A card's balance is a debt kept as a positive number. With a balance of 25000, the card sum
  // falls by 25000 while the net worth rises by 250.
  expect(after.sums.creditCards).toBe(before.sums.creditCards - card.balance);
  expect(after.netWorth).toBeCloseTo(before.netWorth + card.balance / 100);
  // Needs a card with at least one listed transaction, otherwise the count couldn't fall.
  expect(after.transactions).toBeLessThan(before.transactions);

  await setHidden(false);
  // Comparing the whole snapshot shows that hiding destroys nothing, and leaves the visitor as it
  // was found.
  expect(await figures()).toEqual(before);
});

test('an account left out of the net worth still counts as an account', async () => {
  const before = await figures();
  const savings = await accountNamed('Rainy Day Savings');
  // The net worth knows the account under an id of its own, made of the prefix and the account's
  // id.
  await visitor.ask(
    'mutation ($id: ID!) { updateNetWorthAccountVisibility(netWorthAccountId: $id, isHiddenFromNetWorth: true) { account { id } } }',
    { id: `net-worth-${savings.id}` },
  );
  const after = await figures();
  expect(after.sums).toEqual(before.sums);
  // Null and not 0: nothing is left to add up. This holds only while the member has no other
  // account that counts as savings.
  expect(after.savings).toBeNull();
  // Compares the end of the history with the earlier net worth, which works because the two are
  // equal before the change. Savings are an asset, so a balance of 450000 takes away 4500.
  expect(after.netWorthToday).toBeCloseTo(before.netWorth - savings.balance / 100);
});

test('a new transaction shows in every sum, also in those of the older services', async () => {
  const before = await figures();
  const { id } = await accountNamed('Everyday Checking');
  // The amount goes in as 123450 and must come back as 1234.5 in the sums below. The id is kept to
  // delete the transaction at the end.
  const { createFinancialTransaction: created } = await visitor.ask<{ createFinancialTransaction: { id: string } }>(
    `mutation ($accountId: ID!, $date: DateTime!) {
      createFinancialTransaction(
        accountId: $accountId, amount: 123450, category: SHOPPING, date: $date, merchantName: "Test Store", type: DEBIT
      ) { id }
    }`,
    { accountId: id, date: `${today}T00:00:00.000Z` },
  );
  const after = await figures();
  // A debit raises what was spent and lowers what remains by the same amount.
  expect(after.spent).toBeCloseTo(before.spent + 1234.5);
  expect(after.remaining).toBeCloseTo(before.remaining - 1234.5);
  const { body } = await visitor.call('GET', '/identity/api/v1/financial_accounts/transactions/cash_flow/monthly');
  // The older service keys its months by their first day, as in "2024-05-01". If the month is
  // absent, the optional access gives undefined and the expectation fails.
  const months = body.data as Record<string, { spending: number }>;
  expect(months[dayjs().startOf('month').format('YYYY-MM-DD')]?.spending).toBeCloseTo(after.spent);

  await visitor.ask('mutation ($id: ID!) { deleteFinancialTransaction(transactionId: $id) { success } }', {
    id: created.id,
  });
  // Deleting must bring back every figure exactly, the number of transactions included.
  expect(await figures()).toEqual(before);
});

test('pending payments count, but for the older services that are asked for posted ones', async () => {
  const { list } = await visitor.ask<{
    list: { transactions: { amount: number; isPending: boolean; type: string }[] };
  }>('{ list: financialTransactions(pagination: { limit: 2000 }) { transactions { amount isPending type } } }');
  const pending = list.transactions.filter((one) => one.isPending);
  // Without a pending payment both sides of the last comparison would be 0, and the test would
  // pass without showing anything.
  expect(pending.length).toBeGreaterThan(0);
  // Starting a month back also takes in payments that are still pending from the end of last
  // month, as happens in the first days of a new one.
  const start = dayjs().subtract(1, 'month').format('YYYY-MM-DD');
  // Earnings less spending over all months in the answer. The extra query text goes at the end of
  // the address, so the two calls differ only in the status asked for.
  const left = async (query: string) => {
    const { body } = await visitor.call(
      'GET',
      `/identity/api/v1/financial_accounts/transactions/cash_flow/monthly?day_in_start_month=${start}${query}`,
    );
    const months = Object.values(body.data as Record<string, { earning: number; spending: number }>);
    return months.reduce((sum, { earning, spending }) => sum + earning - spending, 0);
  };
  // What the pending payments add to the balance: a debit of 1200 and a credit of 200 give -1000.
  // Everything less the posted ones must then be -10.
  const ofPending = pending.reduce((sum, { amount, type }) => sum + (type === 'CREDIT' ? amount : -amount), 0);
  expect((await left('')) - (await left('&status=POSTED'))).toBeCloseTo(ofPending / 100);
});

test('money that a shop gives back lowers what was spent, in all sums alike', async () => {
  // Gets the same month's spending from four queries that group it differently, to be held against
  // each other. Income has to stay out of each: the query by month excludes it with a filter,
  // while the categories drop it after the answer.
  const sums = async () => {
    const { range, months, days, categories } = await visitor.ask<{
      range: { spendingAndEarningForMonthRange: { spending: number; earning: number } };
      months: { spendingByMonth: { amount: number }[] };
      days: { spendingByDayOfTheMonthForTargetMonth: { amount: number }[] };
      categories: { topCategoriesBySpending: { category: string; amount: number }[] };
    }>(
      `query ($day: Date!, $start: Date!) {
        range: financialTransactionsSpendingAndEarningForMonthRange(dateInStartMonth: $day, dateInEndMonth: $day) {
          spendingAndEarningForMonthRange { spending earning }
        }
        months: financialTransactionsSpendingByMonth(
          dateInTargetStartMonth: $day, dateInTargetEndMonth: $day, filter: { excludeCategories: [INCOME] }
        ) { spendingByMonth { amount } }
        days: financialTransactionsSpendingByDateForMonth(dateInTargetMonth: $day) {
          spendingByDayOfTheMonthForTargetMonth { amount }
        }
        categories: financialTransactionsTopCategoriesBySpending(
          dateInTargetStartMonth: $start, dateInTargetEndMonth: $day
        ) { topCategoriesBySpending { category amount } }
      }`,
      { day: today, start: dayjs().startOf('month').format('YYYY-MM-DD') },
    );
    // Rounds once, after adding, so that tiny differences from adding fractions in another order
    // don't make equal totals look unequal.
    const add = (all: { amount: number }[]) => Math.round(all.reduce((sum, { amount }) => sum + amount, 0));
    return {
      earning: range.spendingAndEarningForMonthRange.earning,
      spending: [
        Math.round(range.spendingAndEarningForMonthRange.spending),
        add(months.spendingByMonth),
        add(days.spendingByDayOfTheMonthForTargetMonth),
        add(categories.topCategoriesBySpending.filter(({ category }) => category !== 'INCOME')),
      ],
    };
  };
  const before = await sums();
  const { id } = await accountNamed('Everyday Checking');
  await visitor.ask(
    `mutation ($accountId: ID!, $date: DateTime!) {
      createFinancialTransaction(
        accountId: $accountId, amount: 50000, category: SHOPPING, date: $date, merchantName: "Test Store", type: CREDIT
      ) { id }
    }`,
    { accountId: id, date: `${today}T00:00:00.000Z` },
  );
  const after = await sums();
  // A set keeps equal numbers once, so size 1 means that all four totals agree.
  expect(new Set(before.spending).size).toBe(1);
  // The refund of 50000 lowers each total by 500. Being a whole number, it passes through the
  // rounding unchanged. Though the transaction is a credit, earnings must stay as they were.
  expect(after).toEqual({ earning: before.earning, spending: before.spending.map((sum) => sum - 500) });
});

test('a bill due today lowers what remains until it is paid', async () => {
  const before = await figures();
  const bill = { name: 'Piano lessons', amount: 9000, frequency: 'ONE_TIME', base_due_date: today, category: 'OTHER' };
  const { body } = await visitor.call('POST', '/api/my-bills/v1/bills', { bills: [bill] });
  const [created] = body.data as unknown as { id: string }[];
  // The bill's 9000 is in hundredths too, so 90 is held back while it is unpaid.
  expect((await figures()).remaining).toBeCloseTo(before.remaining - 90);

  await visitor.call('PUT', `/api/my-bills/v1/bills/${created?.id}`, { bill: { paid_date: today } });
  expect((await figures()).remaining).toBeCloseTo(before.remaining);

  // The very same bill is refused a second time, even though the first has been paid by now.
  const again = await visitor.call('POST', '/api/my-bills/v1/bills', { bills: [bill] });
  expect(again).toMatchObject({ status: 422, body: { error: { type: 'InvalidInputError' } } });
});

test('the credit report tells the balance of the linked card', async () => {
  const card = await accountNamed('Harbor Cash Back');
  const { report } = await visitor.ask<{ report: { tradelines: Json[] } }>(
    '{ report: tuCreditReportIdentityProfile { tradelines { accountNumberLast4 currentBalance } } }',
  );
  // The report tells whole units: a balance of 123456 appears as 1235. The last four digits tie
  // the entry to the card.
  expect(report.tradelines).toContainEqual({
    accountNumberLast4: card.mask,
    currentBalance: Math.round(card.balance / 100),
  });
});

test('a bank moves to the other aggregator when the member agrees, and loses only what has no counterpart', async () => {
  const before = await figures();
  const lost = await accountNamed('Rainy Day Savings');
  const { linkedFinancialPortals } = await visitor.ask<{ linkedFinancialPortals: { portals: { id: string }[] } }>(
    '{ linkedFinancialPortals { portals { id } } }',
  );
  // Takes the first portal, so the test needs the savings account, whose loss is expected below,
  // to belong to it.
  const id = linkedFinancialPortals.portals[0]?.id;
  const start = () =>
    visitor.ask(
      'mutation ($id: ID!) { publishFinancialDataLinkEvent(event: AUTHENTICATION_SUCCESS, financialPortalId: $id, isMigrate: true) { success } }',
      { id },
    );
  const finish = (shouldMigrate: boolean) =>
    visitor.ask(
      'mutation ($id: ID!, $shouldMigrate: Boolean!) { finishPortalMigration(financialPortalId: $id, shouldMigrate: $shouldMigrate) { portal { id } } }',
      { id, shouldMigrate },
    );

  await start();
  // The new login alone must change no figure; the member's answer in `finish` decides.
  expect(await figures()).toEqual(before);
  await finish(false);
  expect(await figures()).toEqual(before);

  // After the refusal the move is begun again from the login, this time to be agreed to.
  await start();
  await finish(true);
  const after = await figures();
  // Only the bank sum may fall, and by exactly the savings balance. The unchanged number of
  // transactions shows that the other accounts kept theirs.
  expect(after.sums).toEqual({ ...before.sums, banks: before.sums.banks - lost.balance });
  expect(after.transactions).toBe(before.transactions);
});
