import { findMember } from '../../sandbox/members/directory';
import type { Member } from '../../sandbox/members/member';
import type { Change } from '../changes/change';
import { describeMember } from '../changes/describeMember';
import { listen } from '../changes/listen';
import { openApp, openScreen } from '../changes/openApp';
import { goToTabs, readFigures, readScreen } from '../changes/readFigures';
import { byLabel, byRole, nameOf } from '../phone/find';
import type { Phone } from '../phone/Phone';
import { PhonePage } from '../phone/PhonePage';
import { isOn } from '../phone/View';
import { press, untilInTabs } from '../steps/basics';
import { Road } from './Road';

/** A walk on which things go wrong takes longer. */
const TIME_OF_DAY = /T\d\d:\d\d.*Z"$/;

/** The same for all, as the lots hang on it, and far from midnight, when sums change by themselves. */
const MORNING = new Date(2027, 0, 13, 9).getTime();

/** What a bank or the phone's connection does by itself, whatever the member is at. */
const NEWS = /We’re offline|we’re back|Authenticating account|Account successfully linked/;

/** A change that is under way, with what it was about when it began. */
export interface Errand {
  change: Change;
  path: string;
  member: Member;
  isOther: boolean;
}

/** A member with a phone of their own. */
export class Walker {
  readonly road: Road;
  private readonly page: PhonePage;
  private readonly member: Member;

  constructor(
    readonly phone: Phone,
    address: string,
    private readonly email: string,
    note?: (text: string) => void,
  ) {
    phone.clock.now = MORNING;
    const member = findMember(email);
    if (!member) throw new Error(`There is no test account for ${email}`);
    this.member = member;
    this.page = new PhonePage(phone, address);
    this.road = new Road(phone, member, email, note);
  }

  async start(changes: Change[]) {
    for (const given of new Set(changes.map((change) => change.given))) given?.(this.member);
    await openApp(this.phone, this.page, this.member);
  }

  begin(change: Change, isOther: boolean): Errand {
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

  /** Brings what they are told. */
  async send({ change: { send }, member }: Errand) {
    const pressOnce = () => (typeof send === 'string' ? press(this.page, send) : send(this.page, member));
    const heard = await listen(this.phone, pressOnce, () => this.road.isAway);
    return heard.filter((text) => !NEWS.test(text));
  }

  /** What the screen says on which the change shows. */
  async look({ change, path }: Errand) {
    await goToTabs(this.phone, this.page);
    await openScreen(this.phone, change.shownAt ?? path);
    const { windows } = this.phone;
    // A card of the wallet is a picture.
    const labels = byLabel('')(windows).map(nameOf);
    const switches = byRole('switch')(windows).map((view) => `${nameOf(view)} is ${isOn(view) ? 'on' : 'off'}`);
    return [...readScreen(this.phone), ...labels, ...switches];
  }

  describeServer() {
    const describe = (line: string) => line.replaceAll(this.email, 'their address').replace(TIME_OF_DAY, '"');
    return describeMember(this.member).map(describe);
  }

  readFigures() {
    return readFigures(this.phone, this.page);
  }

  async restart() {
    await this.page.reload();
    await untilInTabs(this.page);
    await this.phone.untilStill();
  }
}
