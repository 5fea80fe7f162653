import dayjs from 'dayjs';
import { lruMemoize } from 'reselect';
import { ISO_DATE_FORMAT } from '@/constants/dates';
import type { RootState } from '../state';

export const getEffectiveDateOverride = ({ devMenu }: RootState) => devMenu.effectiveDateOverride;

// Dozens of selectors ask for today after every action.
const toDay = lruMemoize((instant: Date | string | number) => dayjs(instant).format(ISO_DATE_FORMAT));

/** The day that counts as today, "2024-02-29": testers can move it. */
export const getEffectiveDate = (state: RootState) =>
  toDay(getEffectiveDateOverride(state) ?? new Date().setHours(0, 0, 0, 0));

export const isBiometricUnlockDeviceBlocklistEnabled = ({ devMenu }: RootState) =>
  devMenu.isBiometricUnlockDeviceBlocklistEnabled ?? true;
