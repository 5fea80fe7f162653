const PATIENCE_MS = 5 * 60_000;

/**
 * For what opens a window of Google or Apple. One that never answers counts as closed by the member, since all ways in are
 * shut while it is open.
 */
export const closeInTime =
  <Args extends unknown[], Proof>(open: (...args: Args) => Promise<Proof>) =>
  (...args: Args): Promise<Proof> => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const patience = new Promise<never>((_resolve, reject) => {
      const failure = Object.assign(new Error('The window never answered'), { code: 'SIGN_IN_CANCELLED' });
      timer = setTimeout(() => reject(failure), PATIENCE_MS);
    });
    return Promise.race([open(...args), patience]).finally(() => clearTimeout(timer));
  };
