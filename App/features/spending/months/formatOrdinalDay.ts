import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';

dayjs.extend(advancedFormat);

/** "31st". January has every day that a month can have. */
export const formatOrdinalDay = (day: number) => dayjs(new Date(2000, 0, day)).format('Do');
