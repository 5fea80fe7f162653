/*
 * Importing this registers class, function, memo, lazy and connected components with a stub store
 * whose state is always 1; `x` registers an empty record with the store from `getStore`, but only
 * when called.
 */
import { Component, type ComponentType, lazy, memo } from 'react';
import { connect } from 'react-redux';
import { Navigation } from '.';

class A extends Component<{ a: string }, { b: number }> {
  override state = { b: 1 };
  override render = () => null;
}
const F = ({ x }: { x: number }) => String(x);
const store = { getState: () => 1, subscribe: () => () => {}, dispatch: () => {} };
Navigation.register(
  {
    A,
    F,
    M: memo(F),
    L: lazy(async () => ({ default: F })),
    C: connect()(F),
    D: connect()(A),
    T: F as ComponentType<{ x: number }>,
  },
  store,
);

import { getStore } from '@/store/getStore';
export const x = () => Navigation.register({}, getStore());
