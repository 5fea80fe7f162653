import { addFault, clearFaults } from '../../sandbox/faults';
import { findMember, renameMember } from '../../sandbox/members/directory';
import type { Member } from '../../sandbox/members/member';
import { expireAccessTokens } from '../../sandbox/members/sessions';
import { createRandom } from '../../sandbox/random';
import { byRole, readAll } from '../phone/find';
import type { Phone, System } from '../phone/Phone';
import { PhonePage } from '../phone/PhonePage';
import { declineOffer, enterCredentials, PASSWORD, press, untilInTabs } from '../steps/basics';
import { enterPin, findLock, setPin } from '../steps/pin';
import { hearToasts } from './hearToasts';

export const MINUTE_MS = 60_000;
export const DAY_MS = 24 * 60 * MINUTE_MS;

export const LONGEST_ANSWER_MS = 800;

/** Onboarded, with little to draw. */
const MEMBER = 'thinfile@quillhaven.test';

const TABS = ['Home', 'Credit', 'Cash flow', 'Net worth', 'Marketplace'] as const;

/** Of a tab that has nothing to show. */
const BROKEN = /Ruh roh/;

/** Somebody who comes into the app by one of its doors. The lots decide by which, and what else they do, and when. */
export class Visitor {
  readonly problems: string[] = [];
  readonly phone: Phone;
  readonly random;
  private readonly door: string;
  private readonly page: PhonePage;
  /** While services are down, they may read that something doesn't work, though not that they have to sign in. */
  private mayFail = false;
  private hasPin = false;
  /** Whoever opens the app now could be anybody. */
  private isLocked = false;

  constructor(
    seed: number,
    newPhone: (system: System) => Phone,
    private readonly note: (text: string) => void,
    private readonly isSlow: boolean,
  ) {
    this.random = createRandom(`visitor ${seed}`);
    this.door = this.random.pick(['password', 'Google', 'Apple', 'registration', 'forgotten password']);
    // Android offers no sign-in with Apple.
    this.phone = newPhone(this.door === 'Apple' ? 'ios' : this.random.pick(['ios', 'android']));
    this.page = new PhonePage(this.phone);
    note(`${this.door} on ${this.phone.system}`);
  }

  async start() {
    await this.page.goto('/');
    hearToasts(this.phone, (text) => this.hear(text));
    const { surface } = this.phone;
    const { onSettled } = surface;
    surface.onSettled = () => {
      onSettled();
      if (this.isLocked && byRole('tab')(this.phone.windows).length) this.problems.push('the tabs lie open');
    };
    this.isLocked = this.hasPin;
  }

  private hear(text: string) {
    // What the lock says of a wrong PIN stands empty until then. Who waits long is told that all is well.
    if (/^$|…$/.test(text.trim())) return;
    this.note(`reads "${text}"`);
    if (!this.mayFail || /log in again/.test(text)) this.problems.push(`reads "${text}"`);
  }

  // The phone

  private async putAway(duration: number) {
    this.note(`puts the app away for ${duration} ms`);
    this.phone.setActive(false);
    this.isLocked = false;
    await this.phone.pass(duration);
    this.comeBack();
  }

  private comeBack() {
    this.phone.setActive(true);
    this.isLocked = this.hasPin;
  }

  /** The phone sleeps meanwhile. */
  async stayAway(days: number) {
    this.note(`stays away for ${days} days`);
    this.phone.setActive(false);
    this.phone.clock.passTo(this.phone.clock.now + days * DAY_MS);
    this.comeBack();
  }

  /** What comes between two steps. */
  async dawdle() {
    for (let times = this.random.between(0, 3); times > 0; times -= 1) {
      await this.phone.pass(this.random.between(0, 1200));
      if (this.random.pick([true, false])) await this.unlock();
      await this.putAway(this.random.between(20, 2000));
    }
  }

  // The doors

  async comeIn() {
    await this.dawdle();
    if (this.door === 'registration') await this.register('nora@example.com');
    else await this.signIn();
    await this.dawdle();
    await declineOffer(this.page, 'Turn on Touch ID');
    await this.dawdle();
    await declineOffer(this.page, 'Never miss an update');
    await untilInTabs(this.page);
  }

  private async signIn() {
    await press(this.page, 'Sign in');
    if (this.door === 'Google') return this.chooseAt('Google', 'google@quillhaven.test');
    const member = this.findMember(MEMBER);
    if (this.door === 'Apple') {
      member.authProviders.push('APPLE');
      renameMember(member, 'apple@quillhaven.test');
      return this.chooseAt('Apple', 'Continue');
    }
    if (this.door === 'forgotten password') await this.getNewPassword(member);
    await enterCredentials(this.page, MEMBER);
    await this.dawdle();
    await press(this.page, 'Sign in');
  }

  private findMember(email: string): Member {
    const member = findMember(email);
    if (!member) throw new Error(`There is no account for ${email}`);
    return member;
  }

  /** Their window lies over the app, and goes before or after it has answered. */
  private async chooseAt(provider: string, choice: string) {
    await this.dawdle();
    await press(this.page, `Sign in with ${provider}`);
    this.phone.setActive(false);
    const isBackFirst = this.random.pick([true, false]);
    if (isBackFirst) this.phone.setActive(true);
    await press(this.page, choice);
    if (isBackFirst) return;
    const gap = this.random.between(0, LONGEST_ANSWER_MS);
    this.note(`is back ${gap} ms after the choice`);
    await this.phone.pass(gap);
    this.phone.setActive(true);
  }

  private async getNewPassword(member: Member) {
    member.password = 'forgotten';
    await press(this.page, 'Forgot password?');
    await this.page.getByRole('textbox', { name: 'Email address' }).fill(member.email);
    await press(this.page, 'Send reset email');
    await press(this.page, 'Okay');
    await press(this.page, 'Close');
    member.password = PASSWORD;
    await this.putAway(20_000);
  }

  private async register(email: string) {
    await press(this.page, 'Sign up');
    await enterCredentials(this.page, email);
    await this.dawdle();
    await press(this.page, 'Create account');
    await this.dawdle();
    await this.page.getByRole('textbox', { name: 'Security answer' }).waitFor();
    this.note('goes through the onboarding on another phone');
    const { roles, profiles } = this.findMember(MEMBER);
    Object.assign(this.findMember(email), { roles, profiles });
    await this.start();
  }

  // Once they are in

  async setPin() {
    this.note('sets a PIN');
    await setPin(this.page);
    // Nothing shows when the phone has saved it.
    await this.phone.pass(MINUTE_MS);
    this.hasPin = true;
    await this.start();
  }

  private async unlock() {
    if (!this.isLocked) return;
    await findLock(this.page).waitFor();
    this.isLocked = false;
    await enterPin(this.page);
  }

  /** One of the tabs, and then Home. */
  async visitTabs() {
    await this.unlock();
    for (const name of [this.random.pick(TABS), TABS[0]]) {
      await this.page.getByRole('tab', { name }).click();
      if (this.random.between(0, 3) === 0) await this.putAway(this.random.between(20, 2000));
      await this.unlock();
      await this.phone.untilStill();
      const isWhole = () => !BROKEN.test(readAll(this.phone.windows));
      // A new token may come too late for the first try. Then the tab fills by itself.
      if (isWhole() || (this.isSlow && (await this.phone.until(() => isWhole() || undefined, 5 * MINUTE_MS)))) continue;
      this.note(`${name} is broken`);
      if (!this.mayFail) this.problems.push(`${name} is broken`);
    }
  }

  loseToken() {
    expireAccessTokens(this.phone.network.session);
  }

  /** `match` is a part of the addresses that don't work meanwhile. */
  async whileDown(match: string, live: () => Promise<void>) {
    this.mayFail = true;
    addFault({ match, times: Infinity, status: 503 });
    await live().finally(clearFaults);
    // What has failed is still told.
    await this.phone.pass(this.random.between(10_000, 5 * MINUTE_MS));
    this.mayFail = false;
  }

  async untilInTabs() {
    await this.unlock();
    return untilInTabs(this.page);
  }
}
