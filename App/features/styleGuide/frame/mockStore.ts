import { type Action, combineReducers, legacy_createStore as createReduxStore } from 'redux';
import { appStatus } from '@/store/slices/appStatus';
import { devMenu } from '@/store/slices/devMenu';

/** What the examples see: an app that has just started and knows no member. */
const STATE = {
  ...createReduxStore(combineReducers({ appStatus, devMenu })).getState(),
  navigation: { name: 'styleguide' },
  identity: { requests: {} },
  messages: {},
};

const createMockStore = () => {
  const store = createReduxStore(() => STATE);
  const actions: Action[] = [];
  return {
    ...store,
    dispatch<Dispatched extends Action>(action: Dispatched) {
      actions.push(store.dispatch(action));
      return action;
    },
    getActions: () => actions,
  };
};

/** A store that remembers what the examples ask of it, and does nothing. */
export const mockStore = createMockStore();
