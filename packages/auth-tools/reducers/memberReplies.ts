import { readPath } from '@/boot/readPath';
import { requestIdentity } from '../actions/session';
import { AUTHENTICATING_TYPES } from '../auth';
import type { Profiles } from '../types';

/** The types of the actions that bring the member, with the profiles that were asked for. */
export const MEMBER_REPLIES = [...AUTHENTICATING_TYPES, requestIdentity.SUCCESS_TYPE];

/** The member as the identity service describes them, without the profiles. It may say more than this. */
export interface CurrentIdentity {
  id?: string;
  email?: string;
  roles?: string[];
  /** "QUILLHAVEN" among them means that the member has a password. */
  auth_providers?: string[];
  has_password?: boolean;
  /** Set once the e-mail address is verified. */
  verified_at?: string | null;
  created_at?: string;
}

type Member = CurrentIdentity & { profiles?: Profiles };

/** The member in the payload of one of these actions. */
export const readMember = (payload: unknown, meta: unknown) =>
  readPath(payload, readPath(meta, 'enableHeadersAndMeta') ? 'data.identity' : 'identity') as Member | undefined;
