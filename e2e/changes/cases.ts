import { addFault } from '../../sandbox/faults';
import type { Member } from '../../sandbox/members/member';
import { endSession, expireAccessTokens } from '../../sandbox/members/sessions';
import type { Phone } from '../phone/Phone';

export interface Case {
  name: string;
  /** Just before the change is sent. */
  strike(phone: Phone, member: Member): void;
  /** The member may read once that it didn't work, and presses again. */
  mayFail?: boolean;
  /** The member has to sign in. */
  endsSession?: boolean;
}

const cookiesOf = ({ network }: Phone) =>
  Object.fromEntries([...network.cookies.values()].map(({ name, value }) => [name, value]));

/** The model for the others. */
export const HEALTHY: Case = { name: 'all is well', strike: () => {} };

export const TROUBLES: Case[] = [
  { name: 'the access token has run out', strike: (phone) => expireAccessTokens(cookiesOf(phone)) },
  {
    name: 'the server fails after the work',
    strike: (_, { email }) => addFault({ changeOf: email, status: 504 }),
    mayFail: true,
  },
  {
    name: 'the answer is lost',
    strike: (_, { email }) => addFault({ changeOf: email, disconnect: true }),
    mayFail: true,
  },
  { name: 'the session has ended', strike: (phone) => endSession(cookiesOf(phone)), endsSession: true },
];
