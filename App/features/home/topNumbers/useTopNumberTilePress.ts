/*
 * Builds the press handler of a tile, whose effect depends on whether the tile's number failed.
 * The container id comes from the screen and the refresh function from the scroll context around
 * it, so the hook has to run below both.
 */
import { useContext } from 'react';
import { type PassProps, type ScreenConfigRecord, useScreen } from 'shell/navigation';
import { trackInteraction } from '@/analytics/trackInteraction';
import { QHApptentive } from '@/boot/native';
import { RefreshControlContext } from '@/components/scrolling/RefreshControlContext';
import { EngageEvents } from '@/constants/engageEvents';
import { switchToTabOrPushToContainer } from '@/navigation/switchToTab';
import { withProps } from '@/navigation/withProps';

/** A tile leads to its feature. One that failed loads the screen again instead. */
export const useTopNumberTilePress = (
  hasError: boolean,
  destination: ScreenConfigRecord,
  passProps: PassProps = {},
) => {
  const { containerId } = useScreen();
  const { onRefresh } = useContext(RefreshControlContext);
  return (impressionId?: string) => {
    // A failed tile doesn't navigate. If there is no refresh function around it either, the press
    // does nothing.
    if (!hasError) {
      QHApptentive.engage(EngageEvents.ClickTopNumberTile);
      switchToTabOrPushToContainer(containerId, withProps(destination, passProps), impressionId);
    } else if (onRefresh) {
      // Here the impression id is tracked directly; on the other path it travels with the
      // navigation call.
      trackInteraction({ impression_id: impressionId });
      onRefresh();
    }
  };
};
