/*
 * Limits a due date to the two years from now on, counted anew at each check.
 */
import type { DateInput } from 'auth-tools/days';
import dayjs from 'dayjs';
import { validateDateRange } from '@/components/forms/validators';
import { t } from '@/i18n';

export const validateDueDate = (date?: DateInput) =>
  validateDateRange(dayjs(), dayjs().add(2, 'year'), date, t('billDateError'));
