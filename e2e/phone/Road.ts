import { isDeepStrictEqual } from 'node:util';
import type { Member } from '../../sandbox/members/member';
import { type Exchange, failure, type Network } from './Network';
import type { Phone } from './Phone';

/** Gets the answer, and what the server held before. */
type Strike = (answer: Exchange, before: Member) => Promise<Exchange>;

/** The server draws lots for it. */
const ID = /^[\da-f]{8}-[\da-f-]{27}$/;

/**
 * What lies between the phone and the server, and what goes wrong there. What goes wrong in the services themselves, such
 * as one that fails while the others work, is for the sandbox's faults.
 */
export class Road {
  /** So many troubles are not over yet. */
  private lasting = 0;
  private refusals = 0;
  private strike?: Strike;
  /** The member uses another app. */
  isAway = false;

  constructor(
    private readonly phone: Phone,
    private readonly member: Member,
    /** Hears of requests that change something, and of those that fail. */
    private readonly note?: (text: string) => void,
  ) {
    phone.network.carry = this.carry;
  }

  private readonly carry: Network['carry'] = async (exchange, { name: lastPart, url }) => {
    const name = lastPart.replace(ID, 'a record');
    if (this.refusals > 0) {
      this.refusals -= 1;
      this.note?.(`${name} is refused`);
      return failure(url, 503);
    }
    // The app notes by itself which tips the member has seen.
    if ((!this.strike && !this.note) || name.includes('TipSeen')) return exchange();
    const before = structuredClone(this.member);
    const answer = await exchange();
    if (isDeepStrictEqual(before, this.member)) return answer;
    const { strike } = this;
    this.strike = undefined;
    this.note?.(`${name} changes the server${strike ? ', and its answer is struck' : ''}`);
    return strike ? strike(answer, before) : answer;
  };

  get isClear() {
    return this.lasting === 0;
  }

  async untilClear() {
    while (!this.isClear) await this.phone.pass(1000);
  }

  /** Takes away what has hit nothing so far. */
  calm() {
    this.strike = undefined;
    if (this.isClear) this.refusals = 0;
  }

  private after(milliseconds: number, end: () => void) {
    this.lasting += 1;
    this.phone.clock.set(() => {
      this.lasting -= 1;
      end();
    }, milliseconds);
  }

  refuseNext() {
    this.refusals = 1;
  }

  refuseAll(milliseconds: number) {
    this.refusals = Infinity;
    this.after(milliseconds, () => {
      this.refusals = 0;
    });
  }

  breakOff(milliseconds: number) {
    this.phone.setOffline(true);
    this.after(milliseconds, () => this.phone.setOffline(false));
  }

  putAway(milliseconds: number) {
    this.isAway = true;
    this.phone.setActive(false);
    this.after(milliseconds, () => {
      this.isAway = false;
      this.phone.setActive(true);
    });
  }

  /** To the answer of the next request that has changed something. */
  strikeChange(strike: Strike) {
    this.strike = strike;
  }

  /** Perhaps with the connection: then nobody can look on the server either. */
  loseAnswer(offlineFor = 0) {
    this.strikeChange(async () => {
      if (offlineFor) this.breakOff(offlineFor);
      throw new Error('Network request failed');
    });
  }

  delayAnswer(milliseconds: number) {
    this.strikeChange(async (answer) => {
      await new Promise<void>((end) => this.after(milliseconds, end));
      return answer;
    });
  }
}
