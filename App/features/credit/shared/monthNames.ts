import dayjs from 'dayjs';

/** "Jan" to "Dec". */
export const MONTH_NAMES = Array.from({ length: 12 }, (_, month) => dayjs(new Date(2000, month)).format('MMM'));
