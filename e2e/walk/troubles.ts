import { expireAccessTokens } from '../../sandbox/members/sessions';
import type { Phone } from '../phone/Phone';
import type { Road } from './Road';

const SECOND_MS = 1000;
const MINUTE_MS = 60 * SECOND_MS;

export interface Trouble {
  name: string;
  strike(road: Road, phone: Phone): void;
  /** Nobody may hear of it. */
  isSilent?: boolean;
}

const cookiesOf = ({ network }: Phone) =>
  Object.fromEntries([...network.cookies.values()].map(({ name, value }) => [name, value]));

const lose = async (): Promise<never> => {
  throw new Error('Network request failed');
};

export const TROUBLES: [Trouble, ...Trouble[]] = [
  { name: 'the access token runs out', strike: (_, phone) => expireAccessTokens(cookiesOf(phone)), isSilent: true },
  { name: 'the app is put away for 20 seconds', strike: (road) => road.putAway(20 * SECOND_MS), isSilent: true },
  { name: 'the server refuses a request', strike: (road) => road.refuseNext() },
  { name: 'the server is down for 3 seconds', strike: (road) => road.refuseAll(3 * SECOND_MS) },
  { name: 'the server is down for a minute', strike: (road) => road.refuseAll(MINUTE_MS) },
  { name: 'the phone is offline for 5 seconds', strike: (road) => road.breakOff(5 * SECOND_MS) },
  { name: 'the phone is offline for 5 minutes', strike: (road) => road.breakOff(5 * MINUTE_MS) },
  {
    name: 'the server fails after the work',
    strike: (road) =>
      road.strikeChange(async ({ reply }) => ({
        reply: { ...reply, status: 504, body: Buffer.from('') },
        cookieLines: [],
      })),
  },
  { name: 'the answer is lost', strike: (road) => road.strikeChange(lose) },
  {
    name: 'the answer is lost, and the phone offline for 5 seconds',
    strike: (road) =>
      road.strikeChange(() => {
        road.breakOff(5 * SECOND_MS);
        return lose();
      }),
  },
  {
    name: 'the answer is lost, and the phone offline for 5 minutes',
    strike: (road) =>
      road.strikeChange(() => {
        road.breakOff(5 * MINUTE_MS);
        return lose();
      }),
  },
  {
    name: 'the answer comes a minute late',
    strike: (road) =>
      road.strikeChange(async (answer) => {
        await road.wait(MINUTE_MS);
        return answer;
      }),
  },
];
