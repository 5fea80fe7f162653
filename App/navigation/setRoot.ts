import { Navigation, type RootDescription } from 'shell/navigation';

/** Replaces everything that is shown. A tab that opens on a segment of its screen learns that it was asked for now. */
export const setRoot = (root: RootDescription) => {
  if (root.type !== 'tabs') return Navigation.setRoot(root);
  const tabs = root.tabs.map((tab) =>
    tab.screen.passProps?.currentSegmentKey
      ? {
          ...tab,
          screen: { ...tab.screen, passProps: { ...tab.screen.passProps, lastSwitchToTabTimestamp: Date.now() } },
        }
      : tab,
  );
  return Navigation.setRoot({ ...root, tabs });
};
