/*
 * Feeds lists of actions to the `myBills` reducer and checks the bills that come out. A list has
 * to be fetched before changes to it take effect, which is why `fetched` opens so many of the
 * runs. Several tests turn on time: a fetched list carries the moment it was asked for, and the
 * reducer compares that with the member's last change to decide which of the two holds.
 */
import * as actions from '../actions';
import type { Action } from '../core';
import { myBills } from './myBills';

const stateAfter = (...done: Action[]) =>
  done.reduce<ReturnType<typeof myBills>>(myBills, myBills(undefined, actions.restartTUFlow()));
const namesOf = (state: ReturnType<typeof myBills>) => state.myBills?.map(({ name }) => name);

/**
 * The service counts in cents, so 12,345 becomes 123.45 in the state.
 */
const rent = { id: 'b1', name: 'rent', amount: 12_345, category: 'HOUSING' };
const fetched = actions.fetchMyBills.success({
  payload: { facts: { my_bills: [rent, { id: 'b2', name: 'bill 9' }] } },
  meta: { requestStartTime: Date.now() },
});

it('keeps bills in dollars, and sorts them by name once the member adds one', () => {
  expect(stateAfter(fetched).myBills).toMatchObject([{ amount: 123.45 }, { name: 'bill 9' }]);
  const created = actions.createBills.success({ payload: [{ id: 'b3', name: 'Bill 10' }] });
  // Numbers in names compare as numbers and case is ignored: 9 comes before 10, though plain
  // string order would put 'Bill 10' first.
  expect(namesOf(stateAfter(fetched, created))).toEqual(['bill 9', 'Bill 10', 'rent']);
  expect(namesOf(stateAfter(fetched, actions.deleteBill.success({ meta: { billId: 'b1' } })))).toEqual(['bill 9']);
});

it('keeps a bill due that is due today, when it is tomorrow already where the service is', () => {
  // Months count from 0, so this is 15 March, nine in the evening local time.
  jest.useFakeTimers({ now: new Date(2026, 2, 15, 21) });
  // The service has moved on to April and put 15 March among the past dates. The first date of
  // both lists that isn't before today is 15 March again.
  const saved = {
    ...rent,
    past_due_dates: ['2026-02-15', '2026-03-15'],
    next_due_dates: ['2026-04-15', '2026-05-15'],
    next_due_date: '2026-04-15',
  };
  for (const change of [
    actions.createBills.success({ payload: [saved] }),
    actions.updateBill.success({ payload: saved }),
  ]) {
    expect(stateAfter(fetched, change).myBills?.at(-1)).toMatchObject({ name: 'rent', next_due_date: '2026-03-15' });
  }
  jest.useRealTimers();
});

it('takes a refused change back, and makes nothing of one to a bill that is gone', () => {
  const meta = { billId: 'b1', newCategory: 'OTHER', newSubcategory: 'LOAN', previousCategory: 'HOUSING' };
  const changed = stateAfter(fetched, actions.changeBillCategory.start({ meta }));
  expect(changed.myBills?.[0]).toMatchObject({ category: 'OTHER', subcategory: 'LOAN' });
  // The refusal also writes an undefined subcategory, which `toEqual` treats as absent.
  expect(stateAfter(fetched, actions.changeBillCategory.fail({ meta })).myBills).toEqual(stateAfter(fetched).myBills);
  expect(stateAfter(actions.changeBillCategory.fail({ meta })).myBills).toBeUndefined();
});

it('keeps a change when a list comes that was read before it', () => {
  // Asked for a second ago, hence before any change made in this test.
  const late = actions.fetchMyBills.success({
    payload: { facts: { my_bills: [rent] } },
    meta: { requestStartTime: Date.now() - 1000 },
  });
  const paid = actions.setBillPaidDate.start({ meta: { billId: 'b1', newPaidDate: '2026-12-01' } });
  expect(stateAfter(fetched, paid, late).myBills?.[0]).toMatchObject({ paid_date: '2026-12-01' });
  // Asked for after the change, this list is accepted and wipes out the paid date. The success
  // that follows has to write it again.
  const meanwhile = { ...late, meta: { requestStartTime: Date.now() + 1000 } };
  const isPaid = actions.setBillPaidDate.success({ meta: { billId: 'b1', newPaidDate: '2026-12-01' } });
  expect(stateAfter(fetched, paid, meanwhile, isPaid).myBills?.[0]).toMatchObject({ paid_date: '2026-12-01' });
  // The newer request has another `asyncId`, so the late success of the first one is ignored.
  const unpaid = actions.setBillPaidDate.start({ meta: { billId: 'b1', newPaidDate: null, asyncId: 'next' } });
  expect(stateAfter(fetched, paid, unpaid, isPaid).myBills?.[0]).toMatchObject({ paid_date: null });
  const created = actions.createBills.success({ payload: [{ id: 'b3', name: 'gym' }] });
  expect(namesOf(stateAfter(fetched, created, late))).toContain('gym');
  // It would pass for the only bill.
  expect(stateAfter(created).myBills).toBeUndefined();
  // The early bill waits until the list comes and is then put last, without sorting. A second late
  // list finds bills in place and changes nothing.
  expect(namesOf(stateAfter(created, late))).toEqual(['rent', 'gym']);
  expect(namesOf(stateAfter(created, late, late))).toEqual(['rent', 'gym']);
  const deleted = actions.deleteBill.success({ meta: { billId: 'b1' } });
  expect(namesOf(stateAfter(fetched, deleted, late))).toEqual(['bill 9']);
});

it('lets the member choose among suggestions and type others', () => {
  const suggested = actions.fetchSuggestedBills.success({ payload: { facts: { my_bills_suggested: [rent] } } });
  // The first bill has the id of a suggestion and replaces it, its amount taken as dollars. The
  // other has no id, so it gets one and counts as the member's own.
  const staged = stateAfter(suggested, actions.stageBill({ ...rent, amount: 5 }), actions.stageBill({ name: 'gym' }));
  const [, gym] = staged.workingSuggestedBills ?? [];
  expect(staged.workingSuggestedBills).toMatchObject([
    { id: 'b1', amount: 5, isStaged: true, isUserGenerated: false },
    { id: expect.any(String), name: 'gym', isStaged: true, isUserGenerated: true },
  ]);

  // A suggestion stays in the list unstaged, while the bill that the member typed disappears.
  const unstaged = [actions.unstageBill('b1'), actions.unstageBill(gym?.id ?? '')].reduce(myBills, staged);
  expect(unstaged.workingSuggestedBills).toMatchObject([{ id: 'b1', isStaged: false }]);
  expect(myBills(staged, actions.resetWorkingSuggestedBills()).workingSuggestedBills).toEqual(
    stateAfter(suggested).fetchedSuggestedBills,
  );
  // The answer comes late.
  const added = actions.createBills.success({ payload: [rent] });
  // Bills the member already has aren't suggested, whether they still wait for the list or are in
  // it.
  expect(stateAfter(added, suggested).workingSuggestedBills).toEqual([]);
  expect(stateAfter(fetched, suggested).workingSuggestedBills).toEqual([]);
});
