import dayjs from 'dayjs';

const DAY = 24 * 60 * 60 * 1000;

/** The days between two moments in either order; a day that has begun counts. */
export const differenceInDays = (one: Date | string, other: Date | string = new Date()) =>
  Math.ceil(Math.abs(dayjs(one).diff(other)) / DAY);
