import { addFault } from '../../sandbox/faults';
import { endSession, expireAccessTokens } from '../../sandbox/members/sessions';
import type { PhoneOwner } from './PhoneOwner';

export interface Case {
  name: string;
  /** Just before the change is sent. */
  strike(owner: PhoneOwner): void;
  /** The member may read once that it didn't work, and presses again. */
  mayFail?: boolean;
  /** The member doesn't press again, but goes on elsewhere. */
  leaves?: boolean;
  /** The member has to sign in. */
  endsSession?: boolean;
}

/** The model for the others. */
export const HEALTHY: Case = { name: 'all is well', strike: () => {} };

/** Its head has come. An iPhone waits for the rest for ever, and Android takes half of it for all. */
export const BROKEN_OFF: Case = {
  name: 'the answer breaks off',
  strike: ({ road, phone }) =>
    road.strikeChange(async ({ reply, ...exchange }) => {
      const body = await reply.body;
      const half = phone.isAndroid ? body.subarray(0, body.length / 2) : new Promise<never>(() => {});
      return { ...exchange, reply: { ...reply, body: half } };
    }),
  mayFail: true,
};

export const TROUBLES: Case[] = [
  { name: 'the access token has run out', strike: ({ phone }) => expireAccessTokens(phone.network.session) },
  {
    name: 'the server fails after the work',
    // The service itself: GraphQL still answers, and says so.
    strike: ({ member }) => addFault({ changeOf: member.email, status: 504 }),
    mayFail: true,
  },
  { name: 'the answer is lost', strike: ({ road }) => road.loseAnswer(), mayFail: true },
  {
    name: 'the connection breaks before the answer',
    strike: ({ road }) => road.loseAnswer(5000),
    mayFail: true,
    leaves: true,
  },
  { name: 'the answer takes 15 seconds', strike: ({ road }) => road.delayAnswer(15_000) },
  {
    name: 'the server is down for 3 seconds after the answer',
    strike: ({ road }) =>
      road.strikeChange(async (answer) => {
        road.refuseAll(3000);
        return answer;
      }),
    mayFail: true,
  },
  BROKEN_OFF,
  { name: 'the session has ended', strike: ({ phone }) => endSession(phone.network.session), endsSession: true },
];
