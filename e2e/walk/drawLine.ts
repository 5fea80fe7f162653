import { createRandom } from '../../sandbox/random';

/** From and to so many milliseconds for an answer. */
type Line = [number, number];

export const SLOW_LINE: Line = [3000, 9000];

/** Some members have a slow line. */
export const drawLine = (seed: number, usual: Line): Line =>
  createRandom(`line ${seed}`).pick([usual, usual, usual, SLOW_LINE]);
