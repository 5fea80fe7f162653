/** Waits no longer than the signal allows. An iPhone itself waits for ever for the rest of an answer that breaks off. */
export const unlessAborted = <Value>(work: Promise<Value>, signal: AbortSignal) =>
  new Promise<Value>((resolve, reject) => {
    signal.addEventListener('abort', () => reject(new Error('The request was aborted')));
    work.then(resolve, reject);
  });
