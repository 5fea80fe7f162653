/*
 * Returns a function that starts the modal flow for adding bills from the current screen. The
 * origin passed to it goes both to the flow and to the launch event.
 */
import { useCallback } from 'react';
import { useScreen } from 'shell/navigation';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import type { AddBillsOrigin } from '../flows/BaseBillsFSM';
import { ModalBillsFSM } from '../flows/ModalBillsFSM';

export const useStartAddBillsFlow = () => {
  const { containerId } = useScreen();
  // The function stays the same until containerId changes, so passing it down doesn't defeat
  // memoized components such as UpcomingBillsList.
  return useCallback(
    (origin: AddBillsOrigin) => {
      ModalBillsFSM.create({ addBillsLocation: origin, containerId }).$start();
      trackLegacyAmplitudeEvent(LEGACY_AMPLITUDE_EVENT_CONFIGS.CASH_DASH.BILLS.LAUNCH_ADD_FLOW, { from: origin });
    },
    [containerId],
  );
};
