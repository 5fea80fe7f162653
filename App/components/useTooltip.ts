import { useRef } from 'react';
import type { TOOLTIP_TYPES } from '@/constants/interactions';
import type { ModalHandle, TooltipImpression } from './Modal';
import { reportLegacyEvent } from './reportLegacyEvent';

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

  const toggle = () => {
    if (!modal.current?.isOpen) {
      if (trackTooltipOpened) trackTooltipOpened();
      else reportLegacyEvent(({ VIEW_TOOLTIP }) => VIEW_TOOLTIP, { tooltipType: type });
    }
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
