import { connect, type DispatchProp, type MapDispatchToPropsParam } from 'react-redux';
import { shallowEqual } from '@/boot/shallowEqual';
import type { RootState } from '@/store/state';

interface Leaving {
  willDestroy?: boolean;
}

type ConnectOptions = Pick<
  NonNullable<Parameters<typeof connect>[3]>,
  'context' | 'areStatesEqual' | 'areMergedPropsEqual'
>;

const isSame = (next: Leaving, previous: Leaving) =>
  next.willDestroy || previous.willDestroy || shallowEqual(next, previous);

/**
 * Gives a class component values of the store, and `dispatch`; function components use hooks. One that is about to
 * go (`willDestroy`) keeps the properties it has, whatever happens to the store.
 */
export const reduxConnect = <
  StateProps extends object = object,
  OwnProps extends object = object,
  DispatchProps extends object = DispatchProp,
  Props = OwnProps & StateProps & DispatchProps,
>(
  mapStateToProps?: (state: RootState, ownProps: OwnProps) => StateProps,
  mapDispatchToProps?: MapDispatchToPropsParam<DispatchProps, OwnProps>,
  mergeProps?: (stateProps: StateProps, dispatchProps: DispatchProps, ownProps: OwnProps) => Props,
  options: ConnectOptions = {},
) =>
  connect(
    (state: RootState, { willDestroy, ...ownProps }: OwnProps & Leaving) =>
      (willDestroy
        ? { ...ownProps, willDestroy }
        : (mapStateToProps?.(state, ownProps as OwnProps) ?? {})) as StateProps,
    mapDispatchToProps as MapDispatchToPropsParam<DispatchProps, OwnProps>,
    mergeProps as NonNullable<typeof mergeProps>,
    { ...options, forwardRef: true, areOwnPropsEqual: isSame, areStatePropsEqual: isSame },
  );
