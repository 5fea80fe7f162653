/*
 * Exercises four developer tools: watched store paths, simulated field errors, flag overrides and
 * experiment variants. Apart from the field errors, which are plain functions, the tests change
 * the store or the cache and then read the effect back. Within such a test the steps build on one
 * another, so their order matters: an expectation depends on what was dispatched or overridden
 * before it.
 */
import type { Action } from 'auth-tools/core';
import { createEpicMiddleware } from 'redux-observable';
import { EMPTY } from 'rxjs';
import { provideStore } from '@/boot/getStore';
import { AB_EXPERIMENT_NAMES } from '@/constants/featureFlags';
import { getApolloClient } from '@/graphql/client';
import { getIsFeatureFlagEnabled } from '@/graphql/featureFlags';
import { AbExperimentsDocument, AbExperimentsLocalDocument } from '@/graphql/generated/operations';
import { getDeviceId } from '@/sdk/cookies';
import { addLocalData, removeLocalData } from '@/store/actions/plain';
import type { AppMiddleware, RootState } from '@/store/state';
import { createTestStore } from '@/testing/createTestStore';
import { writeTestFlags } from '@/testing/writeTestFlags';
import { getNullSimulatedOperationFields, getSimulatedOperationFieldErrorsList } from './errorSimulation';
import * as experiments from './experimentOverrides';
import { clearFeatureFlagOverrides, setFeatureFlagOverride } from './featureFlagOverrides';
import { createStateSubscription, overrideStateSubscriptionPaths, type StateChange } from './stateSubscriptions';

it('reports what changed at the watched places of the store', () => {
  const seen: StateChange[][] = [];
  const epics = createEpicMiddleware<Action, Action, RootState>();
  const { dispatch } = createTestStore({}, [epics as AppMiddleware]);
  // The store is made first, because redux-observable needs its middleware in a store before an
  // epic can run.
  epics.run((actions, states) => {
    actions
      .pipe(createStateSubscription(states, { key: 'test', paths: ['local.a'] }))
      .subscribe((one) => seen.push(one));
    // The epic sends no actions of its own; it is here to reach the streams of actions and states.
    return EMPTY;
  });
  // Replaces the watched paths. Called without arguments it leaves an empty list, so nothing is
  // watched.
  const watch = (...paths: string[]) => dispatch(overrideStateSubscriptionPaths({ key: 'test', paths: { paths } }));
  // Emptying the array as it is read means that an expectation sees just the changes since the
  // last call. Batches are flattened: [[x], [y]] becomes [x, y].
  const changes = () => seen.splice(0).flat();

  dispatch(addLocalData({ a: 1, b: 2 }));
  expect(changes()).toEqual([{ path: 'local.a', pathPattern: 'local.a', prevState: undefined, nextState: 1 }]);
  // Only b changes, from 2 to 3, and b isn't watched; a is written again with the same value,
  // which is no change.
  dispatch(addLocalData({ a: 1, b: 3 }));
  expect(changes()).toEqual([]);
  dispatch(removeLocalData('a'));
  expect(changes()).toMatchObject([{ path: 'local.a', prevState: 1, nextState: undefined }]);

  // Nothing in auth has changed here. Watching a pattern reports the present values at once, under
  // their full paths.
  watch('auth.*');
  expect(changes().map(({ path }) => path)).toContain('auth.pinCode');
  watch();
  dispatch(addLocalData({ a: 4 }));
  expect(changes()).toEqual([]);
  // Watching anew starts from nothing: pinCode was reported before the pause, yet its prevState is
  // undefined again.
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
  // Names of operations are compared with their case, so "gethome" finds nothing and gives an
  // empty list, as does missing data.
  expect(getSimulatedOperationFieldErrorsList(simulated, 'gethome')).toEqual([]);
  expect(getSimulatedOperationFieldErrorsList(undefined, 'GetHome')).toEqual([]);
});

it('forces flags on or off until the overrides are cleared', () => {
  // Clears what an earlier test may have left, as overrides outlive a single call.
  clearFeatureFlagOverrides();
  writeTestFlags({ DevMenu: {}, MyWallet: {} });
  setFeatureFlagOverride({ name: 'DevMenu' }, false);
  // Without a second argument the flag is forced on.
  setFeatureFlagOverride({ name: 'MyWallet' });
  expect([getIsFeatureFlagEnabled('DevMenu'), getIsFeatureFlagEnabled('MyWallet')]).toEqual([false, true]);
  // The override only covered the written flag: once it is gone, DevMenu is on as before.
  clearFeatureFlagOverrides();
  expect(getIsFeatureFlagEnabled('DevMenu')).toBe(true);
});

it('puts the device into a variant of an experiment', () => {
  provideStore(() => createTestStore());
  const variant = (variantId: string) => ({
    __typename: 'Variant' as const,
    variantId,
    variantName: `Variant ${variantId}`,
    customData: null,
  });
  const client = getApolloClient();
  // Fills the cache directly. The device is assigned to variant a, and activeVariant is null, so
  // the b that is read later must come from the override.
  client.writeQuery({
    query: AbExperimentsDocument,
    variables: { abUserId: getDeviceId(), abExperimentNames: Object.values(AB_EXPERIMENT_NAMES) },
    data: {
      abExperiments: [
        {
          __typename: 'Experiment',
          experimentId: '1',
          experimentName: AB_EXPERIMENT_NAMES.PFM_REWARDS_INFO,
          assignedVariant: 'a',
          rampNum: 1,
          usesEEE: false,
          overrideVariantId: null,
          activeVariant: null,
          variants: [variant('a'), variant('b')],
        },
      ],
    },
  });
  // A function, because a result that was read earlier wouldn't show a later override.
  const read = () => client.readQuery({ query: AbExperimentsLocalDocument })?._abExperiments?.[0];
  const override = (variantId: string | null) => {
    experiments.setVariantOverride({ experimentId: '1' }, variantId);
    return experiments.getExperimentActiveVariant(read())?.variantName;
  };

  expect(override('b')).toBe('Variant b');
  expect(read()?.activeVariant?.variantId).toBe('b');
  expect(experiments.isExperimentVariantActive(read(), 'a')).toBe(false);
  // An override with an id that no variant has leaves no active variant; it doesn't fall back to
  // the assigned one.
  expect(override('gone')).toBeUndefined();
  // Null takes the override away, and the assigned variant a counts again.
  expect(override(null)).toBe('Variant a');
  expect(experiments.getExperimentActiveVariantId(undefined)).toBeUndefined();
});
