/*
 * Lists what can go wrong in a walk, each trouble as a name and a function that acts on the
 * walker's road, phone or member. planWalk draws from both lists, and takeStep strikes at the
 * press or some time after it. The flags steer those two: a trouble that hits the answer is
 * planned without a delay, and after a silent one takeStep counts a failure that the member is
 * told of as a problem, unless the line is slow or an earlier trouble still lasted.
 */
import { expireAccessTokens } from '../../sandbox/members/sessions';
import { failure } from '../phone/Network';
import type { Walker } from './Walker';

const SECOND_MS = 1000;
const MINUTE_MS = 60 * SECOND_MS;

export interface Trouble {
  name: string;
  /**
   * May be called twice in one step, when two strikes are planned.
   */
  strike(walker: Walker): void;
  /** Nobody may hear of it. */
  isSilent?: boolean;
  /** Waits for the answer to the change. */
  hitsAnswer?: boolean;
}

/** Happens once the server has done its work. */
const afterWork = (name: string, strike: Trouble['strike']): Trouble => ({ name, strike, hitsAnswer: true });

const breakAtAnswer = (name: string, milliseconds: number) =>
  afterWork(`the answer is lost, and the phone offline for ${name}`, ({ road }) => road.loseAnswer(milliseconds));

/** The connection goes in the very moment after the press. */
export const BREAKS: [Trouble, Trouble] = [
  breakAtAnswer('5 seconds', 5 * SECOND_MS),
  breakAtAnswer('5 minutes', 5 * MINUTE_MS),
];

export const TROUBLES: [Trouble, ...Trouble[]] = [
  {
    name: 'the access token runs out',
    strike: ({ phone }) => expireAccessTokens(phone.network.session),
    isSilent: true,
  },
  { name: 'the app is put away for 20 seconds', strike: ({ road }) => road.putAway(20 * SECOND_MS), isSilent: true },
  { name: 'the server refuses a request', strike: ({ road }) => road.refuseNext() },
  { name: 'the server is down for 3 seconds', strike: ({ road }) => road.refuseAll(3 * SECOND_MS) },
  { name: 'the server is down for a minute', strike: ({ road }) => road.refuseAll(MINUTE_MS) },
  { name: 'the phone is offline for 5 seconds', strike: ({ road }) => road.breakOff(5 * SECOND_MS) },
  { name: 'the phone is offline for 5 minutes', strike: ({ road }) => road.breakOff(5 * MINUTE_MS) },
  afterWork('the server fails after the work', ({ road }) =>
    road.strikeChange(async ({ reply }) => failure(reply.url, 504)),
  ),
  afterWork('the server fails after the first of several bills', ({ road, member }) =>
    road.strikeChange(async ({ reply }, before) => {
      // Leaves just one of the added bills: with 3 before and 5 now, the length becomes 4. Without
      // the check, a change that adds no bill would stretch the list by an empty slot.
      if (member.bills.length > before.bills.length) member.bills.length = before.bills.length + 1;
      return failure(reply.url, 500);
    }),
  ),
  afterWork('the answer is lost', ({ road }) => road.loseAnswer()),
  afterWork('the answer comes a minute late', ({ road }) => road.delayAnswer(MINUTE_MS)),
];
