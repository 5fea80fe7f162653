import type { Action } from 'auth-tools/core';
import { createEpicMiddleware } from 'redux-observable';
import { EMPTY } from 'rxjs';
import { addLocalData, removeLocalData } from '@/store/actions/plain';
import type { AppMiddleware, RootState } from '@/store/state';
import { createTestStore } from '@/testing/createTestStore';
import { getNullSimulatedOperationFields, getSimulatedOperationFieldErrorsList } from './errorSimulation';
import { createStateSubscription, overrideStateSubscriptionPaths, type StateChange } from './stateSubscriptions';

it('reports what changed at the watched places of the store', () => {
  const seen: StateChange[][] = [];
  const epics = createEpicMiddleware<Action, Action, RootState>();
  const { dispatch } = createTestStore({}, [epics as AppMiddleware]);
  epics.run((actions, states) => {
    actions
      .pipe(createStateSubscription(states, { key: 'test', paths: ['local.a'] }))
      .subscribe((one) => seen.push(one));
    return EMPTY;
  });
  const watch = (...paths: string[]) => dispatch(overrideStateSubscriptionPaths({ key: 'test', paths: { paths } }));
  const changes = () => seen.splice(0).flat();

  dispatch(addLocalData({ a: 1, b: 2 }));
  expect(changes()).toEqual([{ path: 'local.a', pathPattern: 'local.a', prevState: undefined, nextState: 1 }]);
  dispatch(addLocalData({ a: 1, b: 3 }));
  expect(changes()).toEqual([]);
  dispatch(removeLocalData('a'));
  expect(changes()).toMatchObject([{ path: 'local.a', prevState: 1, nextState: undefined }]);

  watch('auth.*');
  expect(changes().map(({ path }) => path)).toContain('auth.pinCode');
  watch();
  dispatch(addLocalData({ a: 4 }));
  expect(changes()).toEqual([]);
  watch('auth.*');
  expect(changes()).toContainEqual(expect.objectContaining({ path: 'auth.pinCode', prevState: undefined }));
});

it('finds the fields that testers let fail', () => {
  const field = (name: string, isSimulatedError: boolean) => ({ name, isSimulatedError });
  const simulated = [
    {
      operationName: 'GetHome',
      simulatedOperationFieldErrors: [field('a', true), field('b', false), field('c', true)],
    },
  ];
  const failing = getSimulatedOperationFieldErrorsList(simulated, 'GetHome');
  expect(getNullSimulatedOperationFields(failing)).toEqual({ a: null, c: null });
  expect(getSimulatedOperationFieldErrorsList(simulated, 'gethome')).toEqual([]);
  expect(getSimulatedOperationFieldErrorsList(undefined, 'GetHome')).toEqual([]);
});
