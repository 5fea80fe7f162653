import { useRef } from 'react';
import { LEGACY_AMPLITUDE_EVENT_CONFIGS } from '@/analytics/events';
import { trackLegacyAmplitudeEvent } from '@/analytics/legacy';
import type { TOOLTIP_TYPES } from '@/constants/tooltips';
import type { ModalHandle, TooltipImpression } from './Modal';

export interface TooltipOptions {
  /** What it explains; analytics asks. */
  type?: (typeof TOOLTIP_TYPES)[keyof typeof TOOLTIP_TYPES];
  impressionProps?: TooltipImpression;
  /** Takes the place of the event that the tooltip was opened. */
  trackTooltipOpened?: () => void;
}

/** The properties for a tooltip's `Modal`, and what opens and closes it. */
export const useTooltip = ({ type, impressionProps, trackTooltipOpened }: TooltipOptions) => {
  const modal = useRef<ModalHandle>(null);

  const trackOpened = () => {
    const { VIEW_TOOLTIP } = LEGACY_AMPLITUDE_EVENT_CONFIGS;
    trackLegacyAmplitudeEvent(VIEW_TOOLTIP, { tooltipType: type });
  };

  const toggle = () => {
    if (!modal.current?.isOpen) (trackTooltipOpened ?? trackOpened)();
    modal.current?.toggleOpen();
  };

  return {
    toggle,
    modalProps: {
      ref: modal,
      impressionProps: impressionProps ?? {
        eventType: 'tooltip_impression',
        payload: { additional_attributes: { tooltip_type: type } },
      },
    },
  };
};
