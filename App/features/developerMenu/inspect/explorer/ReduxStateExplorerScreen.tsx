import { useSyncExternalStore } from 'react';
import { useStore } from 'react-redux';
import { DrillableObjectViewWrapper } from './DrillableObjectViewWrapper';

/** The whole store, as it is now. */
export function ReduxStateExplorerScreen() {
  const { subscribe, getState } = useStore();
  return <DrillableObjectViewWrapper json={useSyncExternalStore(subscribe, getState)} />;
}
