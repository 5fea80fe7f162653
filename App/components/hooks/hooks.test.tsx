/*
 * Exercises the hooks of this folder by rendering them alone and looking at what their callbacks
 * heard or what they returned. Hooks that read a context get a wrapper around them, which reads a
 * plain variable. A test changes that variable and then calls `rerender`, because the assignment
 * alone draws nothing. The counts and results are compared after each such step, so the order of
 * the steps is part of what is tested.
 */
import { ApolloError, makeVar } from '@apollo/client';
import { act, render, renderHook } from '@testing-library/react-native';
import { GraphQLError } from 'graphql';
import { memo, type ReactNode } from 'react';
import type { ScreenContext } from 'shell/navigation';
import { NavigationContext, VisibilityContext } from '../contexts';
import {
  type ErrorPathsVar,
  useDefault,
  useFormChange,
  useHasError,
  useLoadingCallback,
  useMemoWhen,
  useOnVisible,
  usePrevious,
  useScreenBecameLoadedAndVisible,
  useSetError,
} from '.';

jest.useFakeTimers();

let isVisible = true;
const inVisibility = {
  wrapper: ({ children }: { children: ReactNode }) => (
    <VisibilityContext.Provider value={isVisible}>{children}</VisibilityContext.Provider>
  ),
};

// The counts stand after the first render, after leaving and after coming back. Leaving adds
// nothing in either case, and `skipFirst` swallows just the first arrival, hence 0, 0, 1.
it.each([
  ['every time', {}, [1, 1, 2]],
  ['not the first time', { skipFirst: true }, [0, 0, 1]],
])('hears that it comes into view: %s', (_name, options, counts) => {
  const callback = jest.fn();
  isVisible = true;
  const { rerender } = renderHook(() => useOnVisible(callback, options), inVisibility);
  const heard = [callback.mock.calls.length];
  // The loop assigns to the shared variable itself, so the wrapper provides the new value at the
  // next `rerender`.
  for (isVisible of [false, true]) {
    rerender({});
    heard.push(callback.mock.calls.length);
  }
  expect(heard).toEqual(counts);
});

const seenTiles: string[] = [];

/**
 * With equal props, `memo` holds back a render that comes from the parent, so at the second
 * drawing it is the changed context alone that renders the tile.
 */
const Tile = memo(function Tile({ name }: { name: string }) {
  useOnVisible(() => seenTiles.push(name));
  return null;
});

it('calls back with what a memoised component shows now', () => {
  const draw = (isShown: boolean, name: string) => (
    <VisibilityContext.Provider value={isShown}>
      <Tile name={name} />
    </VisibilityContext.Provider>
  );
  const { rerender } = render(draw(true, 'cash'));
  rerender(draw(false, 'cash'));
  // Name and visibility change in the same render. The callback has to be the one of this render,
  // or the list would end with "cash" again.
  rerender(draw(true, 'debts'));
  expect(seenTiles).toEqual(['cash', 'debts']);
});

it('reports a screen once for each time that it comes to the top, when it has loaded', () => {
  const callback = jest.fn();
  let isTopmostScreen = true;
  let offer: string | undefined;
  const { rerender } = renderHook(() => useScreenBecameLoadedAndVisible(callback, [offer]), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <NavigationContext.Provider value={{ isTopmostScreen } as ScreenContext}>{children}</NavigationContext.Provider>
    ),
  });
  const step = (change: () => void) => {
    change();
    rerender({});
    return callback.mock.calls.length;
  };
  expect(callback).not.toHaveBeenCalled();
  // The arrival at the top is still unreported when the screen leaves it, and it stays pending.
  expect(step(() => (isTopmostScreen = false))).toBe(0);
  // Loading settles that pending arrival, although the screen is not on top at this moment.
  expect(step(() => (offer = 'card'))).toBe(1);
  // The offer is there already, so the second arrival is reported at once. Another offer
  // afterwards changes nothing, since the screen was loaded before and has not arrived anew.
  expect(step(() => (isTopmostScreen = true))).toBe(2);
  expect(step(() => (offer = 'another card'))).toBe(2);
});

it('tells the sections of a screen which fields of its query failed', () => {
  const errorPaths: ErrorPathsVar = makeVar<(string | number)[]>([]);
  const failure = new ApolloError({
    graphQLErrors: [
      new GraphQLError('no balances', { path: ['netWorth'] }),
      new GraphQLError('no month', { path: ['cashFlow', 0] }),
    ],
  });
  const { result, rerender } = renderHook(
    ({ loading, error }: { loading: boolean; error?: ApolloError }) => {
      useSetError(errorPaths, loading, error);
      // The list has a fixed length, so the hooks inside `map` run in the same order at each
      // render.
      return ['netWorth', 'cashFlow', 'creditScore'].map((field) => useHasError(errorPaths, field));
    },
    { initialProps: { loading: true } },
  );
  expect(result.current).toEqual([false, false, false]);
  rerender({ loading: false, error: failure });
  // `useHasError` looks for the bare name, so the failure at `cashFlow`, 0 must leave "cashFlow"
  // itself in the variable, not a nested path.
  expect(result.current).toEqual([true, true, false]);
  // A new load brings no error of its own yet, and the sections keep the last outcome until it
  // ends. Ending without an error then empties the variable.
  rerender({ loading: true });
  expect(result.current).toEqual([true, true, false]);
  rerender({ loading: false });
  expect(result.current).toEqual([false, false, false]);
});

it('shows a failing action as running half a second longer, and passes the failure on', async () => {
  const action = () => new Promise((_, reject) => setTimeout(() => reject(new Error('declined')), 100));
  const { result } = renderHook(() => useLoadingCallback(action));
  const isLoading = () => result.current[1];
  const onFailure = jest.fn();

  // `void` keeps the promise from `act`, which would otherwise have to be awaited. The handler is
  // attached right away, before the action can reject.
  act(() => void result.current[0]().catch(onFailure));
  expect(isLoading()).toBe(true);
  // The action rejects at 100 ms and the tail adds 500, so loading ends at 600: it still shows at
  // 590 and is over at 610.
  await act(async () => jest.advanceTimersByTimeAsync(590));
  expect(isLoading()).toBe(true);
  await act(async () => jest.advanceTimersByTimeAsync(20));
  expect(isLoading()).toBe(false);
  expect(onFailure).toHaveBeenCalledWith(new Error('declined'));
});

it('hears when the focus of a form moves', () => {
  const callback = jest.fn();
  const { rerender } = renderHook(
    ({ focusedField }: { focusedField: string | null }) => useFormChange({ focusedField }, 'login', callback),
    {
      initialProps: { focusedField: null },
    },
  );
  expect(callback).not.toHaveBeenCalled();
  // Four renders give three calls: to "email", to "password" and to none. The repeated "email"
  // comes in a new form object, but the field is what is compared.
  for (const focusedField of ['email', 'email', 'password', null]) rerender({ focusedField });
  expect(callback.mock.calls).toEqual([['login'], ['login'], ['login']]);
});

it('keeps values from render to render', () => {
  const { result, rerender } = renderHook(
    ({ value }: { value?: number | null }) => ({
      previous: usePrevious(value),
      orDefault: useDefault(value, (value ?? 0) + 10),
      doubled: useMemoWhen(() => Number(value) * 2, [value]),
    }),
    { initialProps: { value: 0 } as { value?: number | null } },
  );
  // Zero is a value like others: it is neither replaced by the default of 10 nor held back from
  // the factory.
  expect(result.current).toEqual({ previous: null, orDefault: 0, doubled: 0 });
  rerender({ value: 5 });
  expect(result.current).toEqual({ previous: 0, orDefault: 5, doubled: 10 });
  // Without a value, `useDefault` falls back to 10 and the factory is not run, which leaves null.
  rerender({});
  expect(result.current).toEqual({ previous: 5, orDefault: 10, doubled: null });
});
