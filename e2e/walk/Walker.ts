import { findMember } from '../../sandbox/members/directory';
import { type Change, giveWhatIsNeeded } from '../changes/change';
import { listen } from '../changes/listen';
import { openScreen } from '../changes/openApp';
import { type Errand, PhoneOwner } from '../changes/PhoneOwner';
import { goToTabs, readScreen } from '../changes/readFigures';
import { subtract } from '../changes/subtract';
import { byLabel, byRole, nameOf, readAll } from '../phone/find';
import type { Phone } from '../phone/Phone';
import { isOn } from '../phone/View';

/** A walk on which things go wrong takes longer. */
const TIME_OF_DAY = /T\d\d:\d\d.*Z"$/;

/** What a bank or the phone's connection does by itself, whatever the member is at. */
const NEWS = /We’re offline|we’re back|Authenticating account|Account successfully linked/;

/** A page that comes when a bank could not be linked. */
const FAILURE_PAGE = /^Let's try linking again later/;

/** Whose connection breaks. */
export class Walker extends PhoneOwner {
  constructor(phone: Phone, email: string, note?: (text: string) => void) {
    const member = findMember(email);
    if (!member) throw new Error(`There is no test account for ${email}`);
    super(phone, member, note);
  }

  async start(changes: Change[]) {
    giveWhatIsNeeded(this.member, changes);
    await this.openApp();
  }

  /** Brings what they are told. */
  async send(errand: Errand) {
    const heard = await listen(
      this.phone,
      () => this.press(errand),
      () => this.road.isAway,
    );
    const told = heard.filter((text) => !NEWS.test(text));
    return told.length ? told : readScreen(this.phone).filter((text) => FAILURE_PAGE.test(text));
  }

  /** What the screen says on which the change shows. A toast over it may still be about an earlier one. */
  async look({ change, path }: Errand) {
    await goToTabs(this.phone, this.page);
    await openScreen(this.phone, change.shownAt ?? path);
    const { windows } = this.phone;
    // A card of the wallet is a picture.
    const labels = byLabel('')(windows).map(nameOf);
    const switches = byRole('switch')(windows).map((view) => `${nameOf(view)} is ${isOn(view) ? 'on' : 'off'}`);
    const toasts = byRole('alert')(windows);
    const toastTexts = [...readAll(toasts).split('\n'), ...byLabel('')(toasts).map(nameOf)];
    return subtract([...readScreen(this.phone), ...labels, ...switches], toastTexts);
  }

  override describeServer() {
    return super.describeServer().map((line) => line.replace(TIME_OF_DAY, '"'));
  }
}
