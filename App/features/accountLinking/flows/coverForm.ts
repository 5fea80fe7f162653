import { getStore } from '@/boot/getStore';
import { NativeNavigationFSM } from '@/fsm/base';
import { clearGlobalLoaderOverride, setGlobalLoaderOverride } from '@/store/actions';
import { getGlobalLoaderOverrideStatus } from '@/store/selectors/appStatus';

/**
 * Lays the global loader over a flow's form until the bank has answered. A link from outside may put another screen on
 * top meanwhile, where the answer moves nothing: back at the form, the flow catches up with it.
 */
export const coverForm = (flow: NativeNavigationFSM) => {
  const { dispatch, getState, subscribe } = getStore();
  dispatch(setGlobalLoaderOverride(true));

  let isAway = false;
  const follow = () => {
    const isShown = NativeNavigationFSM.getActiveNavigationFSM(getState()) === flow;
    if (isAway && isShown) {
      stop();
      flow.$performNextTransition();
    } else if (!isAway && !getGlobalLoaderOverrideStatus(getState())) {
      stop();
    } else if (!isAway && !isShown) {
      isAway = true;
      dispatch(clearGlobalLoaderOverride());
    }
  };
  const stop = subscribe(follow);
  flow.whileActive().then(stop);
};
