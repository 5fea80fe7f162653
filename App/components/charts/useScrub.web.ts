import { ARROW_STEPS } from './arrowKeys.web';
import type { ScrubHandlers } from './useScrub';

/** Lets a member move along a view: by mouse, finger or arrow keys. */
export const useScrub = ({ moveTo, moveBy, end }: ScrubHandlers) => {
  const follow = ({ nativeEvent }: { nativeEvent: PointerEvent }) => moveTo(nativeEvent.offsetX);
  return {
    tabIndex: 0,
    // A finger that moves up or down scrolls the page. A mouse selects no text, which Safari knows by another name.
    style: { touchAction: 'pan-y', userSelect: 'none', WebkitUserSelect: 'none' },
    onPointerDown: follow,
    onPointerMove: follow,
    onPointerLeave: end,
    onBlur: end,
    onKeyDown: (event: KeyboardEvent) => {
      const step = ARROW_STEPS[event.key];
      if (!step) return;
      event.preventDefault();
      moveBy(step);
    },
  };
};
