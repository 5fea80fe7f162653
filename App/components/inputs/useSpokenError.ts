import { useEffect, useRef } from 'react';
import { announce } from 'shell/announce';

/** Has a screen reader read an error that comes while the member is there. */
export const useSpokenError = (error: string | null | undefined) => {
  const previous = useRef(error);
  useEffect(() => {
    if (error && error !== previous.current) announce(error);
    previous.current = error;
  }, [error]);
};
