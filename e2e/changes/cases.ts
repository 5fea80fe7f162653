import { isDeepStrictEqual } from 'node:util';
import { addFault } from '../../sandbox/faults';
import type { Member } from '../../sandbox/members/member';
import { endSession, expireAccessTokens } from '../../sandbox/members/sessions';
import { type Exchange, failure } from '../phone/Network';
import type { Phone } from '../phone/Phone';

export interface Case {
  name: string;
  /** Just before the change is sent. */
  strike(phone: Phone, member: Member): void;
  /** The member may read once that it didn't work, and presses again. */
  mayFail?: boolean;
  /** The member doesn't press again, but goes on elsewhere. */
  leaves?: boolean;
  /** The member has to sign in. */
  endsSession?: boolean;
}

/** Something happens to the answer of the next request that changes what the member has. */
const strikeAnswer = ({ network }: Phone, member: Member, happen: (answer: Exchange) => Promise<Exchange>) => {
  const { carry } = network;
  network.carry = async (exchange, { name }) => {
    // The app notes by itself which tips the member has seen.
    if (name.includes('TipSeen')) return exchange();
    const before = structuredClone(member);
    const answer = await exchange();
    if (network.carry === carry || isDeepStrictEqual(before, member)) return answer;
    network.carry = carry;
    return happen(answer);
  };
};

const breakOff = (phone: Phone, milliseconds: number) => {
  phone.setOffline(true);
  phone.clock.set(() => phone.setOffline(false), milliseconds);
};

/** Refuses whatever the app asks for. */
const stopServer = ({ clock, network }: Phone, milliseconds: number) => {
  const { carry } = network;
  network.carry = async (_, { url }) => failure(url, 503);
  clock.set(() => {
    network.carry = carry;
  }, milliseconds);
};

/** The model for the others. */
export const HEALTHY: Case = { name: 'all is well', strike: () => {} };

/** Its head has come. An iPhone waits for the rest for ever, and Android takes half of it for all. */
export const BROKEN_OFF: Case = {
  name: 'the answer breaks off',
  strike: (phone, member) =>
    strikeAnswer(phone, member, async ({ reply, ...exchange }) => {
      const body = await reply.body;
      const half = phone.isAndroid ? body.subarray(0, body.length / 2) : new Promise<never>(() => {});
      return { ...exchange, reply: { ...reply, body: half } };
    }),
  mayFail: true,
};

export const TROUBLES: Case[] = [
  { name: 'the access token has run out', strike: (phone) => expireAccessTokens(phone.network.session) },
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
  {
    name: 'the connection breaks before the answer',
    strike: (phone, member) =>
      strikeAnswer(phone, member, async () => {
        breakOff(phone, 5000);
        throw new Error('Network request failed');
      }),
    mayFail: true,
    leaves: true,
  },
  {
    name: 'the answer takes 15 seconds',
    strike: (phone, member) =>
      strikeAnswer(phone, member, async (answer) => {
        await new Promise<void>((resolve) => phone.clock.set(resolve, 15_000));
        return answer;
      }),
  },
  {
    name: 'the server is down for 3 seconds after the answer',
    strike: (phone, member) =>
      strikeAnswer(phone, member, async (answer) => {
        stopServer(phone, 3000);
        return answer;
      }),
    mayFail: true,
  },
  BROKEN_OFF,
  { name: 'the session has ended', strike: (phone) => endSession(phone.network.session), endsSession: true },
];
