const PATIENCE_MS = 1000;
const STEP_MS = 50;

/** In small steps: what keeps the app busy, such as its own start, keeps the answer waiting as well. */
const losePatience = async (isStillWanted: () => boolean) => {
  for (let left = PATIENCE_MS; left > 0 && isStillWanted(); left -= STEP_MS)
    await new Promise((wake) => setTimeout(wake, STEP_MS));
  return false;
};

/** For what the app can start without: a server that hangs must not keep the first screen away. Tells whether it came in time. */
export const waitBriefly = (work: Promise<unknown>): Promise<boolean> => {
  let isWaiting = true;
  return Promise.race([work.then(() => true), losePatience(() => isWaiting)]).finally(() => {
    isWaiting = false;
  });
};
