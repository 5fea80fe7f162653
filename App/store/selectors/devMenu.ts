import dayjs from 'dayjs';
import { ISO_DATE_FORMAT } from '@/constants/dates';
import type { RootState } from '../state';

export const getEffectiveDateOverride = ({ devMenu }: RootState) => devMenu.effectiveDateOverride;

/** The day that counts as today, "2024-02-29": testers can move it. */
export const getEffectiveDate = (state: RootState) => dayjs(getEffectiveDateOverride(state)).format(ISO_DATE_FORMAT);

export const isBiometricUnlockDeviceBlocklistEnabled = ({ devMenu }: RootState) =>
  devMenu.isBiometricUnlockDeviceBlocklistEnabled ?? true;
