import dayjs from 'dayjs';

/** "2024-3-7" @public */
export const formatDate = (date: Date) => `${date.getFullYear()}-${date.getMonth() + 1}-${date.getDate()}`;

/** In whole years; nothing for a birthday that isn't known. */
export const dateToAge = (birthday?: string | null) => birthday && dayjs().diff(birthday, 'year');

/** A birthday that fits: 1 January. @public */
export const ageToDate = (age: number) => formatDate(new Date(dayjs().year() - age, 0));

/** @public */
export const ageAtYear = (age: number, year: number) => year - dayjs().year() + age;
