const PATIENCE_MS = 1000;

/** For what the app can start without: a server that hangs must not keep the first screen away. Tells whether it came in time. */
export const waitBriefly = (work: Promise<unknown>): Promise<boolean> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<boolean>((resolve) => {
    timer = setTimeout(() => resolve(false), PATIENCE_MS);
  });
  return Promise.race([work.then(() => true), patience]).finally(() => clearTimeout(timer));
};
