import { useEffect } from 'react';
import { pressBack } from '../member';
import { stepsBack } from '../model';
import { getNavigationState, useNavigationPicture } from '../store';

const historyPosition = (): number => window.history.state?.stepsBack ?? 0;

/** True from a move of ours through the history until the browser reports it. */
let isMoving = false;

/** Gives the browser's history one entry for each step back that the app can make. */
const followApp = () => {
  if (isMoving) return;
  const steps = stepsBack(getNavigationState());
  for (let step = historyPosition() + 1; step <= steps; step += 1) window.history.pushState({ stepsBack: step }, '');
  if (historyPosition() > steps) {
    isMoving = true;
    window.history.go(steps - historyPosition());
  }
};

const onHistoryMoved = () => {
  if (isMoving) isMoving = false;
  else if (historyPosition() < stepsBack(getNavigationState())) {
    document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
  }
  // The screen may have stayed, or the member went forward, where the app can't follow.
  followApp();
};

/** Heard last of all: an open dialog takes the key for itself. */
const onKey = (event: KeyboardEvent) => {
  if (event.key === 'Escape') pressBack('phone');
};

/** In a browser the Escape key is the phone's back key, and the browser's back button is the Escape key. */
export const useBackButton = () => {
  const steps = useNavigationPicture(({ state }) => stepsBack(state));

  // A page loaded anew begins at its first screen, wherever the last one was in the history. Going back to where that
  // began could leave the app: a move of the last page may still be under way.
  useEffect(() => window.history.replaceState({ stepsBack: 0 }, ''), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the number of steps changes
  useEffect(followApp, [steps]);

  useEffect(() => {
    window.addEventListener('popstate', onHistoryMoved);
    window.addEventListener('keyup', onKey);
    return () => {
      window.removeEventListener('popstate', onHistoryMoved);
      window.removeEventListener('keyup', onKey);
    };
  }, []);
};
