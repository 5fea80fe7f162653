import { readText } from '@/boot/readPath';
import { updateProfile, updateProfileOptimistic } from '../actions';
import type { Action } from '../core';

const PROFILE_CHANGES = [updateProfile.SUCCESS_TYPE, updateProfileOptimistic.COMMIT_TYPE];

/** Has the member saved what they earn? What is left of a month depends on it. */
export const isIncomeChange = ({ type, meta }: Action) =>
  PROFILE_CHANGES.includes(type) && readText(meta, 'profileType') === 'financial_profile';
