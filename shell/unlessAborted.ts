/** Waits no longer than the signal allows. An iPhone itself waits for ever for the rest of an answer that breaks off. */
export const unlessAborted = <Value>(work: Promise<Value>, signal: AbortSignal) =>
  new Promise<Value>((resolve, reject) => {
    const giveUp = () => reject(new Error('The request was aborted'));
    // The head of an answer may come in the very moment in which nobody waits any more.
    if (signal.aborted) giveUp();
    signal.addEventListener('abort', giveUp);
    work.then(resolve, reject);
  });
