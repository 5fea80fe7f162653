import { type ReactNode, useLayoutEffect, useMemo, useRef } from 'react';
import { Provider, useStore } from 'react-redux';

interface Props {
  isShown: boolean;
  children: ReactNode;
}

/** Keeps actions from the screens of a tab that nobody sees. They catch up before it is shown again. */
export function TabStore({ isShown, children }: Props) {
  const store = useStore();
  const tab = useRef({ isShown, catchUp: () => {} });
  const tabStore = useMemo(
    () => ({
      ...store,
      // Called once: the provider passes on what it hears.
      subscribe: (listener: () => void) => {
        tab.current.catchUp = listener;
        return store.subscribe(() => tab.current.isShown && listener());
      },
    }),
    [store],
  );
  useLayoutEffect(() => {
    tab.current.isShown = isShown;
    if (isShown) tab.current.catchUp();
  }, [isShown]);

  return <Provider store={tabStore}>{children}</Provider>;
}
