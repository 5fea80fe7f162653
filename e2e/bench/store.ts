/*
 * Times 2,000 keyboard actions through the app's store and through a bare one with the same
 * reducer, and leaves the median ratio in the document's title.
 */
import { legacy_createStore as createReduxStore } from 'redux';
import { createStore } from '@/assembly/store/createStore';
import { rootReducer } from '@/assembly/store/rootReducer';
import { getStore, provideStore } from '@/boot/getStore';
import { keyboardStateChanged } from '@/store/actions';

const ACTIONS = 2000;

const dispatchAll = (dispatch: (action: ReturnType<typeof keyboardStateChanged>) => unknown) => {
  const start = performance.now();
  for (let count = 0; count < ACTIONS; count += 1) {
    // Visibility flips each time, so no action repeats the one before.
    dispatch(keyboardStateChanged({ keyboardIsVisible: count % 2 === 0, keyboardHeight: 300 }));
  }
  return performance.now() - start;
};

provideStore(createStore);
const full = getStore();
const bare = createReduxStore(rootReducer);

/** How much longer an action takes through the app's store than through one without middlewares. */
const ratios = Array.from({ length: 9 }, () => dispatchAll(full.dispatch) / dispatchAll(bare.dispatch)).slice(2);
// Seven of the nine ratios are left after the warm-up, and index 3 is their middle.
document.title = String(ratios.sort((a, b) => a - b)[3]);
