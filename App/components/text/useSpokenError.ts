import { useContext, useEffect, useRef } from 'react';
import { announce } from 'shell/announce';
import { VisibilityContext } from '../contexts';

/** Has a screen reader read an error when the member can first see it. */
export const useSpokenError = (error: string | null | undefined) => {
  const isVisible = useContext(VisibilityContext) !== false;
  const previous = useRef<typeof error>(undefined);
  useEffect(() => {
    if (!isVisible || error === previous.current) return;
    if (error) announce(error);
    previous.current = error;
  }, [error, isVisible]);
};
