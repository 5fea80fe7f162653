/*
 * Checks which credit simulations are offered, how one is looked up by its server name, and how
 * results are split and sorted. The first two cases describe a member by the debt text alone; the
 * last copies one builder under several keys, so that the scores decide the outcome.
 */
import { collection, creditCardLimit } from './builders';
import { type CreditData, getAllSimulations, getSimulationByKey } from './getAllSimulations';
import { getAndSortSimulations } from './getAndSortSimulations';

const owing = (total_usage: string): CreditData => ({ total_usage, credit_util: '8%', identity: { profiles: {} } });
const keysOf = (simulations: { reducerKey: string }[]) => simulations.map(({ reducerKey }) => reducerKey);

it('offers to pay down cards only to a member who owes on them, and never to pay them off', () => {
  const offered = getAllSimulations(owing('$5,001'));
  expect(offered).toHaveLength(17);
  expect(offered.find(({ reducerKey }) => reducerKey === 'pay_some')).toMatchObject({ amount: 2500.5, max: 5001 });
  expect(keysOf(offered)).not.toContain('pay_off');
  expect(keysOf(getAllSimulations(owing('$0')))).toEqual(keysOf(offered).filter((key) => key !== 'pay_some'));
});

it('finds a simulation by the name that the server has for it', () => {
  expect(getSimulationByKey('one_account_past_due_num_days', '60', owing('$0'))?.amount).toBe(2);
  // Found by name, although the list of offers leaves it out.
  expect(getSimulationByKey('pay_off_all_credit_cards', undefined, owing('$0'))?.reducerKey).toBe('pay_off');
  expect(getSimulationByKey('add_tax_lien', undefined, owing('$0'))).toBeNull();
});

it('sorts results into gains and losses, without those that cannot be right', () => {
  const scores = { unrun: undefined, small: 690, gain: 720, running: null, same: 700, large: 680, best: 750 };
  const simulations = Object.keys(scores).map((reducerKey) => ({ ...creditCardLimit(), reducerKey }));
  // Against a current 700, the 690 and 680 are losses, largest first, and an equal 700 still
  // counts as a gain. Undefined and null scores lead the gains. The collection's 690 is expected
  // in neither list.
  const sorted = getAndSortSimulations(700, { ...scores, collection: 690 }, [...simulations, collection()]);
  expect(keysOf(sorted.negativeSimulations)).toEqual(['large', 'small']);
  expect(keysOf(sorted.positiveSimulations)).toEqual(['unrun', 'running', 'best', 'gain', 'same']);
});
