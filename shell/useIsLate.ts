import { useEffect, useState } from 'react';

const SPINNER_DELAY = 300;

/** For spinners: most content is there before one would be of use. */
export const useIsLate = () => {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), SPINNER_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return isLate;
};
