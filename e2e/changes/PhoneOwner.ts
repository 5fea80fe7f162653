import type { Member } from '../../sandbox/members/member';
import type { Phone } from '../phone/Phone';
import { PhonePage } from '../phone/PhonePage';
import { Road } from '../phone/Road';
import { press, untilInTabs } from '../steps/basics';
import type { Change } from './change';
import { describeMember } from './describeMember';
import { openApp, openScreen } from './openApp';
import { goToTabs, readFigures } from './readFigures';

/** The same for all, as much hangs on the day, and far from midnight, when sums change by themselves. */
export const MORNING = new Date(2027, 0, 13, 9).getTime();

/** A change that is under way, with what it was about when it began. */
export interface Errand {
  change: Change;
  path: string;
  member: Member;
  isOther: boolean;
}

/** A member with a phone of their own, who changes one thing after the other. */
export class PhoneOwner {
  protected readonly page: PhonePage;
  readonly road: Road;

  constructor(
    readonly phone: Phone,
    readonly member: Member,
    /** Hears of what happens to their changes on the way. */
    note?: (text: string) => void,
  ) {
    this.page = new PhonePage(phone);
    this.road = new Road(phone, member, note);
  }

  openApp() {
    return openApp(this.phone, this.page, this.member);
  }

  async restart() {
    await this.page.reload();
    await untilInTabs(this.page);
    await this.phone.untilStill();
  }

  begin(change: Change, isOther = false): Errand {
    const { link } = change;
    return { change, path: typeof link === 'string' ? link : link(this.member), member: { ...this.member }, isOther };
  }

  /** To the moment before it is sent. */
  async prepare(errand: Errand) {
    const { change, path, member } = errand;
    await goToTabs(this.phone, this.page);
    await openScreen(this.phone, path);
    await change.prepare?.(this.page, member);
    if (errand.isOther) await this.enterOther(errand);
    await this.phone.untilStill();
  }

  /** In the form that is open. */
  async enterOther(errand: Errand) {
    errand.isOther = true;
    await errand.change.enterOther?.(this.page);
  }

  /** All that sends it. */
  async press({ change: { send }, member }: Errand) {
    await (typeof send === 'string' ? press(this.page, send) : send(this.page, member));
  }

  describeServer() {
    return describeMember(this.member);
  }

  readFigures() {
    return readFigures(this.phone, this.page);
  }
}
