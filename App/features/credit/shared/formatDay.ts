import dayjs from 'dayjs';
import { ABBREV_FULL_DATE_FORMAT } from '@/constants/dates';
import { t } from '@/i18n';

/** "Mar 4, 2021" */
export const formatDay = (date?: Date | string | number | null) =>
  date ? dayjs(date).format(ABBREV_FULL_DATE_FORMAT) : t('noDataIndicator');
