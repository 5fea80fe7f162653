import { setTimeout as sleep } from 'node:timers/promises';

/** What the app puts off for longer doesn't keep it busy. */
export const SOON = 1500;

const LONGEST = 20_000;

/** All that the app waits for now: timers that end soon, and answers. */
export const underWay = new Set<unknown>();

let launches = 0;

/** What the app had still to do is never done. */
export const closeApp = () => {
  launches += 1;
  underWay.clear();
};

/** Does nothing once the app is closed. */
export const whileOpen = <Values extends unknown[]>(run: (...values: Values) => void) => {
  const launch = launches;
  return (...values: Values) => {
    if (launch === launches) run(...values);
  };
};

export const whileUnderWay = <T>(answer: Promise<T>) => {
  underWay.add(answer);
  return answer.finally(() => underWay.delete(answer));
};

/** Until the app has nothing more to do, however fast the machine is. One that polls or spins never has: then in vain. */
export const untilCalm = async () => {
  const start = Date.now();
  // Some work, such as encryption, can't be seen here: it ends between two looks.
  for (let calmLooks = 0; calmLooks < 5 && Date.now() - start < LONGEST; calmLooks = underWay.size ? 0 : calmLooks + 1)
    await sleep(5);
};
