import type { RequestMeta } from 'auth-tools/core';
import type { RootState } from '@/store/state';

const USUAL_REQUEST_MS = 60_000;

/** Whether a sign-in with Google or Apple, which has just succeeded, created the account. */
export const isNewMember = ({ identity }: RootState, { requestStartTime }: Partial<RequestMeta> = {}) => {
  const startedAt = requestStartTime ?? Date.now() - USUAL_REQUEST_MS;
  return Date.parse(identity.current.created_at ?? '') >= startedAt;
};
