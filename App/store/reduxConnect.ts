import { connect } from 'react-redux';
import { shallowEqual } from '@/boot/utils';
import type { RootState } from '@/store/state';

interface Leaving {
  willDestroy?: boolean;
}

const isSame = (next: Leaving, previous: Leaving) =>
  next.willDestroy || previous.willDestroy || shallowEqual(next, previous);

/**
 * Gives a class component values of the store, and `dispatch`; function components use hooks. One that is about to
 * go (`willDestroy`) keeps the properties it has, whatever happens to the store.
 */
export const reduxConnect = <StateProps extends object, OwnProps extends object = object>(
  mapStateToProps: (state: RootState, ownProps: OwnProps) => StateProps,
) =>
  connect(
    (state: RootState, ownProps: OwnProps & Leaving) =>
      ownProps.willDestroy ? ownProps : mapStateToProps(state, ownProps),
    undefined,
    undefined,
    { forwardRef: true, areOwnPropsEqual: isSame, areStatePropsEqual: isSame },
  );
