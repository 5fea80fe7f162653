import { editTransaction, getTransactions } from 'auth-tools/actions';
import type { YodleeTransaction } from 'auth-tools/types';
import dayjs from 'dayjs';
import { legacy_createStore as createReduxStore } from 'redux';
import { createStore } from '@/assembly/store/createStore';
import { rootReducer } from '@/assembly/store/rootReducer';
import { getStore, provideStore } from '@/boot/getStore';
import { keyboardStateChanged } from '@/store/actions';

const ACTIONS = 2000;
const PAGE = 50;
const FEW = 300;
const MANY = 3000;

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
const timeOf = (run: () => void) => {
  const start = performance.now();
  run();
  return performance.now() - start;
};

const dispatchAll = (dispatch: (action: ReturnType<typeof keyboardStateChanged>) => unknown) =>
  timeOf(() => {
    for (let count = 0; count < ACTIONS; count += 1) {
      dispatch(keyboardStateChanged({ keyboardIsVisible: count % 2 === 0, keyboardHeight: 300 }));
    }
  });

/** How much longer an action takes through the app's store than through one without middlewares. */
const compareStores = () => {
  provideStore(createStore);
  const full = getStore();
  const bare = createReduxStore(rootReducer);
  return median(Array.from({ length: 7 }, () => dispatchAll(full.dispatch) / dispatchAll(bare.dispatch)));
};

const transactionAt = (position: number) =>
  ({
    id: String(position),
    amount: 12,
    category: position % 2 ? 'GROCERIES' : 'TRAVEL',
    canonical_merchant_name: `Shop ${position % 40}`,
    date: dayjs().subtract(position, 'hour').format('YYYY-MM-DD'),
    status: 'POSTED',
    type: 'DEBIT',
  }) as YodleeTransaction;

const pageFrom = (offset: number) => {
  const transactions = Array.from({ length: PAGE }, (_, index) => transactionAt(offset + index));
  const meta = { filter: {}, limit: PAGE, offset };
  return getTransactions.success({ payload: { limit: PAGE, offset, results_set_token: 'a', transactions }, meta });
};

type State = ReturnType<typeof rootReducer>;

const stateWith = (rows: number) => {
  let state = rootReducer(undefined, { type: 'bench', payload: undefined });
  for (let offset = 0; offset < rows; offset += PAGE) state = rootReducer(state, pageFrom(offset));
  return state;
};

const before = transactionAt(10);
const edit = editTransaction.success({
  payload: { ...before, amount: 20 },
  meta: {
    transactionId: before.id,
    amount: 20,
    category: 'TRAVEL',
    date: before.date,
    merchantName: 'Shop 10',
    type: 'DEBIT',
    previousAmount: 12,
    previousCategory: 'TRAVEL',
    previousDate: before.date,
    previousMerchantName: 'Shop 10',
    previousType: 'DEBIT',
  },
});

/** How much longer a change takes with many transactions loaded than with few. */
const compareLoads = (change: (rows: number) => Parameters<typeof rootReducer>[1]) => {
  const timeWith = (rows: number) => {
    const [state, action]: [State, ReturnType<typeof change>] = [stateWith(rows), change(rows)];
    return median(
      Array.from({ length: 15 }, () =>
        timeOf(() => {
          for (let count = 0; count < 50; count += 1) rootReducer(state, action);
        }),
      ),
    );
  };
  return timeWith(MANY) / timeWith(FEW);
};

document.title = JSON.stringify({
  store: compareStores(),
  page: compareLoads(pageFrom),
  edit: compareLoads(() => edit),
});
